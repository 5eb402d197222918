export { noInternetConnectionMiddleware, showFailure } from './connection';
export {
  heightStickyBarSelector,
  hideModal,
  isModalConnectionVisibleSelector,
  setHeightStickyBar,
  showNoConnectionModal,
  useUtils,
  utilsSlice,
} from './slice';
