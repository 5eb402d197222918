export { FAQService, QuestionsInfo, useHowVelariWorks } from './faq';
export {
  getTermsConditionsThunk,
  type LegalKind,
  TermsConditionsService,
  type TermsDocument,
  useTermsConditions,
} from './terms';
