import { SCREEN_NAMES } from '@/core/navigation';
import type { AppThunk } from '@/core/store';
import type { Charge } from '@/features/payments';

import { callerOf, isPaidOrder } from '../commerce';
import { brandOfOrder } from '../orders/inProgress';
import { purchaseOf } from './orderDetail';

/**
 * Asks the commerce service about the order that a charge was made for. Gives the charge, with the order as
 * it is by now, if that is paid.
 */
export const findPaidOrder =
  (charge: Charge): AppThunk<Promise<Charge | undefined>> =>
  async (_dispatch, getState, { baskets }) => {
    const purchase = purchaseOf(charge);
    if (!purchase?.basketId) return undefined;
    const { order, basketId } = purchase;
    const caller = callerOf(getState(), brandOfOrder(order));
    const found = await baskets.orderOf(caller, basketId).catch(() => undefined);
    if (!found || !isPaidOrder(found)) return undefined;
    const params = { ...purchase, order: { ...order, ...found } };
    return { ...charge, next: { name: SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN, params } };
  };
