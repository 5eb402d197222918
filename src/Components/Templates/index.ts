export * from './HeaderScrollView';
export { ScreenWithTitleTemplate } from './ScreenWithTitleTemplate';
export { useShadowsOnScroll } from './useShadowsOnScroll';
export { WebView } from './WebView';
