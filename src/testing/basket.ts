import { shoppingCartSlice } from '@/features/ordering/basket/slice';

/** State with an open basket, or with none. */
export const openBasket = (basketId?: string, fields = {}) => ({
  shoppingCart: {
    data: { ...shoppingCartSlice.getInitialState().data, basketId, ...fields },
  },
});
