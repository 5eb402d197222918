import { useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';

import { orderMade } from '../basket/changeBasket';
import { addNoteThunk } from './operations';
import { type Confirmation, isOrderFixed, placeOrder, readOrder } from './placeOrder';

/** The basket on its way to being an order. */
export function useEcommerceBasket() {
  const dispatch = useAppDispatch();
  const actions = useMemo(
    () => ({
      placeOrder: (confirmed: Confirmation) => dispatch(placeOrder(confirmed)),
      readOrder: () => dispatch(readOrder()),
      addComment: (orderId: string, note: string, email: string) =>
        dispatch(addNoteThunk({ orderId, note, email })),
    }),
    [dispatch],
  );
  const { orderEcommerce, comment } = useAppSelector(state => state.shoppingCart.data);
  const isFixed = useAppSelector(isOrderFixed);
  return {
    ...actions,
    /** The basket's document, and that of the order once there is one. */
    orderEcommerce,
    hasOrder: !!useAppSelector(orderMade),
    isFixed,
    /** That of an order stands, also when people come back to it. */
    fixedComment: isFixed ? comment : undefined,
  };
}
