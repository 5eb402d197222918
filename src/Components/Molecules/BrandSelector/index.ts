export { type BrandKey } from './brandRows';
export { BrandSelector } from './BrandSelector';
