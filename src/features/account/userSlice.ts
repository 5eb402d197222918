/*
 * Holds the signed-in member's data and session state, and decides what survives each change. A
 * member record enters through keepRecord, which stores it whole and derives the profile, contact,
 * loyalty and rank points from it. The followed thunks turn their start, result and failure into
 * flags, errors and data here. Resetting to initialState touches just the fields it lists, so the
 * session fields have to be cleared separately, as signOut does.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import { addServices, addToState, registerMember, withoutLateAnswers } from '@/core/store';
import type { MemberSession } from '@/platform/memberPool';

import {
  changeFavoriteBrandThunk,
  editMemberThunk,
  findMemberThunk,
  findOptInThunk,
  generatePartnerQrThunk,
  updateOptInThunk,
} from './memberOperations';
import {
  mapContact,
  mapLoyalty,
  mapProfile,
  mapRankPoints,
  type MemberContact,
  type MemberLoyalty,
  type MemberProfile,
  type MemberRecord,
  type OptInRecord,
  type QrResult,
  type TierRange,
} from './memberRecord';
import { MemberService } from './memberService';
import type { OptInUpdate } from './requests';
import {
  getCurrentUserSessionThunk,
  isUnanswered,
  renewSessionThunk,
  signOutThunk,
} from './session';

export interface UserState {
  profile: MemberProfile;
  contact: MemberContact;
  isLoading: boolean;
  username?: string;
  session?: MemberSession;
  /** Unset until the first session check ends. */
  isLoggedIn?: boolean;
  loyalty: MemberLoyalty;
  rankPoints: TierRange[];
  QR: QrResult;
  isLoadingQR: boolean;
  brandChangedSuccessfully: boolean;
  /**
   * Missing from initialState, so neither signing out nor a change of member alters it.
   */
  guest?: boolean;
  /**
   * The record as it was received. The profile, contact, loyalty and rank points are derived from
   * it, so replace them together through keepRecord or they drift apart.
   */
  flatProfile?: MemberRecord;
  error?: AppError | null;
  /** How the last edit of the record ended. */
  success?: boolean;
  optIn?: OptInRecord;
  optInUpdated?: boolean;
}

/**
 * Merges the slice into the store's RootState type, so selectors can read state.user. The key has
 * to match the one given to addToState below.
 */
declare module '@/core/store' {
  interface RootState {
    user: UserState;
  }
}

/**
 * Run through the same mappers as a real record, so that profile, contact and loyalty are filled
 * objects before anyone signs in.
 */
const nobody: MemberRecord = { numeroSocio: 0, email: '' };

/** Fields that stand here empty belong to the member; those that are missing, to the session. */
const initialState: UserState = {
  profile: mapProfile(nobody),
  contact: { ...mapContact(nobody), areaCode: '', partnerId: '', direccion: '', apendice: '' },
  loyalty: { ...mapLoyalty(nobody), fechaResetTierLevel: '' },
  rankPoints: [],
  flatProfile: undefined,
  QR: { chain: '', requestId: '' },
  optIn: undefined,
  optInUpdated: undefined,
  success: undefined,
  isLoading: false,
  isLoadingQR: false,
  brandChangedSuccessfully: false,
};

/**
 * Clears the session fields by name because initialState leaves them out. It sets isLoggedIn to
 * false, not undefined, since undefined means that no check has ended yet. The error and guest
 * fields stay as they were.
 */
const signOut = (state: UserState) =>
  void Object.assign(state, initialState, {
    username: undefined,
    session: undefined,
    isLoggedIn: false,
  });

const keepRecord = (state: UserState, record: MemberRecord) => {
  // Another member's number clears everything in initialState first, so that the old member's QR
  // code or consents don't stay beside the new record. With no record yet, undefined differs from
  // any number and the reset runs too. The same number keeps those fields, and username, session
  // and isLoggedIn are kept in both cases.
  if (state.flatProfile?.numeroSocio !== record.numeroSocio) Object.assign(state, initialState);
  state.isLoading = false;
  state.flatProfile = record;
  state.profile = mapProfile(record);
  state.contact = mapContact(record);
  state.loyalty = mapLoyalty(record);
  state.rankPoints = mapRankPoints(record);
};

/**
 * Lays the consents that were sent over the stored ones. With brands A and B stored and B and C
 * sent, A stays, B takes the sent fields and C is not added. A missing optInVelari becomes false,
 * and a missing brand list stays missing.
 */
const withConsents = (
  { brands }: OptInRecord,
  { optInVelari, brands: written }: OptInUpdate,
): OptInRecord => ({
  optInVelari: !!optInVelari,
  brands: brands?.map(brand => ({
    ...brand,
    ...written.find(({ brandId }) => brandId === brand.brandId),
  })),
});

const keepError = (state: UserState, error: AppError) => void (state.error = error);

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    /** `isLetIn` false: signed in to go on with the terms, which come first. */
    setSessionAction: (
      state,
      {
        payload,
      }: PayloadAction<
        { username?: string; session?: MemberSession; isLetIn?: boolean } | undefined
      >,
    ) => {
      // Both fields are replaced even when the payload is absent, so a dispatch without one signs
      // in and drops any earlier session and username.
      state.session = payload?.session;
      state.username = payload?.username;
      state.isLoggedIn = payload?.isLetIn ?? true;
    },
    // The void matters: Immer refuses a reducer that changes its draft and also returns another
    // value, as a bare assignment in an arrow function would.
    setAsGuestAction: (state, { payload }: PayloadAction<boolean>) => void (state.guest = payload),
    clearErrorAction: state => void (state.error = null),
    // Changes the contact alone. flatProfile keeps its own email, and the next keepRecord builds
    // the contact anew from the record it is given.
    setUserEmail: (state, { payload }: PayloadAction<string>) =>
      void (state.contact.email = payload),
    setError: (state, { payload }: PayloadAction<AppError | undefined>) =>
      void (state.error = payload),
    setUserProfile: (state, { payload }: PayloadAction<MemberRecord>) => {
      keepRecord(state, payload);
    },
    resetSuccessAndError: state => {
      state.error = null;
      state.success = undefined;
    },
    clearBrandChangeSuccessfullyAction: state => void (state.brandChangedSuccessfully = false),
    clearOptInUpdatedAction: state => void (state.optInUpdated = undefined),
    // Empties the member's data but leaves username, session and isLoggedIn, so it doesn't sign
    // anyone out.
    clearProfile: state => void Object.assign(state, initialState),
  },
  extraReducers: on => {
    const flags = { loading: 'isLoading', error: 'error' } as const;
    follow(on, findMemberThunk, { loading: 'isLoading', done: keepRecord, failed: keepError });
    follow(on, findOptInThunk, {
      ...flags,
      done: (state, optIn) => void (state.optIn = optIn),
    });
    follow(on, generatePartnerQrThunk, {
      loading: 'isLoadingQR',
      error: 'error',
      done: (state, code) => void (state.QR = code),
    });
    follow(on, signOutThunk, {
      ...flags,
      done: signOut,
    });
    follow(on, changeFavoriteBrandThunk, {
      ...flags,
      // Cleared at the start, so that an earlier success isn't taken for the outcome of this
      // change.
      started: state => void (state.brandChangedSuccessfully = false),
      done: state => void (state.brandChangedSuccessfully = true),
    });

    // These two read again what they have written. Where that fails, it stands as it was sent.
    follow(on, editMemberThunk, {
      loading: 'isLoading',
      started: state => void Object.assign(state, { error: null, success: undefined }),
      done: (state, _, { data: { idApp, ...written } }) => {
        // The error was cleared at the start, so one found here arose while the edit ran. The
        // fields sent, without idApp, are then laid over the stored record and everything derived
        // from it is rebuilt. The edit still counts as a success, so the error is cleared
        // afterwards.
        if (state.error && state.flatProfile)
          keepRecord(state, { ...state.flatProfile, ...written });
        Object.assign(state, { error: null, success: true });
      },
      failed: (state, error) => void Object.assign(state, { error, success: false }),
    });
    follow(on, updateOptInThunk, {
      loading: 'isLoading',
      started: state => void Object.assign(state, { error: null, optInUpdated: undefined }),
      done: (state, _, written) => {
        // As with the edit above, an error at this point means the consents were not read again,
        // and the sent ones are merged into those stored.
        if (state.error && state.optIn) state.optIn = withConsents(state.optIn, written);
        Object.assign(state, { error: null, optInUpdated: true });
      },
      failed: keepError,
    });

    for (const check of [getCurrentUserSessionThunk, renewSessionThunk]) {
      follow(on, check, {
        loading: 'isLoading',
        started: state => void (state.error = null),
        done: (state, { username, session, profile }) => {
          keepRecord(state, profile);
          Object.assign(state, { username, session });
          // The first check signs in whoever it finds. A renewal does so only when BBLLVelari is
          // truthy, and otherwise leaves isLoggedIn as it was.
          if (check === getCurrentUserSessionThunk || profile.BBLLVelari) state.isLoggedIn = true;
        },
        // Whoever could not be asked about is as signed in as before.
        failed: (state, error) => {
          // Signs out only on an error that isUnanswered doesn't recognise. The next line turns an
          // unset isLoggedIn into false, so the first check ends with a definite answer even when
          // it fails.
          if (state.isLoggedIn && !isUnanswered(error)) signOut(state);
          state.isLoggedIn ??= false;
        },
      });
    }
  },
});
addToState({ user: withoutLateAnswers(userSlice.reducer) });
addServices({ members: () => new MemberService() });
// Whoever has yet to accept the terms is a guest, and leaves as one.
registerMember(({ user }) => (user?.isLoggedIn ? user.flatProfile?.numeroSocio : undefined));

export const {
  setSessionAction,
  setAsGuestAction,
  clearErrorAction,
  setUserEmail,
  setError,
  setUserProfile,
  resetSuccessAndError,
  clearBrandChangeSuccessfullyAction,
  clearOptInUpdatedAction,
  clearProfile,
} = userSlice.actions;
