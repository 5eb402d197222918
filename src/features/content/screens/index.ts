export {
  PrivacyPolicy,
  ReserveTermsScreen,
  TermsConditions,
  TermsConditionsFidelity,
} from './legal';
