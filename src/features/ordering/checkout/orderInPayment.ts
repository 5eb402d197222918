import { clock } from '@/core/clock';
import { navigate, type RouteParams, SCREEN_NAMES, watchHere } from '@/core/navigation';
import { remoteValue } from '@/core/remoteConfig';
import { load, remove, save } from '@/core/storage';
import type { AppThunk } from '@/core/store';

import type { TokenizedPayment } from '../../payments';
import { isLapsed } from '../basket/context';

const KEY = 'orderInPayment';

type OrderInPayment = RouteParams['PROCESS_PAYMENT_TAD_SCREEN'];

/** Before its card is charged: the app may be gone when the answer comes. */
export const keepOrderInPayment = (order: OrderInPayment) => save(KEY, order);

export const forgetOrderInPayment = () => remove(KEY);

/** How the payment is waited for, unless it is published otherwise. */
const PATIENCE = {
  checkStatusScheduledMs: 3000,
  checkStatusTimes: 5,
  checkTransactionTypes: [3, 6] as (number | string)[],
};

export function paymentRules() {
  const config = remoteValue('payment_config') ?? {};
  const {
    checkStatusScheduledMs = PATIENCE.checkStatusScheduledMs,
    checkStatusTimes = PATIENCE.checkStatusTimes,
    checkTransactionTypes = PATIENCE.checkTransactionTypes,
  } = config;
  const types = checkTransactionTypes.map(String);
  return {
    checkStatusScheduledMs,
    checkStatusTimes,
    isPaid: (details?: TokenizedPayment) =>
      details?.Response === 'OK' && types.includes(String(details.TransactionType)),
  };
}

/**
 * Leads to the order whose card was being charged when the app closed, or when people gave it up, if
 * that went well: its basket is gone, so nothing else would tell them that their food is coming.
 */
export const resumeOrderInPayment =
  (): AppThunk<Promise<void>> =>
  async (_dispatch, _getState, { payments }) => {
    const kept = await load<OrderInPayment>(KEY);
    if (!kept) return;
    const isUndisturbed = watchHere();
    const details = await payments.getDetails(kept.paymentId).catch(() => undefined);
    // Without an answer, or with people elsewhere, the next visit to the home asks again.
    if (!details || !isUndisturbed()) return;
    if (paymentRules().isPaid(details)) navigate(SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN, kept);
    // The bank may still be at it.
    else if (isLapsed(kept.order.creation_date ?? '', true, clock.now()))
      await forgetOrderInPayment();
  };
