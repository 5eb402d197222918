export { visibleNews } from './rules';
export type { NewsItem } from './service';
export { useNewsInfo } from './slice';
