export { ClubWordmark } from './ClubWordmark';
export { CodeField, codeMessage } from './CodeField';
export { EmailField, NameField, PhoneField } from './MemberFields';
export { NewPasswordField } from './NewPasswordField';
export { ResendCode } from './ResendCode';
export { greeting, isNameSoFar, keepEmailCharacters, OLDEST, strongRegex, YOUNGEST } from './rules';
export { authFieldSchemas, memberFieldSchemas } from './schemas';
export { TermsConsent } from './TermsConsent';
