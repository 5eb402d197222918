export { SliderMenu, type SliderMenuProps } from './SliderMenu';
