/*
 * Finds out what became of the order in the route and moves to the step that fits. It first looks
 * up the kept charge, then asks how the payment went, and unless that was a refusal, looks for the
 * payment on the bill. A paid bill is handed to showPayment, a refusal leads back to choosing a
 * method, and an unclear outcome can be checked again or left. Going back is blocked only while
 * the check runs.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { clock } from '@/core/clock';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { useAppDispatch, useAppStore } from '@/core/store';
import { Colors } from '@/theme';

import { retryPayThunk } from '../bills/operations';
import type { PosTicket } from '../bills/records';
import { loadBillRestaurant } from '../bills/usePayAndGo';
import { useTickets } from '../bills/useTickets';
import { PaymentModal } from '../cards/gateway/PaymentModal';
import { usePayment } from '../cards/usePayment';
import { findCharge, markTold, outcomeOf, payerOf, settleCharge } from '../cards/charges';
import { ModalMessage } from '../table/ModalMessage';
import { useShowPayment } from '../table/openBill';

/**
 * The screen's whole state: what is drawn and where people go next follow from it. Setting
 * 'confirming' again is what starts another check.
 */
type Step =
  | { is: 'confirming' }
  | { is: 'paid'; ticket: PosTicket }
  | { is: 'refused'; errorId?: string | number }
  /** The bill doesn't show it. `isCharged`: the back office knows that the card was charged. */
  | { is: 'unconfirmed'; isCharged: boolean }
  /** Nobody waits for this payment any more. */
  | { is: 'over' };

const ignore = () => undefined;

/** Waits until a charge shows on the bill. */
export function Payment() {
  const { order } = useRoute<'PAYMENT'>().params;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const payment = usePayment();
  const { retryPay, clearError } = useTickets();
  const [step, setStep] = useState<Step>({ is: 'confirming' });

  // Whoever left now would not learn whether they have paid.
  usePreventRemove(step.is === 'confirming', ignore);

  // An effect event, so it reads the current store and payment functions without making the effect
  // below run again when they change.
  const confirm = useEffectEvent(async (): Promise<Step> => {
    const charge = await findCharge(order, payerOf(store.getState()));
    // With no charge kept for this payer, or none that has a bill, there is nothing to look for,
    // and the screen goes back.
    if (!charge?.bill) return { is: 'over' };
    const { bill } = charge;
    // Not awaited: the restaurant is loaded beside the check and only when another one, or none,
    // is in the store.
    if (bill.ceco && store.getState().payAndGo.restaurant?.ceco !== bill.ceco)
      void dispatch(loadBillRestaurant(bill.ceco));

    // Without an answer the bill itself tells.
    const details = await payment.getPaymentTokenMethod(order);
    const outcome = details && outcomeOf(charge, details, clock.now());
    // Only a clear refusal ends here. No answer, or any other outcome, still goes on to the bill.
    if (outcome === 'refused') return { is: 'refused', errorId: details?.ErrorID };
    void payment.getOrderInfo(order);
    // The result is the thunk's action, so match tells success from failure. If the bill doesn't
    // show the payment but the outcome was 'paid', isCharged is true and people are told not to
    // pay again.
    const found = await retryPay({ order, bill });
    return retryPayThunk.fulfilled.match(found)
      ? { is: 'paid', ticket: found.payload }
      : { is: 'unconfirmed', isCharged: outcome === 'paid' };
  });
  const isConfirming = step.is === 'confirming';
  useEffect(() => {
    // Whatever went wrong, the card may have been charged.
    const unclear = (): Step => ({ is: 'unconfirmed', isCharged: false });
    // The catch stands before setStep, so a check that throws also ends in a step. Otherwise the
    // loader would stay and going back would remain blocked.
    if (isConfirming) void confirm().catch(unclear).then(setStep);
  }, [isConfirming]);

  const showPayment = useShowPayment();
  // Runs after the render in which the step changed, when the block on leaving is already off, so
  // goBack can work.
  useEffect(() => {
    if (step.is === 'paid') showPayment({ ...step, order });
    if (step.is === 'over') navigation.goBack();
  }, [step, order, showPayment, navigation]);

  // Clears the card, its tokens and the messages of this attempt, so that the next payment doesn't
  // start with them.
  const forgetCard = () => {
    payment.clearServiceMessage();
    payment.clearTokenCurrentCard();
    payment.clearTokenizedCurrentCard();
    payment.clearPaymentMethodSelected();
    clearError();
  };
  // Settling is awaited, so the refused order is dealt with before people can choose a method
  // again.
  const chooseAgain = async () => {
    await settleCharge(order);
    forgetCard();
    navigation.popTo(SCREEN_NAMES.PAYMENT_METHOD);
  };
  const isCharged = step.is === 'unconfirmed' && step.isCharged;
  /** There may be nothing left to pay: the start goes on asking. */
  const leave = async () => {
    // Marked as told only if the modal said that the card was charged. After an unclear outcome
    // the order is left unmarked.
    if (isCharged) await markTold(order);
    forgetCard();
    navigation.popToTop();
  };

  // The loader also stays for 'paid', until the next screen takes over; 'over' draws nothing.
  return (
    <View style={styles.screen}>
      <Loader
        visible={isConfirming || step.is === 'paid'}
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
        onButtonPress={() => void chooseAgain()}
      />
      <ModalMessage
        isOpen={step.is === 'unconfirmed'}
        modalMessage={{
          icon: 'info',
          ...(isCharged ? charged : unconfirmed),
          handleBack: () => void leave(),
          extra: { title: 'Comprobar de nuevo', onPress: () => setStep({ is: 'confirming' }) },
          duduv: true,
        }}
      />
    </View>
  );
}

const charged = {
  title: 'Ya has pagado',
  msg: 'Tu pago se ha cobrado en tu tarjeta, aunque todavía no aparece en el ticket. No vuelvas a pagar: compruébalo de nuevo o consulta a tu camarero/a.',
};
/**
 * Also shown when the check itself failed, so the text claims neither that the card was charged
 * nor that it wasn't.
 */
const unconfirmed = {
  title: 'Aún no podemos confirmar tu pago',
  msg: 'Puede que ya se haya cobrado en tu tarjeta, aunque todavía no aparece en el ticket. Antes de volver a pagar, compruébalo de nuevo o consulta a tu camarero/a.',
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Colors.general.neutral.white },
});
