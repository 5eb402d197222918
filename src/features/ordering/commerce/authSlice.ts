import { createSlice } from '@reduxjs/toolkit';

import { KEY_ECOMMERCE_DATA } from '@/core/http';
import { follow } from '@/core/loading';
import { remove } from '@/core/storage';
import {
  addServices,
  addToState,
  type AppThunk,
  createAppThunk,
  ofMember,
  type RootState,
  whileSame,
} from '@/core/store';

import { EcommerceAuthService } from './authService';
import { callerOf, whoOrders } from './caller';
import type { EcommerceCustomer } from './client';

export interface EcommerceAuthState {
  isLoading: boolean;
  /** None for a guest. */
  userData?: EcommerceCustomer;
}

declare module '@/core/store' {
  interface RootState {
    authEcommerce: EcommerceAuthState;
  }
  interface Services {
    commerceCustomers: EcommerceAuthService;
  }
}

/**
 * Finds the member's commerce customer, or makes them one. A guest is none. Several may ask at a time,
 * and each needs the answer.
 */
export const loginEcommerceUserThunk = whileSame(
  whoOrders,
  createAppThunk<EcommerceCustomer | undefined>(
    'ecommerceAuth/signInUser',
    async (_, { extra, getState }) => {
      const caller = callerOf(getState());
      if (!caller.isLoggedIn) return undefined;
      const known = await extra.commerceCustomers.signInCustomer(caller);
      if (known) return known;
      const { email } = getState().user.contact;
      const customer = await extra.commerceCustomers.createCustomer(caller, email);
      // The guest's, with which the customer was made.
      await remove(KEY_ECOMMERCE_DATA);
      return customer;
    },
  ),
);

const initialState: EcommerceAuthState = { isLoading: false };

const authEcommerceSlice = createSlice({
  name: 'authEcommerce',
  initialState,
  reducers: { cleanSesion: () => initialState },
  extraReducers: on =>
    follow(on, loginEcommerceUserThunk, {
      loading: 'isLoading',
      started: state => void (state.userData = undefined),
      done: (state, customer) => {
        state.userData = customer;
      },
    }),
});
addToState({ authEcommerce: ofMember(authEcommerceSlice.reducer) });
addServices({ commerceCustomers: () => new EcommerceAuthService() });

export const { cleanSesion } = authEcommerceSlice.actions;

export const userDataSelector = ({ authEcommerce }: RootState) => authEcommerce.userData;

/** The member's commerce customer, signed in if need be; none for a guest. */
export const commerceCustomer =
  (): AppThunk<Promise<EcommerceCustomer | undefined>> => async (dispatch, getState) =>
    getState().authEcommerce.userData ?? dispatch(loginEcommerceUserThunk()).unwrap();
