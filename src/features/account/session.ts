import { handleError } from '@/core/errors';
import { KEY_ECOMMERCE_DATA } from '@/core/http';
import { remove } from '@/core/storage';
import { createAppThunk, latestOnly, type ThunkTypes } from '@/core/store';
import { memberPool, type MemberSession } from '@/platform/memberPool';
import { push } from '@/platform/push';
import { changeTheme, getThemeNameById } from '@/theme';

import type { MemberRecord } from './memberRecord';

const refusal = (code: string) => handleError({ code, message: code });

/** The code of a check that found another member signed in, or none, when it ended. */
export const SESSION_REPLACED = 'SESSION_REPLACED';

interface ConfirmedSession {
  session: MemberSession;
  username: string;
  profile: MemberRecord;
}

async function confirmSession(
  { extra, dispatch }: Pick<ThunkTypes, 'extra' | 'dispatch'>,
  requiresBBLLVelari?: boolean,
): Promise<ConfirmedSession> {
  const username = (await memberPool.currentUserInfo())?.username;
  if (!username) throw refusal('USER_INFO_NOT_FOUND');
  const session = await memberPool.currentSession();
  const profile = await extra.members.findMember(username);
  if ((await memberPool.currentUserInfo())?.username !== username) throw refusal(SESSION_REPLACED);
  await followContactKey(profile.salesforceId);
  if (requiresBBLLVelari && profile.BBLLVelari !== true) throw refusal('BBLL_VELARI_REQUIRED');
  const theme = profile.marcaPreferida && getThemeNameById(profile.marcaPreferida);
  if (theme) dispatch(changeTheme(theme));
  return { session, username, profile };
}

/** Confirms who is signed in, and lets the member in. */
export const getCurrentUserSessionThunk = latestOnly(
  createAppThunk<ConfirmedSession, { requiresBBLLVelari?: boolean } | undefined>(
    'user/getCurrentUserSession',
    (options, api) =>
      confirmSession(api, options?.requiresBBLLVelari).catch(failure =>
        api.rejectWithValue(handleError(failure)),
      ),
  ),
);

/**
 * The same check in the background, when a request finds the session run out. It lets nobody in
 * who has not accepted the club's terms.
 */
export const renewSessionThunk = createAppThunk<ConfirmedSession>('user/renewSession', (_, api) =>
  confirmSession(api).catch(failure => api.rejectWithValue(handleError(failure))),
);

/** Points the push service at the member. It is no reason to keep anybody out. */
export async function followContactKey(salesforceId?: string) {
  try {
    if (salesforceId && (await push.contactKey()) !== salesforceId)
      push.setContactKey(salesforceId);
  } catch (failure) {
    console.error('The contact key could not be set', failure);
  }
}

export const signOutThunk = createAppThunk('user/signOut', async (_: void, { rejectWithValue }) => {
  await remove(KEY_ECOMMERCE_DATA);
  try {
    await memberPool.signOut();
  } catch (failure) {
    return rejectWithValue(handleError(failure));
  }
});
