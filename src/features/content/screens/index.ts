export { QuestionAnswer } from '../faq/QuestionAnswer';
export { PrivacyPolicy, TermsConditions, TermsConditionsFidelity } from './legal';
