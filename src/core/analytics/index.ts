export { type AnalyticsVariables, useRegisterEvent, useRegisterNavigation } from './hooks';
export * from './marketing';
export type { AnalyticsProduct } from './products';
export type { AnalyticsIdentity, AnalyticsMember, AnalyticsTransversal } from './records';
export * from './slice';
