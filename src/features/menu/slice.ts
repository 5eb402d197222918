import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import { addServices, addToState, createAppThunk, latestOnly } from '@/core/store';

import type { MenuData, MenuRequest } from './model';
import { MenusService } from './service';

export interface MenusState {
  loading: boolean;
  error: AppError | null;
  /** What the menu was last asked for. */
  request?: MenuRequest;
  data?: MenuData;
  /** The menu was asked for by reading a code. */
  isQrReader?: boolean;
  /** While `loading` is on, a list without results shows nothing yet. */
  queryFilter: { keyword: string | null; loading: boolean };
  qrReadOnly: boolean;
  /** The restaurant whose code was read, and its brand. */
  unitSelected: { IdTienda?: string; brandId?: string };
  /** The chosen category; none for all. */
  selectedId?: string;
}

declare module '@/core/store' {
  interface RootState {
    menus: MenusState;
  }
}

/** A restaurant's menu could not be had, and the app went home: nothing is left of the restaurant. */
export const restaurantLeft = createAction('menus/restaurantLeft');

export const getServicesMenuThunk = latestOnly(
  createAppThunk('menus/getMenus', async (request: MenuRequest, { extra, signal }) => {
    await extra.menus.getGroups(request.brand, signal);
    const menu: MenuData = { brand: request.brand, menus: [], categories: [] };
    return menu;
  }),
);

const firstCategory = (menu: MenuData) => Object.keys(menu.categories[0] ?? {})[0];

export const menusSlice = createSlice({
  name: 'menus',
  initialState: {
    loading: false,
    error: null,
    queryFilter: { keyword: null, loading: false },
    qrReadOnly: false,
    unitSelected: {},
  } as MenusState,
  reducers: {
    setQrReader: (state, { payload }: PayloadAction<boolean>) => {
      state.isQrReader = payload;
    },
    setSelectedId: (state, { payload }: PayloadAction<string | undefined>) => {
      state.selectedId = payload;
    },
    setFilterByQuery: (state, { payload }: PayloadAction<MenusState['queryFilter']>) => {
      state.queryFilter = payload;
    },
    setQrReadOnly: (state, { payload }: PayloadAction<boolean>) => {
      state.qrReadOnly = payload;
    },
    setRestaurantID: (state, { payload }: PayloadAction<string>) => {
      state.unitSelected = { IdTienda: payload };
    },
    clearRestaurantID: state => {
      state.unitSelected = {};
    },
    clearMenu: state => {
      state.isQrReader = undefined;
      state.request = undefined;
      state.data = undefined;
    },
  },
  extraReducers: on =>
    follow(on, getServicesMenuThunk, {
      loading: 'loading',
      error: 'error',
      started: (state, request) => {
        state.request = request;
        const { unitSelected } = state;
        if (unitSelected.IdTienda === request.restaurant) unitSelected.brandId = request.brandId;
        state.data = undefined;
        state.selectedId = undefined;
      },
      done: (state, menu) => {
        state.data = menu;
        state.selectedId = firstCategory(menu);
        state.queryFilter = { keyword: null, loading: true };
      },
      failed: state => {
        state.unitSelected = {};
      },
    }),
});
addToState({ menus: menusSlice.reducer });
addServices({ menus: () => new MenusService() });

export const {
  setQrReader,
  setSelectedId,
  setFilterByQuery,
  setQrReadOnly,
  setRestaurantID,
  clearRestaurantID,
  clearMenu,
} = menusSlice.actions;
