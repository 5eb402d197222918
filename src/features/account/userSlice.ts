import { createSlice, isAnyOf, type PayloadAction, type SerializedError } from '@reduxjs/toolkit';

import type { MemberSession } from '@/platform/memberPool';

import {
  mapContact,
  mapLoyalty,
  mapProfile,
  mapRankPoints,
  type MemberContact,
  type MemberLoyalty,
  type MemberProfile,
  type MemberRecord,
  type TierRange,
} from './memberRecord';
import { changeFavoriteBrandThunk, getCurrentUserSessionThunk, signOutThunk } from './session';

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
  brandChangedSuccessfully: boolean;
  guest?: boolean;
  flatProfile?: MemberRecord;
  error?: SerializedError;
}

declare module '@/core/store' {
  interface RootState {
    user: UserState;
  }
}

const nobody: MemberRecord = { numeroSocio: 0, email: '' };
const noContact: MemberContact = {
  ...mapContact(nobody),
  areaCode: '',
  partnerId: '',
  direccion: '',
  apendice: '',
};

const initialState: UserState = {
  profile: mapProfile(nobody),
  contact: noContact,
  isLoading: false,
  loyalty: { ...mapLoyalty(nobody), fechaResetTierLevel: '' },
  rankPoints: [],
  brandChangedSuccessfully: false,
};

const keepRecord = (state: UserState, record: MemberRecord) => {
  state.flatProfile = record;
  state.profile = mapProfile(record);
  state.contact = mapContact(record);
  state.loyalty = mapLoyalty(record);
  state.rankPoints = mapRankPoints(record);
};

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setSessionAction: (
      state,
      { payload }: PayloadAction<{ username: string; session: MemberSession } | undefined>,
    ) => {
      state.session = payload?.session;
      state.username = payload?.username;
      state.isLoggedIn = true;
    },
    setAsGuestAction: (state, { payload }: PayloadAction<boolean>) => {
      state.guest = payload;
    },
    clearErrorAction: state => {
      state.error = undefined;
    },
    setUserProfile: (state, { payload }: PayloadAction<MemberRecord>) => {
      state.isLoading = false;
      keepRecord(state, payload);
    },
    clearBrandChangeSuccessfullyAction: state => {
      state.brandChangedSuccessfully = false;
    },
    clearProfile: state => {
      state.profile = initialState.profile;
      state.contact = initialState.contact;
    },
  },
  extraReducers: on => {
    on.addCase(getCurrentUserSessionThunk.fulfilled, (state, { payload }) => {
      state.username = payload.username;
      state.session = payload.session;
      keepRecord(state, payload.profile);
      state.isLoggedIn = true;
      state.isLoading = false;
    });
    on.addCase(getCurrentUserSessionThunk.rejected, state => {
      state.isLoggedIn = false;
      state.isLoading = false;
    });
    on.addCase(signOutThunk.fulfilled, state => {
      state.isLoading = false;
      state.session = undefined;
      state.username = undefined;
      state.isLoggedIn = false;
    });
    on.addCase(changeFavoriteBrandThunk.pending, state => {
      state.brandChangedSuccessfully = false;
    });
    on.addCase(changeFavoriteBrandThunk.fulfilled, state => {
      state.isLoading = false;
      state.brandChangedSuccessfully = true;
    });
    on.addMatcher(
      isAnyOf(
        getCurrentUserSessionThunk.pending,
        signOutThunk.pending,
        changeFavoriteBrandThunk.pending,
      ),
      state => {
        state.isLoading = true;
        state.error = undefined;
      },
    );
    on.addMatcher(
      isAnyOf(signOutThunk.rejected, changeFavoriteBrandThunk.rejected),
      (state, action) => {
        state.isLoading = false;
        state.error = action.payload ?? action.error;
      },
    );
  },
});

export const {
  setSessionAction,
  setAsGuestAction,
  clearErrorAction,
  setUserProfile,
  clearBrandChangeSuccessfullyAction,
  clearProfile,
} = userSlice.actions;
