export {
  getTermsConditionsThunk,
  type TermsDocument,
  TermsConditionsService,
  termsConditionsSlice,
} from './terms';
