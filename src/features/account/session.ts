import { handleError } from '@/core/errors';
import { KEY_ECOMMERCE_DATA } from '@/core/http';
import { remove } from '@/core/storage';
import { createAppThunk } from '@/core/store';
import { memberPool, type MemberSession } from '@/platform/memberPool';
import { push } from '@/platform/push';
import { changeTheme, getThemeNameById } from '@/theme';

import type { MemberRecord } from './memberRecord';

const refuse = (code: string) => handleError({ code, message: code });

/** Confirms who is signed in: at start, and whenever the pool has to renew the session. */
export const getCurrentUserSessionThunk = createAppThunk<
  { session: MemberSession; username: string; profile: MemberRecord },
  { requiresBBLLVelari?: boolean } | undefined
>('user/getCurrentUserSession', async (options, { extra, dispatch, rejectWithValue }) => {
  try {
    const username = (await memberPool.currentUserInfo())?.username;
    if (!username) return rejectWithValue(refuse('USER_INFO_NOT_FOUND'));
    const session = await memberPool.currentSession();
    const profile = await extra.members.findMember(username);
    await followContactKey(profile.salesforceId);
    if (options?.requiresBBLLVelari && profile.BBLLVelari !== true)
      return rejectWithValue(refuse('BBLL_VELARI_REQUIRED'));
    const theme = profile.marcaPreferida && getThemeNameById(profile.marcaPreferida);
    if (theme) dispatch(changeTheme(theme));
    return { session, username, profile };
  } catch (failure) {
    return rejectWithValue(handleError(failure));
  }
});

/** The push service is no reason to keep a member out. */
async function followContactKey(salesforceId?: string) {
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

export const changeFavoriteBrandThunk = createAppThunk<unknown, string>(
  'user/changeFavoriteBrand',
  async (themeId, { extra, dispatch, getState, rejectWithValue }) => {
    const memberNumber = getState().user.flatProfile?.numeroSocio;
    if (!memberNumber) return rejectWithValue(refuse('MEMBER_REQUIRED'));
    try {
      const answer = await extra.members.changeFavoriteBrand(themeId, memberNumber);
      await dispatch(getCurrentUserSessionThunk({ requiresBBLLVelari: true }));
      return answer;
    } catch (failure) {
      return rejectWithValue(handleError(failure));
    }
  },
);
