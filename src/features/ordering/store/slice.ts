import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { BrandTypeIdEnum } from '@/core/brands';
import { follow } from '@/core/loading';
import { FlowType } from '@/core/ordering/flowType';
import {
  addServices,
  addToState,
  createAppThunk,
  latestOnly,
  type RootState,
  useAppSelector,
} from '@/core/store';

import type { RestaurantRecord } from '../../restaurants';
import { MenuTADService, type StoreMenu } from './service';

export interface DeliveryTakeawayState {
  flowType: FlowType;
  /** The restaurant chosen for take-away or delivery. */
  restaurantGU?: RestaurantRecord;
  /** Id of the restaurant whose menu was last asked for. */
  restaurantId?: string;
  menu?: StoreMenu;
  /** The menu is on its way. */
  isLoading: boolean;
}

declare module '@/core/store' {
  interface RootState {
    deliveryTakeaway: DeliveryTakeawayState;
  }
}

/** Loads the restaurant that a basket belongs to. */
export const getRestaurantThunk = createAppThunk(
  'delivery-takeaway/getRestaurant',
  (storeId: string, { extra }) => extra.restaurants.getRestaurantById(storeId),
);

export const getMenuByStoreIdThunk = latestOnly(
  createAppThunk(
    'delivery-takeaway/getMenuByStoreId',
    ({ storeId, channel }: { storeId: string; channel: FlowType }, { extra, signal }) =>
      extra.storeMenus.getMenuByStoreId(storeId, channel, signal),
  ),
);

export const deliveryTakeawaySlice = createSlice({
  name: 'delivery-takeaway',
  initialState: { flowType: FlowType.EMPTY, isLoading: false } as DeliveryTakeawayState,
  reducers: {
    setFlowType: (state, { payload }: PayloadAction<FlowType>) => {
      state.flowType = payload;
    },
    setRestaurantGU: (state, { payload }: PayloadAction<RestaurantRecord>) => {
      state.restaurantGU = payload;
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
      started: (state, { storeId }) => {
        state.restaurantId = storeId;
        state.menu = undefined;
      },
      done: (state, menu) => {
        state.menu = menu;
      },
    });
  },
});
addToState({ deliveryTakeaway: deliveryTakeawaySlice.reducer });
addServices({ storeMenus: () => new MenuTADService() });

export const { setFlowType, setRestaurantGU } = deliveryTakeawaySlice.actions;

export const restaurantGUSelector = (state: RootState) => state.deliveryTakeaway.restaurantGU;

/** The business line that back ends know a brand's chosen restaurant by. */
export function useExtractLineaNegocio() {
  const chosen = useAppSelector(restaurantGUSelector)?.lineaDeNegocio?.toUpperCase();
  return {
    extractDM: (code: string) =>
      chosen === BrandTypeIdEnum.DORRELS_DM ? BrandTypeIdEnum.DORRELS_DM : code,
  };
}
