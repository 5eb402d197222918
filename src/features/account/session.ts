import { getThemeNameById } from '@/core/brands';
import { handleError } from '@/core/errors';
import { forgetMember, KEY_ECOMMERCE_DATA, remove } from '@/core/storage';
import { type AppThunk, createAppThunk, latestOnly, type ThunkTypes } from '@/core/store';
import { memberPool, type MemberSession } from '@/platform/memberPool';
import { push } from '@/platform/push';
import { changeTheme } from '@/theme';

import type { MemberRecord } from './memberRecord';

const refusal = (code: string) => ({ code, message: code });

// The last one: another member had signed in before the answer came.
const UNANSWERED =
  /^(ERROR|ERR_NETWORK|ECONNABORTED|ETIMEDOUT|ERR_BAD_RESPONSE|ERR_CANCELED|UNEXPECTED_ANSWER|NetworkError|TooManyRequestsException|InternalErrorException|SESSION_REPLACED)$/;

/**
 * Whether a failure leaves open what was asked, for want of an answer or of one that makes sense.
 * The other ones do tell: nobody is signed in, say, or the register knows no such member.
 */
export const isUnanswered = (failure: unknown) => UNANSWERED.test(handleError(failure).code);

interface ConfirmedSession {
  session: MemberSession;
  username: string;
  profile: MemberRecord;
}

type CheckOptions = { requiresBBLLVelari?: boolean } | undefined;

async function confirmSession(
  { extra, dispatch, signal }: Pick<ThunkTypes, 'extra' | 'dispatch'> & { signal: AbortSignal },
  requiresBBLLVelari?: boolean,
): Promise<ConfirmedSession> {
  const username = (await memberPool.currentUserInfo())?.username;
  if (!username) throw refusal('USER_INFO_NOT_FOUND');
  const session = await memberPool.currentSession().catch(async failure => {
    // A session that has ended while the app was closed leaves nobody in the state who could leave.
    if (!isUnanswered(failure)) await forgetMember();
    throw failure;
  });
  const profile = await extra.members.findMember(username, signal);
  const isReplaced = (await memberPool.currentUserInfo())?.username !== username;
  if (isReplaced || signal.aborted) throw refusal('SESSION_REPLACED');
  void followContactKey(profile.salesforceId);
  if (requiresBBLLVelari && profile.BBLLVelari !== true) throw refusal('BBLL_VELARI_REQUIRED');
  const theme = profile.marcaPreferida && getThemeNameById(profile.marcaPreferida);
  if (theme) dispatch(changeTheme(theme));
  return { session, username, profile };
}

/** Confirms who is signed in, and lets the member in. */
export const getCurrentUserSessionThunk = latestOnly(
  createAppThunk<ConfirmedSession, CheckOptions>('user/getCurrentUserSession', (options, api) =>
    confirmSession(api, options?.requiresBBLLVelari),
  ),
);

/**
 * The same check in the background, when a request finds the session run out. It lets nobody in
 * who has not accepted the club's terms.
 */
export const renewSessionThunk = createAppThunk<ConfirmedSession, CheckOptions>(
  'user/renewSession',
  (_, api) => confirmSession(api),
);

/**
 * Points the push service at the member. Nobody waits for it: a phone's build without the service's
 * keys never answers.
 */
export async function followContactKey(salesforceId?: string) {
  try {
    if (salesforceId && (await push.contactKey()) !== salesforceId)
      push.setContactKey(salesforceId);
  } catch (failure) {
    console.error('The contact key could not be set', failure);
  }
}

export const signOutThunk = createAppThunk('user/signOut', async () => {
  await remove(KEY_ECOMMERCE_DATA);
  await memberPool.signOut();
});

/** The session that a member's request goes out with. One that the pool has ended signs out. */
export const requestSession =
  (): AppThunk<Promise<MemberSession>> => async (dispatch, getState) => {
    try {
      return await memberPool.currentSession();
    } catch (failure) {
      if (getState().user.isLoggedIn && !isUnanswered(failure)) void dispatch(signOutThunk());
      throw failure;
    }
  };
