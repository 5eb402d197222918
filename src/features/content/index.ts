export { FAQService, faqSlice, QuestionsInfo, useHowVelariWorks } from './faq';
export {
  getTermsConditionsThunk,
  type LegalKind,
  TermsConditionsService,
  termsConditionsSlice,
  type TermsDocument,
  useLegalText,
  useTermsConditions,
} from './terms';
