/*
 * Holds two values that distant parts of the interface share: whether the connection-error modal
 * is open, and the height of the bottom bar. Importing the module adds the reducer to the store,
 * and components read the values through the selectors or the hook.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { addToState, type RootState, useAppSelector } from '../store';

interface UtilsState {
  modalConnection: boolean;
  /** Height of the bottom bar as last laid out. */
  heightStickyBar: number;
}

/**
 * Declaration merging gives RootState its `utils` field, whose name must match the key passed to
 * addToState below.
 */
declare module '@/core/store' {
  interface RootState {
    utils: UtilsState;
  }
}

export const utilsSlice = createSlice({
  name: 'utils',
  initialState: { modalConnection: false, heightStickyBar: 0 } as UtilsState,
  reducers: {
    // Showing an open modal again changes nothing, so several failures at once still leave one
    // modal.
    showNoConnectionModal: state => {
      state.modalConnection = true;
    },
    hideModal: state => {
      state.modalConnection = false;
    },
    setHeightStickyBar: (state, { payload }: PayloadAction<number>) => {
      state.heightStickyBar = payload;
    },
  },
});

addToState({ utils: utilsSlice.reducer });

export const { showNoConnectionModal, hideModal, setHeightStickyBar } = utilsSlice.actions;
export const isModalConnectionVisibleSelector = (state: RootState) => state.utils.modalConnection;
export const heightStickyBarSelector = (state: RootState) => state.utils.heightStickyBar;

export const useUtils = () => ({
  isModalConnectionVisible: useAppSelector(isModalConnectionVisibleSelector),
});
