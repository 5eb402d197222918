import { Keyboard } from 'react-native';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import { useAuthentication } from '../../accessors';

/** Has the code e-mailed that makes a new password valid, and goes on to where it is entered. */
export function useCodeRequest() {
  const navigation = useNavigation();
  const { isLoading, forgotPasswordEmail, forgotPassword, setForgotPasswordNewPassword } =
    useAuthentication();
  return async (password: string) => {
    if (isLoading) return;
    Keyboard.dismiss();
    setForgotPasswordNewPassword(password);
    const sent = await forgotPassword(forgotPasswordEmail);
    if (sent.meta.requestStatus === 'fulfilled') navigation.navigate(SCREEN_NAMES.OTP);
  };
}
