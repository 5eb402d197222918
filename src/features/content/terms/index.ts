export { useLegalText, useTermsConditions } from './accessors';
export { TermsConditionsService, type TermsDocument } from './service';
export { getTermsConditionsThunk, type LegalKind, termsConditionsSlice } from './slice';
