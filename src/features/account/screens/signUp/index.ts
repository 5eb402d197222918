export { SignUpBirthdayScreen } from './SignUpBirthdayScreen';
export { SignUpCodeScreen } from './SignUpCodeScreen';
export { SignUpScreen } from './SignUpScreen';
