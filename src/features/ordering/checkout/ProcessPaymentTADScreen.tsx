/*
 * Waits for the outcome of a payment and holds people on the screen until there is one.
 * `useCheckPayment` reports the outcome, which is stored in `end`; an effect then leads on to the
 * summary for a paid order, or back to the previous screen with whatever that outcome calls for. A
 * comment is added to a paid order before the summary opens.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { scheduledTimeServicesSelector } from '@/core/analytics';
import { delay } from '@/core/dates';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { settleCharge } from '@/features/payments';
import { showAlert } from '@/platform/alert';
import { Colors } from '@/theme';

import { useBasketActions } from '../basket/useShoppingCart';
import { isPaidOrder, keepPaidOrder } from '../commerce';
import { type PaymentEnd, useCheckPayment } from './useCheckPayment';
import { useDeliveryRecords } from './useDeliveryRecords';
import { useEcommerceBasket } from './useEcommerceBasket';

/** How long the summary waits for the order's note. */
const NOTE_MS = 5000;

/**
 * Serves both the blocked removal and a failed note, neither of which needs an answer.
 */
const ignore = () => undefined;

const unknown = {
  title: 'No sabemos si has pagado',
  message:
    'Todavía no podemos confirmar tu pago. Te lo diremos en la pantalla de inicio en cuanto lo sepamos.',
  buttons: [{ text: 'Entendido' }],
};

/** Finds out whether an order has been paid. */
export function ProcessPaymentTADScreen() {
  const { order, paymentId, comment, email = '' } = useRoute<'PROCESS_PAYMENT_TAD_SCREEN'>().params;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { onOpenModalShoppingCart, refreshBasket } = useBasketActions();
  const { addComment } = useEcommerceBasket();
  const record = useDeliveryRecords(useAppSelector(scheduledTimeServicesSelector));
  // Undefined for as long as the check runs.
  const [end, setEnd] = useState<PaymentEnd>();

  // Whoever left now would not learn whether they have paid.
  usePreventRemove(!end, ignore);

  useCheckPayment(
    paymentId,
    async found => {
      if (found === 'paid' && comment) {
        // The order is paid with or without it.
        const note = addComment(order.order_no, comment, email).catch(ignore);
        // Waits for the note or five seconds, whichever is first. A note that takes eight seconds
        // goes on in the background while the summary opens after five. Its failure is caught
        // above, so it can't keep `end` from being set.
        await Promise.race([note, delay(NOTE_MS)]);
      }
      // Leaves the navigating to the effect below: the removal guard is lifted by the render that
      // follows, and going back from here would still be blocked.
      setEnd(found);
    },
    isPaidOrder(order),
  );

  // Handles the outcomes other than paid. It goes back first, so that the alert or modal appears
  // over the previous screen.
  const goBack = useEffectEvent(() => {
    navigation.goBack();
    if (end === 'open') showAlert(unknown);
    // Another window may have told of it.
    if (end === 'over') void refreshBasket();
    // The charge is settled and the error modal opened for a refused payment alone; after an open
    // one the outcome may still change.
    if (end !== 'refused') return;
    void settleCharge(paymentId);
    onOpenModalShoppingCart('ERROR_PAYMENT');
  });
  const goOn = useEffectEvent(() => {
    const screen = 'confirmacion de compra';
    record(['process_finished', 'step5'], screen, { processStepDescription: screen });
    // `value` is the product subtotal, with shipping reported beside it and not included.
    record(['purchase'], screen, {
      transactionId: paymentId,
      currency: 'EUR',
      coupon: undefined,
      tax: undefined,
      shipping: order.shipping_total,
      value: order.product_sub_total,
    });
    dispatch(keepPaidOrder(order));
    // Replaces the whole history: the summary is on top with home beneath it, so going back from
    // there doesn't lead to the checkout of a paid order.
    navigation.reset({
      index: 1,
      routes: [
        { name: SCREEN_NAMES.HOME },
        {
          name: SCREEN_NAMES.FINAL_SUMMARY,
          params: { id: order.order_no, flow: order.flow, paymentId },
        },
      ],
    });
  });
  // Depends on `end` alone, so one outcome navigates once. The first run, with `end` undefined,
  // does neither.
  useEffect(() => {
    if (end === 'paid') goOn();
    else if (end) goBack();
  }, [end]);

  return (
    <View style={styles.screen}>
      <Loader visible size="medium" label="Procesando tu pago" />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
});
