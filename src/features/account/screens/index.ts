export { FavoriteBrandScreen } from './FavoriteBrandScreen';
export { WelcomeScreen } from './WelcomeScreen';
export { ForgotPasswordScreen, NewPasswordScreen, OTPScreen } from './recovery';
export { SignInScreen } from './signIn';
export { SignUpBirthdayScreen, SignUpCodeScreen, SignUpScreen } from './signUp';
