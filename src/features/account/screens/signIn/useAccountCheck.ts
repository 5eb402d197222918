import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import { useAuthentication } from '../../accessors';

/**
 * Asks which account the address in a field has; an answer about another address doesn't count.
 * A former club's member, who has to set a new password first, is led there.
 */
export function useAccountCheck(email: string) {
  const navigation = useNavigation();
  const {
    userStatus,
    validateUser,
    clearUserStatus,
    clearError,
    clearForgotPassword,
    setForgotPasswordEmail,
    setResetRequired,
  } = useAuthentication();
  const [asked, setAsked] = useState<string>();
  const status = asked === email ? userStatus : undefined;

  useEffect(() => {
    clearUserStatus();
    return () => {
      clearUserStatus();
      clearError();
    };
  }, [clearError, clearUserStatus]);

  const startReset = useCallback(() => {
    clearUserStatus();
    clearForgotPassword();
    setForgotPasswordEmail(email);
  }, [clearForgotPassword, clearUserStatus, email, setForgotPasswordEmail]);

  useFocusEffect(
    useCallback(() => {
      if (status !== 'RESET_REQUIRED') return;
      startReset();
      setResetRequired();
      navigation.navigate(SCREEN_NAMES.UPDATE_PASSWORD);
    }, [navigation, setResetRequired, startReset, status]),
  );

  return {
    status,
    isUnknown: status === 'UNKNOWN' || status === 'UNCONFIRMED',
    check: () => {
      setAsked(email);
      void validateUser(email);
    },
    startReset,
  };
}
