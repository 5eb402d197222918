export { QuestionAnswer } from '../faq/QuestionAnswer';
export { PrivacyPolicy } from './PrivacyPolicy';
export { TermsConditions } from './TermsConditions';
export { TermsConditionsFidelity } from './TermsConditionsFidelity';
