export { News } from '../news/News';
export { AboutScreen } from './AboutScreen';
export { BrandInfoScreen } from './BrandInfoScreen';
