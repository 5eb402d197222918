export { FeatureFlagsService } from './FeatureFlagsService';
export {
  type ControlButton,
  type FeatureFlag,
  getHyperlinkData,
  type HyperlinkData,
} from './flags';
export {
  closeModal,
  deliveryFlagSelector,
  featureFlagsSlice,
  type FeatureFlagsState,
  type FlagNotice,
  getControlButtonsServiceThunk,
  INITIAL_FEATURE_FLAGS_STATE,
  modalDataSelector,
  openModal,
  payAndGoFlagSelector,
  restaurantsFlagSelector,
  showModalSelector,
  takeAwayFlagSelector,
} from './slice';
export { useFeatureFlags } from './useFeatureFlags';
