import { useEffect, useEffectEvent } from 'react';

import { clock } from '@/core/clock';
import { delay } from '@/core/dates';
import { remoteValue } from '@/core/remoteConfig';
import { useAppStore } from '@/core/store';
import { findCharge, outcomeOf, payerOf, usePayment } from '@/features/payments';

/** The last answer may take a little longer. */
const LAST_ANSWER_MS = 5000;
/** Nobody is held longer, whatever is published. */
const LONGEST_MS = 120_000;

/** `open`: nobody could tell in time. `over`: nobody waits for this payment any more. */
export type PaymentEnd = 'paid' | 'refused' | 'open' | 'over';

/** Asks the back office until the payment is complete, or for as long as people can be made to wait. */
export function useCheckPayment(
  order: string,
  onResult: (end: PaymentEnd) => unknown,
  isKnownPaid = false,
) {
  const store = useAppStore();
  const { getPaymentTokenMethod } = usePayment();

  const check = useEffectEvent(async (isLeft: () => boolean) => {
    const { checkStatusScheduledMs, checkStatusTimes } = remoteValue('payment_config');
    let end: PaymentEnd = 'open';
    let isOver = false;
    const ask = async () => {
      const charge = await findCharge(order, payerOf(store.getState()));
      if (!charge) return void (end = 'over');
      if (isKnownPaid) return void (end = 'paid');
      for (let reads = 0; ; reads++) {
        // A read that fails tells nothing of the payment.
        const details = await getPaymentTokenMethod(order);
        if (isOver || isLeft()) return;
        if (details) end = outcomeOf(charge, details, clock.now());
        if (end === 'paid' || reads > checkStatusTimes) return;
        await delay(checkStatusScheduledMs);
      }
    };
    const longest = (checkStatusTimes + 1) * checkStatusScheduledMs + LAST_ANSWER_MS;
    try {
      await Promise.race([ask(), delay(Math.min(longest, LONGEST_MS))]);
    } catch (failure) {
      // Which tells nothing of the payment: it may have been made.
      console.error('[CHECK_PAYMENT]', failure);
      end = 'open';
    }
    isOver = true;
    if (!isLeft()) onResult(end);
  });
  useEffect(() => {
    let hasLeft = false;
    void check(() => hasLeft);
    return () => {
      hasLeft = true;
    };
  }, []);
}
