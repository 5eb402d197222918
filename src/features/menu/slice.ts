import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit';

import { clock } from '@/core/clock';
import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import {
  addServices,
  addToState,
  type AppThunk,
  createPublicThunk,
  latestOnly,
} from '@/core/store';

import { listsAtHand, menuOf, readMenu } from './made';
import type { MenuData, MenuRequest } from './model';
import { MenusService } from './service';

export interface MenusState {
  loading: boolean;
  error: AppError | null;
  /** What the menu was last asked for. */
  request?: MenuRequest;
  data?: MenuData;
  /** It is one that the phone has kept, and couldn't be read anew. */
  isOutdated?: boolean;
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

/** Whoever has read a restaurant's code waits at the reader, which shows nothing but the camera. */
const leaveReader =
  (request: MenuRequest): AppThunk<Promise<void>> =>
  async (_, getState) => {
    // Once the failure is in the state: on the way home the brand's menu is asked for again.
    await new Promise(resolve => setTimeout(resolve));
    if (getState().menus.request !== request || !navigationRef.isReady()) return;
    if (navigationRef.getCurrentRoute()?.name !== SCREEN_NAMES.QR_READER) return;
    navigate(SCREEN_NAMES.HOME);
  };

interface Renewal {
  request: MenuRequest;
  readOn: string;
}

/** Reads the menu that is on show anew. When that fails, the one on show stays, and people hear of it. */
export const refreshMenuThunk = latestOnly(
  createPublicThunk('menus/refresh', ({ request, readOn }: Renewal, { extra, signal }) =>
    readMenu(extra, request, readOn, signal),
  ),
);

/** A menu that was seen before comes at once, from lists kept on the device, and is refreshed behind. */
export const getServicesMenuThunk = latestOnly(
  createPublicThunk('menus/getMenus', async (request: MenuRequest, context) => {
    const { extra, signal } = context;
    const readOn = clock.now().toISOString();
    try {
      const kept = await listsAtHand(extra, request);
      // Lists that no menu can be made of are as good as none.
      const menu = kept && (await menuOf(extra, request, kept, readOn).catch(() => undefined));
      if (!menu) return await readMenu(extra, request, readOn, signal);
      void context.dispatch(refreshMenuThunk({ request, readOn }));
      return menu;
    } catch (failure) {
      void context.dispatch(leaveReader(request));
      throw failure;
    }
  }),
);

/** The menu on show as it is served from now on. The phone has its lists, so it needs no connection. */
export const turnMenuThunk = latestOnly(
  createPublicThunk('menus/turn', async ({ request, readOn }: Renewal, { extra, signal }) => {
    const lists = await listsAtHand(extra, request);
    return lists ? menuOf(extra, request, lists, readOn) : readMenu(extra, request, readOn, signal);
  }),
);

/** Renews the menu on show, in which people keep their place. */
export const renewShown =
  (renewal: typeof refreshMenuThunk | typeof turnMenuThunk): AppThunk =>
  (dispatch, getState) => {
    const { request, data } = getState().menus;
    const readOn = data?.restaurant?.consultinOn ?? clock.now().toISOString();
    if (request) void dispatch(renewal({ request, readOn }));
  };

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
  extraReducers: on => {
    follow(on, getServicesMenuThunk, {
      loading: 'loading',
      error: 'error',
      started: (state, request) => {
        state.request = request;
        state.data = undefined;
        state.isOutdated = false;
        state.selectedId = undefined;
        const { unitSelected } = state;
        if (unitSelected.IdTienda === request.restaurant) unitSelected.brandId = request.brandId;
      },
      done: (state, menu) => {
        // It was cleared meanwhile.
        if (!state.request) return;
        state.data = menu;
        state.selectedId = firstCategory(menu);
        state.queryFilter = { keyword: null, loading: true };
      },
      failed: state => {
        state.isQrReader = false;
        state.unitSelected = {};
      },
    });
    const isShown = (state: Draft<MenusState>, { request }: Renewal) =>
      original(state)?.request === request;
    const renewed = (state: Draft<MenusState>, menu: MenuData, renewal: Renewal) => {
      if (!state.data || !isShown(state, renewal)) return;
      state.data = menu;
      const { selectedId } = state;
      if (selectedId && !menu.categories.some(entry => selectedId in entry)) {
        state.selectedId = firstCategory(menu);
      }
    };
    follow(on, refreshMenuThunk, {
      started: state => void (state.isOutdated = false),
      done: renewed,
      failed: (state, _, renewal) => {
        if (isShown(state, renewal)) state.isOutdated = true;
      },
    });
    follow(on, turnMenuThunk, { done: renewed });
  },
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
