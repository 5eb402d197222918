export { DataConfirmationScreen } from './DataConfirmationScreen';
export { MemberWelcomeScreen } from './MemberWelcomeScreen';
export { UnificationScreen } from './UnificationScreen';
export { UpdatePasswordScreen } from './UpdatePasswordScreen';
