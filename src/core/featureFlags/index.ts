export {
  type ControlButton,
  type FeatureFlag,
  getHyperlinkData,
  type HyperlinkData,
} from './flags';
export {
  closeModal,
  type FlagNotice,
  getControlButtonsServiceThunk,
  INITIAL_FEATURE_FLAGS_STATE,
  openModal,
  payAndGoFlagSelector,
  takeAwayFlagSelector,
} from './slice';
export { useFeatureFlags } from './useFeatureFlags';
