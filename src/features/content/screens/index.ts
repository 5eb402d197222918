export { QuestionAnswer } from '../faq/QuestionAnswer';
export {
  PrivacyPolicy,
  ReserveTermsScreen,
  TermsConditions,
  TermsConditionsFidelity,
} from './legal';
