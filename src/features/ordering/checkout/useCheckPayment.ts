import { useEffect, useEffectEvent } from 'react';

import { delay } from '@/core/dates';
import { remoteValue } from '@/core/remoteConfig';

import { usePayment } from '../../payments';

/** How the payment is waited for, unless it is published otherwise. */
const PATIENCE = {
  checkStatusScheduledMs: 3000,
  checkStatusTimes: 5,
  checkTransactionTypes: [3, 6],
};

/** Asks the back office until the payment is complete, or for so long that it won't be. */
export function useCheckPayment(order: string, onResult: (isPaid: boolean) => unknown) {
  const { getPaymentTokenMethod } = usePayment();

  const check = useEffectEvent(async (isOver: () => boolean) => {
    const config = remoteValue('payment_config') ?? {};
    const {
      checkStatusScheduledMs = PATIENCE.checkStatusScheduledMs,
      checkStatusTimes = PATIENCE.checkStatusTimes,
      checkTransactionTypes = PATIENCE.checkTransactionTypes,
    } = config;
    const types = checkTransactionTypes.map(String);

    for (let reads = 0; !isOver(); reads++) {
      // A read that fails tells nothing of the payment.
      const details = await getPaymentTokenMethod(order);
      if (isOver()) return;
      if (details?.Response === 'OK' && types.includes(String(details.TransactionType)))
        return onResult(true);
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
