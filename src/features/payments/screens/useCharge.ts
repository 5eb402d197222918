import { useCallback } from 'react';

import { delay } from '@/core/dates';
import { eurosToCents } from '@/core/money';

import { isGatewayPage } from '../gatewayPages';
import type { CardPayment } from '../routes';
import { useDevice } from '../useDevice';
import { usePayment } from '../usePayment';

export type Outcome =
  | { is: 'approved' }
  /** The card's holder has to confirm it on this page. */
  | { is: 'challenge'; address: string }
  | { is: 'refused'; errorCode?: string | number }
  /** Nothing was charged. */
  | { is: 'failed' }
  /** Nobody could tell whether it was charged. */
  | { is: 'unknown' };

const READS = 3;
const READ_EVERY_MS = 1000;

/** Charges a card, and finds out what became of a charge whose answer got lost. */
export function useCharge({ order, amount, idUser, tokenUser }: CardPayment) {
  const { setPayment, getPaymentTokenMethod } = usePayment();
  const { getDeviceIPAddress } = useDevice();

  /** Under one payment order a card may have been entered first, which charges nothing. */
  const wasCharged = useCallback(async (): Promise<boolean | undefined> => {
    const details = await getPaymentTokenMethod(order);
    return (
      details && details.Response === 'OK' && eurosToCents(Number(details.AmountEur)) === amount
    );
  }, [getPaymentTokenMethod, order, amount]);

  const charge = useCallback(async (): Promise<Outcome> => {
    const originalIp = await getDeviceIPAddress();
    if (!originalIp) return { is: 'failed' };
    const answer = await setPayment({
      productDescription: 'SOME PRODUCT DESCRIPTION',
      order,
      amount: String(amount),
      idUser,
      tokenUser,
      originalIp,
    });
    if (answer?.errorCode) {
      // The gateway refuses an order that an earlier try has paid after all.
      return (await wasCharged())
        ? { is: 'approved' }
        : { is: 'refused', errorCode: answer.errorCode };
    }
    if (answer?.challengeUrl)
      return isGatewayPage(answer.challengeUrl)
        ? { is: 'challenge', address: answer.challengeUrl }
        : { is: 'failed' };
    if (answer?.authCode) return { is: 'approved' };

    // It may have reached the gateway all the same.
    let isPaid: boolean | undefined = false;
    for (let read = 0; read < READS && isPaid === false; read++) {
      await delay(READ_EVERY_MS);
      isPaid = await wasCharged();
    }
    if (isPaid) return { is: 'approved' };
    return { is: isPaid === false ? 'failed' : 'unknown' };
  }, [getDeviceIPAddress, setPayment, wasCharged, order, amount, idUser, tokenUser]);

  return { charge, wasCharged };
}
