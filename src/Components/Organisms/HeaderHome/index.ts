export { alongScroll, HEADER_HEIGHT, HeaderHome, type HeaderHomeProps } from './HeaderHome';
