/*
 * Starts the marketing session and sets up push; a marketing failure is logged and goes no
 * further, while a failed permission request rejects and is left to the caller.
 */
import { Platform } from 'react-native';

import { config, isDorrelsEdition } from '@/core/config';
import { marketing } from '@/platform/marketing';
import { push } from '@/platform/push';

export async function startMarketingSession() {
  console.log('Starting session...');
  try {
    await marketing.startSession({
      sessionKey: config(isDorrelsEdition() ? 'EMMA_SESSION_KEY_DORRELS' : 'EMMA_SESSION_KEY_KIRO'),
      isDebug: true,
      queueTime: 10,
      trackScreenEvents: true,
    });
    console.log('EMMA Session started on', Platform.OS);
  } catch (failure) {
    console.error('EMMA Session failed to start', failure);
  }
}

/** Only a refusal on iOS switches push off; Android shows what the channels allow. */
export async function registerForPush() {
  // Asked for on Android too, although the answer doesn't change what follows there.
  const allowed = await push.requestPermission();
  if (allowed || Platform.OS !== 'ios') push.enable();
  else await push.disable();
}
