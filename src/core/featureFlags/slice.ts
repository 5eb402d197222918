/*
 * Keeps the flags and the notice shown for a function that is switched off. A load turns the theme
 * into a brand number, asks the service for that brand's buttons and has flagsFrom build a full
 * set of flags, which then replaces the one in the state. Importing the module registers its
 * reducer and its service with the store.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { BrandId } from '../brands';
import { follow } from '../loading';
import { addServices, addToState, createPublicThunk, latestOnly, type RootState } from '../store';
import { FeatureFlagsService } from './FeatureFlagsService';
import { type FeatureFlag, type Flags, flagsFrom, INITIAL_FLAGS } from './flags';

/** What the notice shows. */
export type FlagNotice = Pick<
  FeatureFlag,
  'title' | 'body' | 'url' | 'button_text' | 'hyperlinkData'
>;

/**
 * The flags lie beside the notice's fields, not under a key of their own, so a load can overwrite
 * them and leave an open notice alone.
 */
export interface FeatureFlagsState extends Flags {
  showModal: boolean;
  modalFeatureFlagData: FlagNotice;
}

declare module '@/core/store' {
  interface RootState {
    featureFlags: FeatureFlagsState;
  }
  interface Services {
    featureFlags: FeatureFlagsService;
  }
}

const NO_NOTICE: FlagNotice = { body: '', button_text: '', title: '', url: '' };

export const INITIAL_FEATURE_FLAGS_STATE: FeatureFlagsState = {
  showModal: false,
  modalFeatureFlagData: NO_NOTICE,
  ...INITIAL_FLAGS,
};

// The club's own theme is no brand of the content service.
const NO_BRAND = 0;

/** Loads the flags of a theme's brand. Themes may change faster than the answers arrive. */
export const getControlButtonsServiceThunk = latestOnly(
  createPublicThunk('featureFlags/getControlButtons', async (theme: string, { extra, signal }) => {
    const brand = (BrandId as Record<string, string | number>)[theme];
    // The lookup may give a name, as numeric enums also map back, or nothing for an unknown theme.
    // Only a number is a brand: Kiro gives 8, the rest 0.
    const number = typeof brand === 'number' ? brand : NO_BRAND;
    return flagsFrom(await extra.featureFlags.getControlButtons(number, signal));
  }),
);

export const featureFlagsSlice = createSlice({
  name: 'featureFlags',
  initialState: INITIAL_FEATURE_FLAGS_STATE,
  reducers: {
    openModal: (state, { payload }: PayloadAction<FlagNotice>) => {
      state.showModal = true;
      // A whole flag may be passed too, and is then stored with its other fields; closing replaces
      // the object entirely.
      state.modalFeatureFlagData = payload;
    },
    closeModal: state => {
      state.showModal = false;
      state.modalFeatureFlagData = NO_NOTICE;
    },
  },
  extraReducers: on =>
    follow(on, getControlButtonsServiceThunk, {
      // The set holds every flag, so one that was off for the previous theme comes on again unless
      // the new list names it.
      done: (state, flags) => void Object.assign(state, flags),
      failed: state => void Object.assign(state, INITIAL_FLAGS),
    }),
});

addToState({ featureFlags: featureFlagsSlice.reducer });
addServices({ featureFlags: () => new FeatureFlagsService() });

export const { openModal, closeModal } = featureFlagsSlice.actions;

export const showModalSelector = (state: RootState) => state.featureFlags.showModal;
export const modalDataSelector = (state: RootState) => state.featureFlags.modalFeatureFlagData;
/**
 * A flag that no button names stays the same object across loads, so its readers see no change.
 */
export const payAndGoFlagSelector = (state: RootState) => state.featureFlags.payAndGo;
export const takeAwayFlagSelector = (state: RootState) => state.featureFlags.takeAway;
export const deliveryFlagSelector = (state: RootState) => state.featureFlags.delivery;
export const restaurantsFlagSelector = (state: RootState) => state.featureFlags.restaurants;
