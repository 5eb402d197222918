export { AccountPage } from './AccountPage';
export { ClubWordmark } from './ClubWordmark';
export { CodeField, codeMessage } from './CodeField';
export { BirthDateField, EmailField, NameField, PhoneField, PostalCodeField } from './MemberFields';
export { NewPasswordField } from './NewPasswordField';
export { ResendCode } from './ResendCode';
export {
  ageOf,
  greeting,
  isDay,
  isNameSoFar,
  keepEmailCharacters,
  OLDEST,
  postalCodeRegex,
  strongRegex,
  YOUNGEST,
} from './rules';
export { authFieldSchemas, memberFieldSchemas } from './schemas';
export { TermsConsent } from './TermsConsent';
