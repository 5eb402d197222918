import { useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';

import { addNoteThunk, getNotesThunk } from '../basket/operations';
import { type Confirmation, isOrderFixed, orderMade, placeOrder } from './placeOrder';

/** The basket on its way to being an order, and what was noted on that. */
export function useEcommerceBasket() {
  const dispatch = useAppDispatch();
  const actions = useMemo(
    () => ({
      placeOrder: (confirmed: Confirmation) => dispatch(placeOrder(confirmed)),
      addComment: (orderId: string, note: string, email: string) =>
        dispatch(addNoteThunk({ orderId, note, email })),
      /** `brand` is the code of the order's own. */
      getNotes: (orderId: string, brand?: string) => dispatch(getNotesThunk({ orderId, brand })),
    }),
    [dispatch],
  );
  const { data, notes } = useAppSelector(state => state.shoppingCart);
  return {
    ...actions,
    /** The basket's document, and that of the order once there is one. */
    orderEcommerce: data.orderEcommerce,
    hasOrder: !!useAppSelector(orderMade),
    isFixed: useAppSelector(isOrderFixed),
    notes,
  };
}
