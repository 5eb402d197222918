import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { BrandTypeIdEnum } from '@/core/brands';
import { config } from '@/core/config';
import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import { checkAvailabilityRestaurant, DayType } from '@/core/openingHours';
import { FlowType } from '@/core/ordering/flowType';
import {
  addServices,
  addToState,
  createAppThunk,
  latestOnly,
  ofMember,
  type RootState,
  type Services,
  useAppSelector,
  whileSame,
} from '@/core/store';
import type { RestaurantRecord } from '@/features/restaurants';
import { getThemeName } from '@/theme';

import { whoOrders } from '../commerce';
import { categoriesOf } from './lists';
import { MenuTADService, type StoreMenu } from './service';
import type { DeliveryAddress, ShortAddress } from './shortAddress';

export interface DeliveryTakeawayState {
  flowType: FlowType;
  /** The restaurant chosen for take-away or delivery. */
  restaurantGU?: RestaurantRecord;
  /** Where a delivery goes, once it has been confirmed. */
  address?: DeliveryAddress;
  /** Where the device is, until people confirm it or choose another place. */
  possibleAddress?: ShortAddress;
  /** Id of the restaurant whose menu was last asked for. */
  restaurantId?: string;
  /** What the menu is for. */
  menuService?: FlowType;
  /** Where the restaurant was to deliver to when its menu was asked for. */
  menuAddress?: DeliveryAddress;
  menu?: StoreMenu;
  /** A restaurant that delivers, or a menu, is on its way. */
  isLoading: boolean;
  /** The last menu didn't come. */
  error: boolean;
  /** The category that the menu is narrowed down to. */
  selectedCategoryId?: string;
  /** Card payments begun for the current order. */
  paymentAttemps: number;
}

declare module '@/core/store' {
  interface RootState {
    deliveryTakeaway: DeliveryTakeawayState;
  }
}

/** Who orders, and what is on sale to them. */
export const storeAtHand = (state: RootState) => {
  const { flowType, restaurantId } = state.deliveryTakeaway;
  return [whoOrders(state), flowType, restaurantId];
};

/** The same, and where it goes. */
export const orderAtHand = (state: RootState) => [
  storeAtHand(state),
  state.deliveryTakeaway.address?.geometry,
];

/** The same in the brand on show. */
export const orderOfBrand = (state: RootState) => [getThemeName(state), orderAtHand(state)];

/** Loads the restaurant that a basket belongs to. */
export const getRestaurantThunk = latestOnly(
  createAppThunk('delivery-takeaway/getRestaurant', (storeId: string, { extra }) =>
    extra.restaurants.getRestaurantById(storeId),
  ),
);

interface MenuRequest {
  storeId: string;
  channel: FlowType;
}

const readMenu = (
  { storeId, channel }: MenuRequest,
  { extra, signal }: { extra: Services; signal: AbortSignal },
) => extra.storeMenus.getMenuByStoreId(storeId, channel, signal);

export const getMenuByStoreIdThunk = latestOnly(
  whileSame(
    ({ deliveryTakeaway: { restaurantId, menuService } }) => [restaurantId, menuService],
    createAppThunk('delivery-takeaway/getMenuByStoreId', readMenu),
  ),
);

/** Reads the menu of a restaurant that may be opened next. The one on show stays until `openStore`. */
export const readNextMenuThunk = latestOnly(
  createAppThunk('delivery-takeaway/readNextMenu', readMenu),
);

/** The menu on show as it is sold from now on. When it doesn't come, the one on show stays. */
export const turnStoreMenuThunk = latestOnly(
  createAppThunk('delivery-takeaway/turnStoreMenu', readMenu),
);

const noRestaurant: AppError = { code: '204', message: 'No content' };

/** Why nothing is delivered: `nextHourOpen` tells when the restaurant that would do so opens. */
export interface NoDelivery extends AppError {
  nextHourOpen?: string | null;
}

interface Destination {
  latitud: number;
  longitud: number;
  /** Theme id of the brand. */
  marca: string;
  channel: FlowType;
}

/** Chooses the restaurant that delivers to a place, and loads its menu. */
export const getStoreThunk = latestOnly(
  whileSame(
    orderOfBrand,
    createAppThunk(
      'delivery-takeaway/getStore',
      async ({ channel, ...place }: Destination, { extra, dispatch, signal, rejectWithValue }) => {
        const servicios = [config('DELIVERY_SERVICE')];
        const asked = { ...place, ...anyRestaurant, servicios, deliveryarea: true };
        const [restaurant] = (await extra.restaurants.getRestaurants(asked, signal)).data;
        if (!restaurant?.centroCostosSap) return rejectWithValue(noRestaurant);

        const { horarioSf, centroCostosSap: storeId } = restaurant;
        const { open, nextHourOpen } = checkAvailabilityRestaurant(horarioSf, DayType.delivery);
        const closed: NoDelivery = { code: '204', message: 'Restaurant closed', nextHourOpen };
        if (!open) return rejectWithValue(closed);

        dispatch(setRestaurantGU(restaurant));
        // The restaurant stands even where its menu fails.
        await dispatch(getMenuByStoreIdThunk({ storeId, channel }));
        return restaurant;
      },
    ),
  ),
);
const anyRestaurant = { distance: ['2500'], keyword: '', units: 'km', size: 0 };

const keepMenu = (state: DeliveryTakeawayState, menu: StoreMenu) => {
  state.menu = menu;
  state.selectedCategoryId = categoriesOf(menu)[0]?.id;
};

export const deliveryTakeawaySlice = createSlice({
  name: 'delivery-takeaway',
  initialState: {
    flowType: FlowType.EMPTY,
    isLoading: false,
    error: false,
    paymentAttemps: 0,
  } as DeliveryTakeawayState,
  reducers: {
    setFlowType: (state, { payload }: PayloadAction<FlowType>) => {
      state.flowType = payload;
    },
    setRestaurantGU: (state, { payload }: PayloadAction<RestaurantRecord>) => {
      state.restaurantGU = payload;
    },
    /** A restaurant and what it sells change in one step, so that no page tells of another one's dishes. */
    openStore: (
      state,
      {
        payload,
      }: PayloadAction<{ restaurant: RestaurantRecord; channel: FlowType; menu: StoreMenu }>,
    ) => {
      state.restaurantGU = payload.restaurant;
      state.restaurantId = payload.restaurant.centroCostosSap;
      state.menuService = payload.channel;
      state.menuAddress = state.address;
      state.error = false;
      keepMenu(state, payload.menu);
    },
    /** People are at the menu again: the service and the address are those that it was chosen for. */
    returnToMenu: state => {
      if (state.menuService === undefined) return;
      state.flowType = state.menuService;
      state.address = state.menuAddress;
    },
    setAddress: (state, { payload }: PayloadAction<DeliveryAddress | undefined>) => {
      state.address = payload;
    },
    setDetail: (state, { payload }: PayloadAction<string>) => {
      if (state.address) state.address.detail = payload;
    },
    setPossibleAddress: (state, { payload }: PayloadAction<ShortAddress | undefined>) => {
      state.possibleAddress = payload;
    },
    setSelectedCategory: (state, { payload }: PayloadAction<string | undefined>) => {
      state.selectedCategoryId = payload;
    },
    setPaymentAttemps: (state, { payload }: PayloadAction<number>) => {
      state.paymentAttemps = payload;
    },
  },
  extraReducers: on => {
    follow(on, getRestaurantThunk, {
      done: (state, restaurant) => {
        state.restaurantGU = restaurant;
      },
    });
    follow(on, getMenuByStoreIdThunk, {
      loading: 'isLoading',
      started: (state, { storeId, channel }) => {
        state.restaurantId = storeId;
        state.menuService = channel;
        state.menuAddress = state.address;
        state.menu = undefined;
        state.error = false;
      },
      done: keepMenu,
      failed: state => {
        state.error = true;
      },
    });
    follow(on, turnStoreMenuThunk, {
      done: (state, menu, { storeId, channel }) => {
        const isShown = state.restaurantId === storeId && state.menuService === channel;
        if (state.menu && isShown) state.menu = menu;
      },
    });
    follow(on, readNextMenuThunk, { loading: 'isLoading' });
    follow(on, getStoreThunk, { loading: 'isLoading' });
  },
});
addToState({ deliveryTakeaway: ofMember(deliveryTakeawaySlice.reducer) });
addServices({ storeMenus: () => new MenuTADService() });

export const {
  openStore,
  returnToMenu,
  setAddress,
  setDetail,
  setFlowType,
  setPaymentAttemps,
  setPossibleAddress,
  setRestaurantGU,
  setSelectedCategory,
} = deliveryTakeawaySlice.actions;

export const restaurantGUSelector = (state: RootState) => state.deliveryTakeaway.restaurantGU;

const { DORRELS_DM } = BrandTypeIdEnum;

/** The business line that back ends know a brand's chosen restaurant by. */
export const extractDM = (restaurant: RestaurantRecord | undefined, code: string): string =>
  restaurant?.lineaDeNegocio?.toUpperCase() === DORRELS_DM ? DORRELS_DM : code;

export function useExtractLineaNegocio() {
  const restaurant = useAppSelector(restaurantGUSelector);
  return { extractDM: (code: string) => extractDM(restaurant, code) };
}
