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
  whileSame,
} from '@/core/store';
import type { RestaurantRecord } from '@/features/restaurants';
import { getThemeName } from '@/theme';

import { whoOrders } from '../commerce';
import { categoriesOf } from './lists';
import { MenuTADService, type StoreMenu } from './service';
import type { Shop, ShownShop } from './shop';
import type { DeliveryAddress, ShortAddress } from './shortAddress';

/**
 * What people look for, and the menu on show. None of it is the open basket's, which has a record of its own.
 */
export interface DeliveryTakeawayState extends ShownShop {
  /** Where the device is, until people confirm it or choose another place. */
  possibleAddress?: ShortAddress;
  /** The member's own address, as it is offered for a delivery. */
  homeAddress?: DeliveryAddress;
  /** What the menu on show is for, and where its restaurant delivers to. */
  menuService?: FlowType;
  menuAddress?: DeliveryAddress;
  isLoading: boolean;
  error: boolean;
  /** Card payments begun for the current order. */
  paymentAttemps: number;
}

declare module '@/core/store' {
  interface RootState {
    deliveryTakeaway: DeliveryTakeawayState;
  }
}

/** The shop whose menu is on show. */
export const shopOfMenu = ({ deliveryTakeaway: held }: RootState): ShownShop => ({
  ...held,
  flowType: held.menuService ?? held.flowType,
  address: held.menuAddress,
});

/** Who looks for a restaurant that delivers, and what they have found last. */
const search = (state: RootState) => {
  const { flowType, restaurantId, address } = state.deliveryTakeaway;
  return [whoOrders(state), getThemeName(state), flowType, restaurantId, address?.geometry];
};

export interface MenuRequest {
  storeId: string;
  channel: FlowType;
}

/** Reads the restaurant that an order was begun at, and what it sells in that service. */
export const getRestaurantThunk = createAppThunk(
  'delivery-takeaway/getRestaurant',
  async ({ storeId, channel }: MenuRequest, { extra }) => {
    const [restaurantGU, menu] = await Promise.all([
      extra.restaurants.getRestaurantById(storeId),
      extra.storeMenus.getMenuByStoreId(storeId, channel),
    ]);
    return { restaurantGU, menu };
  },
);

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
}

/** Finds the restaurant that delivers to a place. */
export const getStoreThunk = latestOnly(
  whileSame(
    search,
    createAppThunk(
      'delivery-takeaway/getStore',
      async (place: Destination, { extra, signal, rejectWithValue }) => {
        const servicios = [config('DELIVERY_SERVICE')];
        const asked = { ...place, ...anyRestaurant, servicios, deliveryarea: true };
        const [restaurant] = (await extra.restaurants.getRestaurants(asked, signal)).data;
        if (!restaurant?.centroCostosSap) return rejectWithValue(noRestaurant);

        const { open, nextHourOpen } = checkAvailabilityRestaurant(
          restaurant.horarioSf,
          DayType.delivery,
        );
        const closed: NoDelivery = { code: '204', message: 'Restaurant closed', nextHourOpen };
        return open ? restaurant : rejectWithValue(closed);
      },
    ),
  ),
);
const anyRestaurant = { distance: ['2500'], keyword: '', units: 'km', size: 0 };

type OpenStore = PayloadAction<
  Pick<Shop, 'flowType' | 'address' | 'menu'> & Required<Pick<Shop, 'restaurantGU'>>
>;

const keepMenu = (state: DeliveryTakeawayState, menu?: StoreMenu) => {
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
    /**
     * A restaurant and what it sells change in one step, so that no page tells of another one's dishes.
     * A menu that didn't come can be asked for there.
     */
    openStore: (state, { payload: { flowType, restaurantGU, address, menu } }: OpenStore) => {
      state.flowType = flowType;
      state.restaurantGU = restaurantGU;
      state.restaurantId = restaurantGU.centroCostosSap;
      state.menuService = flowType;
      state.menuAddress = address;
      state.error = !menu;
      keepMenu(state, menu);
    },
    setAddress: (state, { payload }: PayloadAction<DeliveryAddress | undefined>) => {
      state.address = payload;
    },
    setHomeAddress: (state, { payload }: PayloadAction<DeliveryAddress | undefined>) => {
      state.homeAddress = payload;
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
    follow(on, getMenuByStoreIdThunk, {
      loading: 'isLoading',
      started: (state, { storeId, channel }) => {
        state.restaurantId = storeId;
        state.menuService = channel;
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
  setAddress,
  setFlowType,
  setHomeAddress,
  setPaymentAttemps,
  setPossibleAddress,
  setSelectedCategory,
} = deliveryTakeawaySlice.actions;

const { DORRELS_DM } = BrandTypeIdEnum;

/** The business line that back ends know a brand's chosen restaurant by. */
export const extractDM = (restaurant: RestaurantRecord | undefined, code: string): string =>
  restaurant?.lineaDeNegocio?.toUpperCase() === DORRELS_DM ? DORRELS_DM : code;
