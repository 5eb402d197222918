import { useProfile } from '@/features/account';
import { showAlert } from '@/platform/alert';

import type { PaymentMethod } from './types';
import { usePayment } from './usePayment';

/** Takes a saved card away for good, and reads the others again. Tells whether it is gone. */
export function useCardRemoval() {
  const { editUserPaymentMethods, getUserPaymentMethods } = usePayment();
  const { partnerId } = useProfile().contact;

  return async (card: PaymentMethod) => {
    const { cardNumber, expirationDate, idUser, tokenUser, cardBrand, default_x } = card;
    const answer = await editUserPaymentMethods({
      memberNumber: Number(partnerId),
      cardNumber,
      expirationDate,
      idUser,
      tokenUser,
      cardBrand,
      default: default_x,
      default_x,
      type: 'Tarjeta',
      delete: true,
    });
    await getUserPaymentMethods();
    return answer?.message === 'OK';
  };
}

/** Takes a card away: a saved one for good, one entered for this payment from it. */
export function useDeleteCard() {
  const payment = usePayment('paymentMethods', 'temporalPaymentMethod');
  const remove = useCardRemoval();

  return async (card: PaymentMethod) => {
    const { tokenUser } = card;
    payment.clearPaymentMethodSelected();
    if (payment.temporalPaymentMethod?.tokenUser === tokenUser) {
      payment.clearTemporalPaymentMethod();
      payment.clearTokenCurrentCard();
    }
    if (!payment.paymentMethods?.some(saved => saved.tokenUser === tokenUser)) return;

    if (!(await remove(card)))
      showAlert({
        title: 'Ha ocurrido un error',
        message: 'No hemos podido eliminar la tarjeta. Por favor, vuelve a intentarlo más tarde.',
        buttons: [{ text: 'Entendido' }],
      });
  };
}
