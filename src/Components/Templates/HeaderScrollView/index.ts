export { AnimatedHeader } from './AnimatedHeader';
export { DefaultHeaderWrapper } from './DefaultHeaderWrapper';
export { DiagonalTranslate } from './DiagonalTranslate';
export { Expandable } from './Expandable';
export { HEADER_HEIGHT, HeaderScrollContext, useHeaderScrollContext } from './HeaderScrollContext';
export { HeaderScrollView, type HeaderScrollViewProps } from './HeaderScrollView';
