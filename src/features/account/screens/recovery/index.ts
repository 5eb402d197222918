export { ForgotPasswordScreen } from './ForgotPasswordScreen';
export { ModalPasswordChangeSucceded } from './ModalPasswordChangeSucceded';
export { ModalUserExists } from './ModalUserExists';
export { NewPasswordScreen } from './NewPasswordScreen';
export { OTPScreen } from './OTPScreen';
