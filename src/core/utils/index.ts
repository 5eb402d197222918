export { noInternetConnectionMiddleware, showFailure } from './connection';
export {
  heightStickyBarSelector,
  hideModal,
  setHeightStickyBar,
  showNoConnectionModal,
  useUtils,
  utilsSlice,
} from './slice';
