import { CommonActions } from '@react-navigation/native';

import { SCREEN_NAMES, type ScreenName } from '@/core/navigation';

/** Opens an account screen afresh, at its top, with the welcome screen behind it. */
export const startAgainAt = (name: ScreenName) =>
  CommonActions.reset({
    index: 1,
    routes: [{ name: SCREEN_NAMES.WELCOME, params: { onboarded: true } }, { name }],
  });
