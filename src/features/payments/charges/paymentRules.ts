import { remoteValue } from '@/core/remoteConfig';

/** How an order's payment is waited for, unless it is published otherwise. */
const PATIENCE = {
  checkStatusScheduledMs: 3000,
  checkStatusTimes: 5,
  checkTransactionTypes: [3, 6] as (number | string)[],
};

export const paymentRules = () => ({ ...PATIENCE, ...remoteValue('payment_config') });
