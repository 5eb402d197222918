export { menuRequest } from './channels';
export {
  Check,
  EChannels,
  ETipoCalificativo,
  type MenuCategoryEntry,
  type MenuComponent,
  type MenuData,
  type MenuModifier,
  type MenuProduct,
  type MenuQualifier,
  type MenuRequest,
  type MenuRestaurantRow,
  type MenuSection,
  type MenuUnit,
} from './model';
export { clearMenuData } from './kept';
export { urlByBrand } from './pictures';
export { getRestaurantsServiceThunk } from './restaurantsSlice';
export {
  isQrReaderSelector,
  isVisitSelector,
  loadingSelector,
  restaurantSelector,
} from './selectors';
export {
  clearMenu,
  clearRestaurantID,
  getServicesMenuThunk,
  refreshMenuThunk,
  restaurantLeft,
  setFilterByQuery,
  setQrReader,
  setQrReadOnly,
  setRestaurantID,
} from './slice';
export { useMenuFiltersNew } from './useMenuFiltersNew';
export { useMenuOfTheMoment } from './useMenuOfTheMoment';
export { useMenuStandard } from './useMenuStandard';
