export {
  AnimatedHeader,
  DefaultHeaderWrapper,
  DiagonalTranslate,
  Expandable,
  HEADER_HEIGHT,
  HeaderScrollContext,
  HeaderScrollView,
  type HeaderScrollViewProps,
  useHeaderScrollContext,
} from './HeaderScrollView';
export { ScreenWithTitleTemplate } from './ScreenWithTitleTemplate';
export { useShadowsOnScroll } from './useShadowsOnScroll';
export { WebView } from './WebView';
