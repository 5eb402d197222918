export type { Brand } from './service';
export { useBrandsInfo } from './slice';
