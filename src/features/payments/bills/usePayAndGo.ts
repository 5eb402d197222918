import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';

import { addToState, ofMember, type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { getRestaurantByIdThunk } from '@/features/restaurants';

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
    on.addCase(getRestaurantByIdThunk.fulfilled, (state, { payload, meta }) => {
      state.restaurant = {
        ceco: meta.arg.id,
        name: payload.nombre,
        address: payload.direccionUbicacion,
        location: payload.localidad,
        postalCode: payload.codigoPostal,
      };
    }),
});
addToState({ payAndGo: ofMember(payAndGoSlice.reducer) });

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
