/*
 * Turns member actions into store operations that call the services handed in as `extra`. The
 * member's number and the record known so far come from `flatProfile` in the user state. An edit,
 * a change of brand or a change of consents waits for the register's confirmation and then
 * dispatches a fresh read. Deleting an account goes to the register first and touches the phone's
 * own data only after that.
 */
import { handleError } from '@/core/errors';
import { type AppThunk, createAppThunk, isOver, latestOnly } from '@/core/store';

import { keptRegistration } from './keptRegistration';
import type { MemberRecord, OptInRecord, QrResult } from './memberRecord';
import { profilePhoto } from './profilePhoto';
import { type MemberEditRequest, ontoLatest, type OptInUpdate } from './requests';
import { forgetAccount, getCurrentUserSessionThunk } from './session';

export const findMemberThunk = createAppThunk<MemberRecord, string>(
  'user/getUserProfile',
  (email, { extra }) => extra.members.findMember(email),
);

export const editMemberThunk = createAppThunk<
  'SUCCESS',
  { data: MemberEditRequest; email: string }
>('user/editMemberThunk', async ({ data, email }, { extra, dispatch, getState }) => {
  const known = getState().user.flatProfile;
  // A failed read doesn't stop the edit: `latest` is then `known`, and the form's changes go over
  // the record already loaded.
  const latest = await extra.members.findMember(email).catch(() => known);
  await extra.members.editMember(ontoLatest(data, known, latest));
  await dispatch(findMemberThunk(email));
  return 'SUCCESS' as const;
});

/** Only a whole number names a member. */
export const generatePartnerQrThunk = latestOnly(
  createAppThunk<QrResult, number>(
    'user/generatePartnerQr',
    (memberNumber, { extra }) => extra.qr.generatePartnerQr(memberNumber),
    { condition: memberNumber => Number.isInteger(memberNumber) && memberNumber > 0 },
  ),
);

export const changeFavoriteBrandThunk = createAppThunk<unknown, string>(
  'user/changeFavoriteBrand',
  async (themeId, { extra, dispatch, getState }) => {
    // Without a loaded profile this is undefined, and the member service rejects before it sends
    // anything.
    const memberNumber = getState().user.flatProfile?.numeroSocio;
    const answer = await extra.members.changeFavoriteBrand(themeId, memberNumber);
    await dispatch(getCurrentUserSessionThunk({ requiresBBLLVelari: true }));
    return answer;
  },
);

export const findOptInThunk = createAppThunk<OptInRecord>(
  'user/findOptIn',
  (_, { extra, getState, signal }) =>
    extra.members.findOptIn(String(getState().user.flatProfile?.numeroSocio ?? ''), signal),
);

export const updateOptInThunk = createAppThunk<unknown, OptInUpdate>(
  'user/updateUserOptIn',
  async (update, { extra, dispatch, signal }) => {
    const answer = await extra.members.updateOptIn(update, signal);
    await dispatch(findOptInThunk());
    return answer;
  },
);

/** Leaves the club, and the phone with it. Fails with the register's error. */
export const deleteAccount =
  (reason: string): AppThunk<Promise<void>> =>
  async (dispatch, getState, { members }) => {
    // Without a profile the number is '', which `requireMember` counts as 0 and refuses, so
    // nothing on the phone is removed.
    const { numeroSocio = '', email = '' } = getState().user.flatProfile ?? {};
    await members.deleleMember(reason, String(numeroSocio)).catch(failure => {
      throw handleError(failure);
    });
    await keptRegistration.forget(email);
    try {
      await dispatch(forgetAccount());
    } catch (failure) {
      // The pool may have ended the session of an account that is no more.
      if (!isOver(failure)) throw failure;
      // `forgetAccount` didn't finish, so the photo and its owner's number are removed here, and
      // the deletion still counts as done.
      await profilePhoto.forget();
    }
  };
