export {
  clearMenu,
  clearRestaurantID,
  isQrReaderSelector,
  loadingSelector,
  MenusService,
  menusSlice,
  restaurantSelectedSelector,
} from './slice';
export { useMenuStandard } from './useMenuStandard';
