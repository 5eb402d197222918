export { ClubWordmark } from './ClubWordmark';
export { CodeField, codeMessage } from './CodeField';
export { BirthDateField, EmailField, NameField, PhoneField } from './MemberFields';
export { NewPasswordField } from './NewPasswordField';
export { ResendCode } from './ResendCode';
export {
  ageOf,
  greeting,
  isDay,
  isNameSoFar,
  keepEmailCharacters,
  OLDEST,
  strongRegex,
  YOUNGEST,
} from './rules';
export { authFieldSchemas, memberFieldSchemas } from './schemas';
export { TermsConsent } from './TermsConsent';
