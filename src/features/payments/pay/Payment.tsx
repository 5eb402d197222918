import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { Colors } from '@/theme';

import { closeCharge, forgetCharge } from '../charges';
import { PaymentModal } from '../screens/PaymentModal';
import { ModalMessage } from '../table/ModalMessage';
import { useShowPayment } from '../table/useOpenBill';
import { useTickets } from '../tickets';
import { retryPayThunk } from '../ticketsOperations';
import type { PosTicket } from '../ticketsRecords';
import { usePayment } from '../usePayment';

type Step =
  | { is: 'confirming' }
  | { is: 'paid'; ticket: PosTicket }
  | { is: 'refused'; errorId?: string | number }
  /** The card has been charged, as far as anybody knows, but the bill doesn't show it. */
  | { is: 'unconfirmed' };

const ignore = () => undefined;

/** Waits until a charge shows on the bill. */
export function Payment() {
  const { order } = useRoute<'PAYMENT'>().params;
  const navigation = useNavigation();
  const payment = usePayment();
  const { retryPay, ticketSync, syncTicketWithOrderId, clearError } = useTickets();
  const [step, setStep] = useState<Step>({ is: 'confirming' });

  // Whoever left now would not learn whether they have paid.
  usePreventRemove(step.is === 'confirming', ignore);

  const forgetCard = () => {
    payment.clearServiceMessage();
    payment.clearTokenCurrentCard();
    payment.clearTokenizedCurrentCard();
    payment.clearPaymentMethodSelected();
  };

  const waitForBill = async (): Promise<Step> => {
    const outcome = await retryPay(order);
    return retryPayThunk.fulfilled.match(outcome)
      ? { is: 'paid', ticket: outcome.payload }
      : { is: 'unconfirmed' };
  };

  const confirm = useEffectEvent(async (): Promise<Step> => {
    const details = await payment.getPaymentTokenMethod(order);
    // Without an answer the bill itself tells.
    if (details?.Response !== 'KO') {
      void payment.getOrderInfo(order);
      return waitForBill();
    }
    if (ticketSync) {
      const { LineaDeNegocio: brand, CECO: ceco, IdFactura, IdTienda, Descripcion } = ticketSync;
      const place = { brand, ceco, ticket: IdFactura, unit: IdTienda };
      await syncTicketWithOrderId({ ...place, descripcion: Descripcion });
    }
    return { is: 'refused', errorId: details.ErrorID };
  });
  useEffect(() => void confirm().then(setStep), []);

  const showPayment = useShowPayment();
  useEffect(() => {
    if (step.is === 'paid') showPayment({ ...step, order });
  }, [step, order, showPayment]);

  const checkAgain = () => {
    setStep({ is: 'confirming' });
    void waitForBill().then(setStep);
  };
  const leave = async () => {
    await (step.is === 'refused' ? forgetCharge : closeCharge)(order);
    forgetCard();
    clearError();
    navigation.popTo(SCREEN_NAMES.PAYMENT_METHOD);
  };

  return (
    <View style={styles.screen}>
      <Loader
        visible={step.is === 'confirming' || step.is === 'paid'}
        size="medium"
        label="Procesando tu pago"
      />
      <PaymentModal
        visible={step.is === 'refused'}
        icon={{ name: 'cloud-slash', fill: Colors.general.neutral[400] }}
        heading="Ha ocurrido un error"
        description={`En este momento no podemos proceder con tu pago. Vuelve a intentarlo más tarde o contacta a tu camarero/a.${
          step.is === 'refused' && step.errorId ? ` \nCódigo de error: ${step.errorId}` : ''
        }`}
        onButtonPress={() => void leave()}
      />
      <ModalMessage
        isOpen={step.is === 'unconfirmed'}
        modalMessage={{
          icon: 'info',
          title: 'Aún no podemos confirmar tu pago',
          msg: 'Puede que ya se haya cobrado en tu tarjeta, aunque todavía no aparece en el ticket. Antes de volver a pagar, compruébalo de nuevo o consulta a tu camarero/a.',
          handleBack: () => void leave(),
          extra: { title: 'Comprobar de nuevo', onPress: checkAgain },
          duduv: true,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Colors.general.neutral.white },
});
