export { CurrentFiltersList } from './CurrentFiltersList';
export { FiltersBottomSheet } from './FiltersBottomSheet';
export { FiltersList } from './FiltersList';
export type { FilterChoice, FilterOptionData, FilterSegmentData, FilterSet } from './types';
