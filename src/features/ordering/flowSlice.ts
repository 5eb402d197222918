/*
 * Holds the way of ordering and the restaurant that goes with it in the store. The two change
 * separately: the flow type by a plain action, the restaurant when the loading thunk is done. The
 * hook at the end reads the restaurant to decide which brand code to use.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { BrandTypeIdEnum } from '@/core/brands';
import { follow } from '@/core/loading';
import { FlowType } from '@/core/ordering/flowType';
import { addToState, createAppThunk, type RootState, useAppSelector } from '@/core/store';

import type { RestaurantRecord } from '../restaurants';

export interface DeliveryTakeawayState {
  flowType: FlowType;
  /** The restaurant chosen for take-away or delivery. */
  restaurantGU?: RestaurantRecord;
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

export const deliveryTakeawaySlice = createSlice({
  name: 'delivery-takeaway',
  initialState: { flowType: FlowType.EMPTY } as DeliveryTakeawayState,
  reducers: {
    // Leaves the restaurant as it is, so a change of flow type alone does not unset it.
    setFlowType: (state, { payload }: PayloadAction<FlowType>) => {
      state.flowType = payload;
    },
  },
  extraReducers: on =>
    follow(on, getRestaurantThunk, {
      done: (state, restaurant) => {
        state.restaurantGU = restaurant;
      },
    }),
});
addToState({ deliveryTakeaway: deliveryTakeawaySlice.reducer });

export const { setFlowType } = deliveryTakeawaySlice.actions;

export const restaurantGUSelector = (state: RootState) => state.deliveryTakeaway.restaurantGU;

/** The business line that back ends know a brand's chosen restaurant by. */
export function useExtractLineaNegocio() {
  // Put in upper case before the comparison, so the spelling of the record's business line does
  // not matter. Without a restaurant this is undefined and codes pass through unchanged.
  const chosen = useAppSelector(restaurantGUSelector)?.lineaDeNegocio?.toUpperCase();
  return {
    // Once the chosen restaurant is of this one business line, it wins over whatever code is
    // passed; otherwise the code comes back as it was.
    extractDM: (code: string) =>
      chosen === BrandTypeIdEnum.DORRELS_DM ? BrandTypeIdEnum.DORRELS_DM : code,
  };
}
