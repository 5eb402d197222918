import type { AppThunk } from '@/core/store';
import { findCharge, payerOf } from '@/features/payments';

import { type EcommerceOrder, isPaidOrder } from '../commerce';

/**
 * Whether a try on this phone has made the order. The service gives it to everybody who asks for that of
 * its basket, and whoever else has made it is paying it, under another payment order. They have added
 * their card to the basket after the last one of this phone.
 */
export const isOwnOrder =
  (order: EcommerceOrder): AppThunk<Promise<boolean>> =>
  async (_dispatch, getState) => {
    const { orderMiddleware, orderEcommerce: known } = getState().shoppingCart.data;
    if (!orderMiddleware) return false;
    if (isPaidOrder(order))
      return !!(await findCharge(orderMiddleware.Pedido.IdPedido, payerOf(getState())));
    const cards = (document?: Pick<EcommerceOrder, 'payment_instruments'>) =>
      document?.payment_instruments?.length ?? 0;
    return cards(order) <= cards(known);
  };
