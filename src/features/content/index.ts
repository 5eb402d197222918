export { QuestionsInfo, useHowVelariWorks } from './faq';
export {
  getTermsConditionsThunk,
  type LegalKind,
  type TermsDocument,
  useTermsConditions,
} from './terms';
