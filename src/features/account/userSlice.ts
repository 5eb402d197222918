import {
  createSlice,
  isAnyOf,
  isPending,
  isRejected,
  type PayloadAction,
  type SerializedError,
} from '@reduxjs/toolkit';
import { addServices, addToState, registerMember } from '@/core/store';
import { MemberService } from './memberService';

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
import {
  getCurrentUserSessionThunk,
  renewSessionThunk,
  SESSION_REPLACED,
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
  guest?: boolean;
  flatProfile?: MemberRecord;
  error?: SerializedError;
  /** How the last edit of the record ended. */
  success?: boolean;
  optIn?: OptInRecord;
  optInUpdated?: boolean;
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

const noMember = {
  profile: mapProfile(nobody),
  contact: noContact,
  loyalty: { ...mapLoyalty(nobody), fechaResetTierLevel: '' },
  rankPoints: [],
  flatProfile: undefined,
  QR: { chain: '', requestId: '' },
  optIn: undefined,
  optInUpdated: undefined,
};

const initialState: UserState = {
  ...noMember,
  isLoading: false,
  isLoadingQR: false,
  brandChangedSuccessfully: false,
};

const keepRecord = (state: UserState, record: MemberRecord) => {
  if (state.flatProfile?.numeroSocio !== record.numeroSocio) Object.assign(state, noMember);
  state.flatProfile = record;
  state.profile = mapProfile(record);
  state.contact = mapContact(record);
  state.loyalty = mapLoyalty(record);
  state.rankPoints = mapRankPoints(record);
};

/** An answer may arrive after the member it is about has left. */
const hasSignedOut = ({ isLoggedIn, session }: UserState) => isLoggedIn === false && !session;

const startsAfresh = [
  editMemberThunk,
  signOutThunk,
  changeFavoriteBrandThunk,
  findOptInThunk,
  updateOptInThunk,
] as const;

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
      state.session = payload?.session;
      state.username = payload?.username;
      state.isLoggedIn = payload?.isLetIn ?? true;
    },
    setAsGuestAction: (state, { payload }: PayloadAction<boolean>) => {
      state.guest = payload;
    },
    clearErrorAction: state => {
      state.error = undefined;
    },
    setUserEmail: (state, { payload }: PayloadAction<string>) => {
      state.contact.email = payload;
    },
    setError: (state, { payload }: PayloadAction<SerializedError | undefined>) => {
      state.error = payload;
    },
    setUserProfile: (state, { payload }: PayloadAction<MemberRecord>) => {
      state.isLoading = false;
      keepRecord(state, payload);
    },
    resetSuccessAndError: state => {
      state.error = undefined;
      state.success = undefined;
    },
    clearBrandChangeSuccessfullyAction: state => {
      state.brandChangedSuccessfully = false;
    },
    clearOptInUpdatedAction: state => {
      state.optInUpdated = undefined;
    },
    clearProfile: state => {
      Object.assign(state, noMember);
    },
  },
  extraReducers: on => {
    on.addCase(findMemberThunk.pending, state => {
      state.isLoading = true;
    });
    on.addCase(findMemberThunk.fulfilled, (state, { payload }) => {
      state.isLoading = false;
      if (!hasSignedOut(state)) keepRecord(state, payload);
    });

    on.addCase(editMemberThunk.pending, state => {
      state.success = undefined;
    });
    on.addCase(editMemberThunk.fulfilled, state => {
      state.isLoading = false;
      state.success = true;
    });
    on.addCase(editMemberThunk.rejected, state => {
      state.success = false;
    });

    on.addCase(signOutThunk.fulfilled, ({ guest }) => ({
      ...initialState,
      guest,
      isLoggedIn: false,
    }));

    on.addCase(generatePartnerQrThunk.pending, state => {
      state.isLoadingQR = true;
      state.error = undefined;
    });
    on.addCase(generatePartnerQrThunk.fulfilled, (state, { payload, meta }) => {
      state.isLoadingQR = false;
      if (Number(state.contact.partnerId) === meta.arg) state.QR = payload;
    });
    on.addCase(generatePartnerQrThunk.rejected, (state, { error }) => {
      state.isLoadingQR = false;
      state.error = error;
    });

    on.addCase(changeFavoriteBrandThunk.pending, state => {
      state.brandChangedSuccessfully = false;
    });
    on.addCase(changeFavoriteBrandThunk.fulfilled, state => {
      state.isLoading = false;
      state.brandChangedSuccessfully = true;
    });

    on.addCase(findOptInThunk.fulfilled, (state, { payload }) => {
      state.isLoading = false;
      if (!hasSignedOut(state)) state.optIn = payload;
    });
    on.addCase(updateOptInThunk.pending, state => {
      state.optInUpdated = undefined;
    });
    on.addCase(updateOptInThunk.fulfilled, state => {
      state.isLoading = false;
      state.optInUpdated = true;
    });

    on.addMatcher(
      isAnyOf(getCurrentUserSessionThunk.fulfilled, renewSessionThunk.fulfilled),
      (state, action) => {
        const { username, session, profile } = action.payload;
        state.username = username;
        state.session = session;
        keepRecord(state, profile);
        if (getCurrentUserSessionThunk.fulfilled.match(action) || profile.BBLLVelari === true)
          state.isLoggedIn = true;
        state.isLoading = false;
      },
    );
    on.addMatcher(
      isAnyOf(getCurrentUserSessionThunk.rejected, renewSessionThunk.rejected),
      (state, { payload }) => {
        if (payload?.code !== SESSION_REPLACED) state.isLoggedIn = false;
        state.isLoading = false;
      },
    );
    on.addMatcher(
      isPending(...startsAfresh, getCurrentUserSessionThunk, renewSessionThunk),
      state => {
        state.isLoading = true;
        state.error = undefined;
      },
    );
    on.addMatcher(
      isRejected(findMemberThunk, ...startsAfresh),
      (state, { payload, error, meta }) => {
        state.isLoading = false;
        // A screen that closes calls its requests off, which is no failure.
        if (!meta.aborted) state.error = (payload as SerializedError | undefined) ?? error;
      },
    );
  },
});
addToState({ user: userSlice.reducer });
addServices({ members: () => new MemberService() });
registerMember(({ user }) => user?.flatProfile?.numeroSocio);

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
