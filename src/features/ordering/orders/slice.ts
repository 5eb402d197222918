import { createSlice } from '@reduxjs/toolkit';

import { addToState, ofMember, useAppSelector } from '@/core/store';

export enum OrderStatus {
  CANCELLED = 'cancelled',
}
export enum PaymentStatus {
  PAID = 'paid',
}
export enum ShippingStatus {
  SHIPPED = 'shipped',
}

/** Commerce site ids and the brand codes that they stand for, both ways. */
export const SiteId: Record<string, string | undefined> = {
  dorrelssandera: 'DS',
  DS: 'dorrelssandera',
  kiro: 'KR',
  KR: 'kiro',
  pellini: 'PL',
  PL: 'pellini',
  dizerev: 'QT',
  zeltquentas: 'QT',
  QT: 'zeltquentas',
};

export interface Order {
  site_id: string;
  status: string;
  payment_status: string;
  shipping_status: string;
}

export interface OrdersState {
  data?: Order[];
  loading: boolean;
}

declare module '@/core/store' {
  interface RootState {
    orders: OrdersState;
  }
}

export const ordersSlice = createSlice({
  name: 'orders',
  initialState: { loading: false } as OrdersState,
  reducers: {},
});
addToState({ orders: ofMember(ordersSlice.reducer) });

export function useOrders() {
  const orders = useAppSelector(state => state.orders);
  return { orders, loading: orders.loading };
}
