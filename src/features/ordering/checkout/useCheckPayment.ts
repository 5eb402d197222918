import { useEffect, useEffectEvent } from 'react';

import { delay } from '@/core/dates';

import { usePayment } from '../../payments';
import { paymentRules } from './orderInPayment';

/** Asks the back office until the payment is complete, or for so long that it won't be. */
export function useCheckPayment(order: string, onResult: (isPaid: boolean) => unknown) {
  const { getPaymentTokenMethod } = usePayment();

  const check = useEffectEvent(async (isOver: () => boolean) => {
    const { checkStatusScheduledMs, checkStatusTimes, isPaid } = paymentRules();
    for (let reads = 0; !isOver(); reads++) {
      // A read that fails tells nothing of the payment.
      const details = await getPaymentTokenMethod(order);
      if (isOver()) return;
      if (isPaid(details)) return onResult(true);
      if (reads > checkStatusTimes) return onResult(false);
      await delay(checkStatusScheduledMs);
    }
  });
  useEffect(() => {
    let hasLeft = false;
    void check(() => hasLeft);
    return () => {
      hasLeft = true;
    };
  }, []);
}
