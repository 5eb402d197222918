export { FeatureFlagsService } from './FeatureFlagsService';
export {
  type ControlButton,
  type FeatureFlag,
  getHyperlinkData,
  type HyperlinkData,
} from './flags';
export * from './slice';
export { useFeatureFlags } from './useFeatureFlags';
