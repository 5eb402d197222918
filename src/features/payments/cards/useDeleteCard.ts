import { useProfile } from '@/features/account';
import { showAlert } from '@/platform/alert';

import type { PaymentMethod } from '../types';
import { usePayment } from '../usePayment';

/** Takes a card away: a saved one for good, one entered for this payment from it. */
export function useDeleteCard() {
  const payment = usePayment();
  const { partnerId } = useProfile().contact;

  return async (card: PaymentMethod) => {
    const { cardNumber, expirationDate, idUser, tokenUser, cardBrand, default_x } = card;
    payment.clearPaymentMethodSelected();
    if (payment.temporalPaymentMethod?.tokenUser === tokenUser) {
      payment.clearTemporalPaymentMethod();
      payment.clearTokenCurrentCard();
    }
    if (!payment.paymentMethods?.some(saved => saved.tokenUser === tokenUser)) return;

    const answer = await payment.editUserPaymentMethods({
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
    await payment.getUserPaymentMethods();
    if (answer?.message !== 'OK')
      showAlert({
        title: 'Ha ocurrido un error',
        message: 'No hemos podido eliminar la tarjeta. Por favor, vuelve a intentarlo más tarde.',
        buttons: [{ text: 'Entendido' }],
      });
  };
}
