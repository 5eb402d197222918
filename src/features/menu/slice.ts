import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { config } from '@/core/config';
import { asList, HttpService, TokenType } from '@/core/http';
import { follow } from '@/core/loading';
import { addServices, addToState, createAppThunk, latestOnly, type RootState } from '@/core/store';

/** A product's place in a menu's groups, as the menu service lists it. */
export interface MenuGroupRow {
  IdArticulo: string;
  IdGrupo: string;
}

export interface HeldMenu {
  /** Business-line code that the menu was asked for. */
  brand: string;
  groups: MenuGroupRow[];
  /** The restaurant that the menu was asked for; absent for a brand's own menu. */
  unit?: { marca: string };
}

export interface MenusState {
  data?: HeldMenu;
  loading: boolean;
  isQrReader?: boolean;
  /** Id of the selected restaurant. */
  unitSelected: { IdTienda: string };
}

/** The restaurants' menus. */
export class MenusService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('MENU_BASE_URL'));
  }

  async getGroups(brand: string, signal?: AbortSignal): Promise<MenuGroupRow[]> {
    return asList((await this.get(`/getrestaurantgroups/${brand}`, { signal })).data);
  }
}

declare module '@/core/store' {
  interface Services {
    menus: MenusService;
  }
  interface RootState {
    menus: MenusState;
  }
}

export const getServicesMenuThunk = latestOnly(
  createAppThunk(
    'menus/getMenus',
    async ({ brand }: { brand: string }, { extra, signal }): Promise<HeldMenu> => ({
      brand,
      groups: await extra.menus.getGroups(brand, signal),
    }),
  ),
);

export const menusSlice = createSlice({
  name: 'menus',
  initialState: { loading: false, unitSelected: { IdTienda: '' } } as MenusState,
  reducers: {
    setQrReader: (state, { payload }: PayloadAction<boolean>) => {
      state.isQrReader = payload;
    },
    clearMenu: state => {
      state.isQrReader = undefined;
      state.data = undefined;
    },
    clearRestaurantID: state => {
      state.unitSelected.IdTienda = '';
    },
  },
  extraReducers: on =>
    follow(on, getServicesMenuThunk, {
      loading: 'loading',
      done: (state, menu) => {
        state.data = menu;
      },
      failed: state => {
        state.unitSelected.IdTienda = '';
      },
    }),
});
addToState({ menus: menusSlice.reducer });
addServices({ menus: () => new MenusService() });

export const { setQrReader, clearMenu, clearRestaurantID } = menusSlice.actions;

export const isQrReaderSelector = (state: RootState) => state.menus.isQrReader;
export const loadingSelector = (state: RootState) => state.menus.loading;
export const restaurantSelectedSelector = (state: RootState) => state.menus.data?.unit;
