/*
 * Turns the outcome of a card form into a card to pay with, or into a text that explains why there
 * is none. The order leads to the card's token pair, and the pair leads to its masked number and
 * expiry date. The card's owner is the member's number, or for a guest the one derived from the
 * device.
 */
import { UNREACHABLE_TEXT } from '@/Components/Organisms/GeneralErrorTemplate';
import { useProfile, useUserSession } from '@/features/account';

import type { PaymentMethod } from '../types';
import { useDevice } from '../useDevice';
import { usePayment } from '../usePayment';

const NOT_NOW =
  'En este momento no podemos proceder con tu pago. Vuelve a intentarlo más tarde o contacta a tu camarero/a.';
const refused = (errorId?: string | number) =>
  `En este momento no podemos agregar la tarjeta. Vuelve a intentarlo más tarde o contacta a tu camarero/a. ${
    errorId ? `\nCódigo de error: ${errorId}` : ''
  }`;

type Entered = { card: PaymentMethod } | { problem: string };

/** Reads the card that was entered under a payment order, or tells people why there is none. */
export function useEnteredCard(order: string) {
  const { getPaymentTokenMethod, getOrderInfo, getCardOrderInfo } = usePayment();
  const { isLoggedIn } = useUserSession();
  const { partnerId } = useProfile().contact;
  const { getZorvoId } = useDevice();

  return async (result: 'ok' | 'ko'): Promise<Entered> => {
    const token = await getPaymentTokenMethod(order);
    // Without any answer an "ok" gets the general text, while a "ko" goes on to the refusal below,
    // which then carries no error code.
    if (!token && result === 'ok') return { problem: NOT_NOW };
    const { Response, IdUser: idUser, TokenUser: tokenUser, ErrorID } = token ?? {};
    if (result === 'ko' || Response !== 'OK' || !idUser || !tokenUser)
      return { problem: refused(ErrorID) };

    // Not awaited, since nothing here uses the answer: it only fills `orderInfo` in the state.
    void getOrderInfo(order);
    const info = await getCardOrderInfo({ idUser, tokenUser });
    const owner = isLoggedIn ? partnerId : await getZorvoId().catch(() => undefined);
    if (!info?.pan || !owner) return { problem: UNREACHABLE_TEXT };
    return {
      card: {
        id: 'temp',
        idUser,
        tokenUser,
        cardNumber: info.pan.replaceAll('-', ''),
        expirationDate: info.expiryDate,
        cardBrand: info.cardBrand,
        memberNumber: Number(owner),
      },
    };
  };
}
