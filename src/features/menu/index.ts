export { menuRequest } from './channels';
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
  setQrReader,
} from './slice';
export { useMenuFiltersNew } from './useMenuFiltersNew';
export { useMenuOfTheMoment } from './useMenuOfTheMoment';
export { useMenuStandard } from './useMenuStandard';
