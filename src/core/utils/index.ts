export { noInternetConnectionMiddleware, showFailure } from './connection';
export {
  hideModal,
  setHeightStickyBar,
  showNoConnectionModal,
  useUtils,
  utilsSlice,
} from './slice';
