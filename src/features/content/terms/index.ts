export type { TermsDocument } from './service';
export { getTermsConditionsThunk, type LegalKind, loadTerms } from './slice';
export { useTermsConditions } from './useTermsConditions';
