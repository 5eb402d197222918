import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { BasketModifierGroup } from '@/core/basket';
import { addToState, ofMember, type RootState } from '@/core/store';

/** The product that is being put together. Its options' prices are in cents. */
export interface PreOrder {
  product_id?: string;
  quantity?: number;
  c_ard_qualifiers?: BasketModifierGroup[];
  /** The basket's line that is being changed. */
  item_id?: string;
}

declare module '@/core/store' {
  interface RootState {
    preOrder: PreOrder;
  }
}

export const preOrderSlice = createSlice({
  name: 'order',
  initialState: {} as PreOrder,
  reducers: {
    setProduct: (_, { payload }: PayloadAction<PreOrder>) => payload,
    clearProduct: () => ({}),
  },
});
addToState({ preOrder: ofMember(preOrderSlice.reducer) });

export const { setProduct, clearProduct } = preOrderSlice.actions;
export const preOrderSelector = (state: RootState) => state.preOrder;
