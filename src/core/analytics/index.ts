export { type AnalyticsVariables, useRegisterEvent, useRegisterNavigation } from './hooks';
export { handleLoginUser, handleNewEvent, handleRegisterUser } from './marketing';
export type { AnalyticsProduct } from './products';
export type { AnalyticsIdentity, AnalyticsMember, AnalyticsTransversal } from './records';
export {
  analyticsMemberSelector,
  analyticsTransversalSelector,
  scheduledTimeServicesSelector,
  scheduledTimeServicesThunk,
  updateAnalyticsThunk,
} from './slice';
