/*
 * Keeps the name and address of the bill's restaurant under `payAndGo`. `loadBillRestaurant`
 * fetches them by `ceco`, the slice renames the answer's fields, and `usePayAndGo` gives them to
 * screens with a way to clear them. Only a fulfilled load is handled, so the previous restaurant
 * stays while a new one loads and after a load that failed.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';

import {
  addToState,
  createAppThunk,
  latestOnly,
  ofMember,
  type RootState,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
// Brings the service that reads restaurants.
import '@/features/restaurants';

/** The restaurant of the open ticket. */
export interface PayAndGoRestaurant {
  ceco: string;
  name?: string;
  address?: string;
  location?: string;
  postalCode?: string;
}

declare module '@/core/store' {
  interface RootState {
    payAndGo: { restaurant?: PayAndGoRestaurant };
  }
}

/** Whatever restaurant other screens show, the bill has its own. */
export const loadBillRestaurant = latestOnly(
  createAppThunk('payAndGo/loadRestaurant', (ceco: string, { extra, signal }) =>
    extra.restaurants.getRestaurantById(ceco, signal),
  ),
);

export const payAndGoSlice = createSlice({
  name: 'payAndGo',
  initialState: {} as RootState['payAndGo'],
  reducers: {
    setRestaurant: (state, { payload }: PayloadAction<PayAndGoRestaurant>) => {
      state.restaurant = payload;
    },
    cleanRestaurant: state => {
      state.restaurant = undefined;
    },
  },
  extraReducers: on =>
    on.addCase(loadBillRestaurant.fulfilled, (state, { payload, meta }) => {
      // `ceco` is the one that was asked for, not one read from the answer. The object is replaced
      // whole, so a field that the answer lacks doesn't keep the previous restaurant's value.
      state.restaurant = {
        ceco: meta.arg,
        name: payload.nombre,
        address: payload.direccionUbicacion,
        location: payload.localidad,
        postalCode: payload.codigoPostal,
      };
    }),
});
addToState({ payAndGo: ofMember(payAndGoSlice.reducer) });

/**
 * Loads nothing itself: `checkTicket` in `useTickets` starts the load.
 */
export function usePayAndGo() {
  const dispatch = useAppDispatch();
  return {
    restaurant: useAppSelector(state => state.payAndGo.restaurant),
    cleanStoreData: useCallback(
      () => void dispatch(payAndGoSlice.actions.cleanRestaurant()),
      [dispatch],
    ),
  };
}
