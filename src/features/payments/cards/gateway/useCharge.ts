import { useCallback } from 'react';

import { delay } from '@/core/dates';
import { isConnected } from '@/platform/network';

import { isCharged, settleCharge, takeCharge } from '../charges';
import type { CardPayment } from '../../routes';
import { useDevice } from '../useDevice';
import { usePayment } from '../usePayment';
import { isGatewayPage } from './pages';

export type Outcome =
  | { is: 'approved' }
  /** The card's holder has to confirm it on this page. */
  | { is: 'challenge'; address: string }
  | { is: 'refused'; errorCode?: string | number }
  /** Nothing was charged. */
  | { is: 'failed' }
  /** Nobody could tell whether it was charged. */
  | { is: 'unknown' }
  /** People haven't agreed to it, or it was sent before. */
  | { is: 'over' };

const READS = 3;
const READ_EVERY_MS = 1000;
const LONGEST_MS = 10_000;

/** Charges a card, and finds out what became of a charge whose answer got lost. */
export function useCharge({ order, amount, idUser, tokenUser }: CardPayment) {
  const { setPayment, getPaymentTokenMethod } = usePayment();
  const { getDeviceIPAddress } = useDevice();

  /** Nothing while the back office doesn't answer. */
  const wasCharged = useCallback(async (): Promise<boolean | undefined> => {
    const details = await getPaymentTokenMethod(order);
    return details && isCharged(details);
  }, [getPaymentTokenMethod, order]);

  const charge = useCallback(async (): Promise<Outcome> => {
    const agreed = await takeCharge(order);
    if (!agreed) return { is: 'over' };
    const originalIp = (await isConnected()) && (await getDeviceIPAddress());
    if (!originalIp) {
      if (!agreed.isRepeated) await settleCharge(order);
      return { is: 'failed' };
    }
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
      if (await wasCharged()) return { is: 'approved' };
      if (agreed.isRepeated) return { is: 'unknown' };
      await settleCharge(order);
      return { is: 'refused', errorCode: answer.errorCode };
    }
    if (answer?.challengeUrl)
      return isGatewayPage(answer.challengeUrl)
        ? { is: 'challenge', address: answer.challengeUrl }
        : { is: 'failed' };
    if (answer?.authCode) return { is: 'approved' };

    // It may have reached the gateway all the same, and still be under way.
    const find = async () => {
      for (let read = 0; read < READS; read++) {
        await delay(READ_EVERY_MS);
        if (await wasCharged()) return true;
      }
      return false;
    };
    const isPaid = await Promise.race([find(), delay(LONGEST_MS)]);
    return { is: isPaid ? 'approved' : 'unknown' };
  }, [getDeviceIPAddress, setPayment, wasCharged, order, amount, idUser, tokenUser]);

  /**
   * The gateway's own page has told that the card isn't charged. That says nothing of an earlier try: tells
   * whether one has paid.
   */
  const endRefused = useCallback(async () => {
    const details = await getPaymentTokenMethod(order);
    if (details?.Response === 'KO') await settleCharge(order, { unlessRepeated: true });
    return !!details && isCharged(details);
  }, [getPaymentTokenMethod, order]);

  return { charge, endRefused, wasCharged };
}
