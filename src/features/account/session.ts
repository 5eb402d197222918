import { getThemeNameById } from '@/core/brands';
import { clock } from '@/core/clock';
import { handleError } from '@/core/errors';
import { forgetMember, KEY_ECOMMERCE_DATA, remove } from '@/core/storage';
import { type AppThunk, createAppThunk, isOver, latestOnly, type ThunkTypes } from '@/core/store';
import { memberPool, type MemberSession } from '@/platform/memberPool';
import { push } from '@/platform/push';
import { changeTheme } from '@/theme';

import type { MemberRecord } from './memberRecord';
import { profilePhoto } from './profilePhoto';

const refusal = (code: string) => ({ code, message: code });

const UNANSWERED = new RegExp(
  `^(${[
    'ERROR|ERR_NETWORK|ECONNABORTED|ETIMEDOUT|ERR_CANCELED|UNEXPECTED_ANSWER',
    // Any status that isn't a success, from whatever stands before the back end, too.
    'ERR_BAD_REQUEST|ERR_BAD_RESPONSE',
    'NetworkError|TooManyRequestsException|InternalErrorException',
    // A back end's own words for "not you", "not now" and "out of order".
    'TOKEN_REFUSED|401|403|408|429|5\\d\\d',
    // Another member had signed in before the answer came, or nobody waits for it any more.
    'SESSION_REPLACED|TURN_OVER',
  ].join('|')})$`,
);

/**
 * Whether a failure leaves open what was asked, for want of an answer or of one that makes sense.
 * The other ones do tell: nobody is signed in, say, or the register knows no such member.
 */
export const isUnanswered = (failure: unknown) => UNANSWERED.test(handleError(failure).code);

/** What the pool answers ends the session; a request to the register may meet with it as well. */
const isOfPool = (failure: unknown) =>
  !isUnanswered(failure) && /Exception$|^NoCurrentUser$/.test(handleError(failure).code);

/** The register says that it has no such member. */
const isUnknown = (failure: unknown) => !isUnanswered(failure) && !isOfPool(failure);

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
  const nameNow = async () => (await memberPool.currentUserInfo())?.username;
  const fail = async (failure: unknown) => {
    const name = await nameNow();
    if (signal.aborted || (name && name !== username)) throw refusal('SESSION_REPLACED');
    // A session that has ended while the app was closed leaves nobody in the state who could leave.
    if (isOfPool(failure)) await forgetMember();
    // The account has been deleted elsewhere.
    if (name && isUnknown(failure)) await dispatch(forgetAccount());
    throw failure;
  };
  const session = await memberPool.currentSession().catch(fail);
  const profile = await extra.members.findMember(username, signal).catch(fail);
  if (signal.aborted || (await nameNow()) !== username) throw refusal('SESSION_REPLACED');
  void dispatch(followContactKey(profile.salesforceId));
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

/** Renews a session that has run out, and confirms it. */
export const renewSession = (): AppThunk<Promise<MemberSession>> => async dispatch => {
  await memberPool.setAttribute('custom:refresh', String(clock.now().getTime()));
  return (await dispatch(renewSessionThunk()).unwrap()).session;
};

/**
 * Points the push service at the member, unless they have left by then. Nobody waits for it: a phone's
 * build without the service's keys never answers.
 */
export const followContactKey =
  (salesforceId?: string): AppThunk<Promise<void>> =>
  async dispatch => {
    try {
      if (salesforceId && (await push.contactKey()) !== salesforceId)
        dispatch(() => push.setContactKey(salesforceId));
    } catch (failure) {
      if (!isOver(failure)) console.error('The contact key could not be set', failure);
    }
  };

export const signOutThunk = createAppThunk('user/signOut', async (_: void, { getState }) => {
  // After a sign-in that led nowhere it is still the guest's.
  if (getState().user.isLoggedIn) await remove(KEY_ECOMMERCE_DATA);
  await memberPool.signOut();
});

/** The account is no more: nothing of it stays on the phone, not even what outlasts a session. */
export const forgetAccount = (): AppThunk<Promise<void>> => async dispatch => {
  await profilePhoto.forget();
  await forgetMember();
  await dispatch(signOutThunk());
};

/** The session that a member's request goes out with. One that the pool has ended signs out. */
export const requestSession =
  (ask = memberPool.currentSession): AppThunk<Promise<MemberSession>> =>
  async (dispatch, getState) => {
    try {
      return await ask();
    } catch (failure) {
      if (getState().user.isLoggedIn && !isUnanswered(failure)) void dispatch(signOutThunk());
      throw failure;
    }
  };
