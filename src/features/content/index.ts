export { useHowVelariWorks } from './faq/useHowVelariWorks';
export { getTermsConditionsThunk, useTermsConditions } from './terms';
