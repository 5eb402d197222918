/*
 * Gives screens the member's record, the views derived from it and the functions that change it,
 * in one hook. Edits are built on the record that the store holds at the moment of the call and
 * dispatched as thunks; screens follow them through values such as `isLoading`, `success` and
 * `error`. Besides, a mounted hook sets the theme from the member's brand if the app has none yet.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useEffect, useMemo } from 'react';

import { getThemeNameById } from '@/core/brands';
import {
  type AppDispatch,
  type RootState,
  useAppDispatch,
  useAppSelector,
  useValues,
} from '@/core/store';
import { changeTheme, getTheme } from '@/theme';

import {
  changeFavoriteBrandThunk,
  deleteAccount,
  editMemberThunk,
  findMemberThunk,
  findOptInThunk,
  updateOptInThunk,
} from './memberOperations';
import type { MemberRecord } from './memberRecord';
import {
  contactEdit,
  type ContactData,
  type OptInValues,
  optInUpdate,
  type PersonalData,
  personalEdit,
} from './requests';
import { levelRanksSelector, userSelectors } from './selectors';
import {
  clearBrandChangeSuccessfullyAction,
  clearErrorAction,
  clearOptInUpdatedAction,
  resetSuccessAndError,
  setUserEmail,
  setUserProfile,
} from './userSlice';

/** The second surname and the gender count like the others. */
const hasEmptyFields = ({ user: { profile, contact } }: RootState) =>
  [
    profile.firstName,
    profile.lastName,
    profile.surName,
    profile.birthDate,
    profile.genre,
    contact.email,
    contact.phoneNumber,
    contact.postalCode,
    profile.address,
  ].some(value => !value);

// Screens call these while they draw, so they change with what they tell.
const checkUserHasEmptyFields = createSelector([hasEmptyFields], isEmpty => () => isEmpty);
/**
 * The input selector narrows the profile to one text first, so a change to another field keeps the
 * same function.
 */
const getSingleFirstName = createSelector(
  [({ user }: RootState) => user.profile.firstName || ''],
  name => () => name,
);

function actionsOf(dispatch: AppDispatch) {
  // Dispatches a small thunk just to reach `getState`. The actions thus see the record as it is
  // when they are called, and need not be rebuilt when it changes.
  const read = <T>(from: (state: RootState) => T) => dispatch((_, getState) => from(getState()));
  const record = () => read(userSelectors.useFlatProfileSelector);
  const email = () => record()?.email || '';

  return {
    editMemberProfile: (data: PersonalData) =>
      dispatch(editMemberThunk({ data: personalEdit(data, record()), email: email() })),
    // The `email` sent along is the address stored before the edit, even when the form brings a
    // new one.
    editMemberContantInfo: (data: ContactData) =>
      dispatch(editMemberThunk({ data: contactEdit(data, record()), email: email() })),
    findMember: (address: string) => dispatch(findMemberThunk(address)),
    /** Both preferences operations can be called off: `abort()` of what they return. */
    findOptIn: () => dispatch(findOptInThunk()),
    // Without a record the number is undefined, and the member service refuses such an update with
    // MEMBER_REQUIRED before any request goes out.
    updateOptIn: (values: OptInValues) =>
      dispatch(updateOptInThunk(optInUpdate(values, record()?.numeroSocio))),
    setContactEmail: (address: string) => dispatch(setUserEmail(address)),
    deleteUserProfile: (reason: string) => dispatch(deleteAccount(reason)),
    setUserProfileData: (profile: MemberRecord) => dispatch(setUserProfile(profile)),
    resetErrorAndSuccess: () => dispatch(resetSuccessAndError()),
    // Resolves to nothing; `brandChangedSuccessfully` and `error` are there to tell the outcome.
    changeFavoriteBrand: async (themeId: string) => {
      await dispatch(changeFavoriteBrandThunk(themeId));
    },
    clearBrandChangeSuccessfully: () => dispatch(clearBrandChangeSuccessfullyAction()),
    clearOptInUpdated: () => dispatch(clearOptInUpdatedAction()),
    clearError: () => dispatch(clearErrorAction()),
  };
}

/**
 * The last two entries hand out functions that a screen has to call; the others are the values
 * themselves.
 */
const values = {
  username: userSelectors.usernameSelector,
  profile: userSelectors.userProfileSelector,
  error: userSelectors.errorSelector,
  isLoading: userSelectors.isLoadingSelector,
  optIn: userSelectors.optInSelector,
  contact: userSelectors.userContactSelector,
  loyalty: userSelectors.loyaltySelector,
  children: userSelectors.useChildrensSelector,
  rankPoints: userSelectors.rankPointsSelector,
  levelRanks: levelRanksSelector,
  jwtToken: userSelectors.jwtTokenSelector,
  cognitoSub: userSelectors.cognitoSubSelector,
  flatProfile: userSelectors.useFlatProfileSelector,
  success: userSelectors.successSelector,
  brandChangedSuccessfully: userSelectors.brandChangedSuccessfullySelector,
  optInUpdated: userSelectors.optInUpdatedSelector,
  checkUserHasEmptyFields,
  getSingleFirstName,
};

/** The theme that a signed-in member's brand gives an app that has none yet. */
function missingTheme(state: RootState) {
  const brand = userSelectors.brandSelector(state);
  // A theme with a name is left alone, so the member's brand fills a gap and never replaces what
  // is already shown.
  if (!brand || getTheme(state)?.colors.name) return undefined;
  // Asks for a username and a token, because a record in the state doesn't by itself prove that
  // somebody is signed in.
  const signedIn = userSelectors.usernameSelector(state) && userSelectors.jwtTokenSelector(state);
  return signedIn ? getThemeNameById(brand) : undefined;
}

/** The member's record, its views, and what can be done with it. */
export function useProfile() {
  const dispatch = useAppDispatch();
  // Keeps the functions the same between renders, so they can stand in the dependencies of an
  // effect.
  const actions = useMemo(() => actionsOf(dispatch), [dispatch]);
  const theme = useAppSelector(missingTheme);
  // Runs after drawing, since a dispatch changes the store. Once the new theme has its name,
  // `missingTheme` gives undefined and the effect has nothing more to do.
  useEffect(() => {
    if (theme) dispatch(changeTheme(theme));
  }, [dispatch, theme]);
  return { ...actions, ...useValues(values) };
}
