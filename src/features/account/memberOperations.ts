import { handleError } from '@/core/errors';
import { createAppThunk, latestOnly } from '@/core/store';

import type { MemberRecord, OptInRecord, QrResult } from './memberRecord';
import type { MemberEditRequest, OptInUpdate } from './requests';
import { getCurrentUserSessionThunk } from './session';

export const findMemberThunk = createAppThunk<MemberRecord, string>(
  'user/getUserProfile',
  (email, { extra, rejectWithValue }) =>
    extra.members.findMember(email).catch(failure => rejectWithValue(handleError(failure))),
);

export const editMemberThunk = createAppThunk<
  'SUCCESS',
  { data: MemberEditRequest; email: string }
>('user/editMemberThunk', async ({ data, email }, { extra, dispatch, rejectWithValue }) => {
  try {
    await extra.members.editMember(data);
    await dispatch(findMemberThunk(email));
    return 'SUCCESS';
  } catch (failure) {
    return rejectWithValue(handleError(failure));
  }
});

/** Only a whole number names a member. Fails with a text, as the QR service does. */
export const generatePartnerQrThunk = latestOnly(
  createAppThunk<QrResult, number>(
    'user/generatePartnerQr',
    (memberNumber, { extra }) => extra.qr.generatePartnerQr(memberNumber),
    { condition: memberNumber => Number.isInteger(memberNumber) && memberNumber > 0 },
  ),
);

export const changeFavoriteBrandThunk = createAppThunk<unknown, string>(
  'user/changeFavoriteBrand',
  async (themeId, { extra, dispatch, getState, rejectWithValue }) => {
    try {
      const memberNumber = getState().user.flatProfile?.numeroSocio;
      const answer = await extra.members.changeFavoriteBrand(themeId, memberNumber);
      await dispatch(getCurrentUserSessionThunk({ requiresBBLLVelari: true }));
      return answer;
    } catch (failure) {
      return rejectWithValue(handleError(failure));
    }
  },
);

export const findOptInThunk = createAppThunk<OptInRecord>(
  'user/findOptIn',
  (_, { extra, getState, signal, rejectWithValue }) =>
    extra.members
      .findOptIn(String(getState().user.flatProfile?.numeroSocio ?? ''), signal)
      .catch(failure => rejectWithValue(handleError(failure))),
);

export const updateOptInThunk = createAppThunk<unknown, OptInUpdate>(
  'user/updateUserOptIn',
  async (update, { extra, dispatch, signal, rejectWithValue }) => {
    try {
      const answer = await extra.members.updateOptIn(update, signal);
      await dispatch(findOptInThunk());
      return answer;
    } catch (failure) {
      return rejectWithValue(handleError(failure));
    }
  },
);
