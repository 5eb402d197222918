import { createAction } from '@reduxjs/toolkit';

import { type AppThunk, currentMember } from '@/core/store';

import type { EcommerceOrder } from './documents';

export interface PaidOrder {
  order: EcommerceOrder;
  /** The member who paid; none for a guest. */
  payer?: ReturnType<typeof currentMember>;
}

export const orderPaid = createAction<PaidOrder>('orders/orderPaid');

/** Keeps an order that turns out to be paid, for its summary. */
export const keepPaidOrder =
  (order: EcommerceOrder): AppThunk =>
  (dispatch, getState) =>
    void dispatch(orderPaid({ order, payer: currentMember(getState()) }));
