import { createSlice } from '@reduxjs/toolkit';
import { useEffect, useMemo } from 'react';

import type { AppError } from '@/core/errors';
import { follow, loadOf } from '@/core/loading';
import {
  addToState,
  type AppThunk,
  createAppThunk,
  currentMember,
  latestOnly,
  ofMember,
  unlessOver,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';

import {
  callerOf,
  commerceCustomer,
  type EcommerceOrderSearch,
  orderPaid,
  type PaidOrder,
} from '../commerce';

export interface OrdersState {
  /** Those that the member placed, the newest first. An earlier list stays while a newer one loads. */
  orders: EcommerceOrderSearch;
  /** Those paid on this phone since it started: nobody lists a guest's. */
  paid: PaidOrder[];
  /** The list has arrived once. */
  called: boolean;
  loading: boolean;
  error: AppError | null;
}

declare module '@/core/store' {
  interface RootState {
    orders: OrdersState;
  }
}

interface OrdersRequest {
  /** That of the member by default. */
  customerId?: string;
  allBrands?: boolean;
  /** Code of the brand whose shop is asked. */
  brand?: string;
}

export const getCustomerOrdersThunk = latestOnly(
  createAppThunk(
    'orders/getCustomerOrders',
    async ({ customerId, allBrands, brand }: OrdersRequest, { extra, dispatch, getState }) => {
      const id = customerId ?? (await dispatch(commerceCustomer()))?.customerId;
      if (!id) throw { message: 'A guest has no orders' };
      return extra.baskets.getCustomerOrders(callerOf(getState(), brand), id, allBrands);
    },
  ),
);

/** Reads a member's orders of all brands; a guest has none. */
export const getDataCustomer = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().user.isLoggedIn) await dispatch(getCustomerOrdersThunk({ allBrands: true }));
};

const ordersSlice = createSlice({
  name: 'orders',
  initialState: {
    orders: { _v: 'string', _type: 'string', count: 0, data: [], start: 0, total: 0 },
    paid: [],
    called: false,
    loading: false,
    error: null,
  } as OrdersState,
  reducers: {},
  extraReducers: on => {
    on.addCase(orderPaid, (state, { payload }) => void state.paid.push(payload));
    follow(on, getCustomerOrdersThunk, {
      loading: 'loading',
      error: 'error',
      done: (state, orders) => void Object.assign(state, { orders, called: true }),
    });
  },
});
addToState({ orders: ofMember(ordersSlice.reducer) });

/** The member's take-away and delivery orders. */
export function useOrders() {
  const dispatch = useAppDispatch();
  const { orders, called, loading, error } = useAppSelector(state => state.orders);
  const actions = useMemo(
    () => ({
      getCustomerOrders: (request: OrdersRequest) => dispatch(getCustomerOrdersThunk(request)),
      getDataCustomer: () => unlessOver(dispatch(getDataCustomer())),
    }),
    [dispatch],
  );
  return { ...actions, orders, called, loading, error };
}

/** One of the orders of whoever is there: the member's, or one paid on this phone. */
export function useOwnOrder(id: string) {
  const { orders, called, loading, error, getDataCustomer } = useOrders();
  const payer = useAppSelector(currentMember);
  const paid = useAppSelector(state => state.orders.paid).find(
    made => made.order.order_no === id && made.payer === payer,
  );
  const isMember = useAppSelector(({ user }) => !!user.isLoggedIn);
  const order = orders.data.find(({ order_no }) => order_no === id) ?? paid?.order;
  const isRead = !!order || called || !isMember;
  useEffect(() => {
    if (!isRead) void getDataCustomer();
  }, [isRead, getDataCustomer]);
  return {
    load: loadOf(loading, order, error),
    /** There is no such order, or it is somebody else's. */
    isMissing: isRead && !loading && !order,
    reload: () => void getDataCustomer(),
  };
}
