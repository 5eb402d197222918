export {
  clearMenu,
  clearRestaurantID,
  isQrReaderSelector,
  loadingSelector,
  restaurantSelectedSelector,
} from './slice';
export { useMenuStandard } from './useMenuStandard';
