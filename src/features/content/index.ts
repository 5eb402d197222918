export { useHowVelariWorks } from './faq/useHowVelariWorks';
export {
  getTermsConditionsThunk,
  type LegalKind,
  type TermsDocument,
  useTermsConditions,
} from './terms';
