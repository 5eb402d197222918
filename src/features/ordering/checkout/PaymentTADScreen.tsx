/*
 * Runs the checkout of an order, from contact, time and card to the start of the payment.
 * `Checkout` gathers the basket, the order made from it, the form and the chosen slot, and derives
 * from them whether paying is possible. A press on the pay button checks the time and opens a
 * confirmation sheet; confirming checks again and hands everything to the pay run. An order that
 * is already fixed locks the destination, time and comment, and leaves cancelling as the way to
 * change them. The hooks at the end fetch the card terminal, clear what an earlier order left and
 * send the analytics.
 */
import { useFocusEffect, usePreventRemove } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { TextInput } from '@/Components/Molecules/TextInput';
import type { BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Header } from '@/Components/Organisms/Header';
import { scheduledTimeServicesThunk, useRegisterEvent } from '@/core/analytics';
import { inMadrid } from '@/core/dates';
import { useForm } from '@/core/forms';
import { formatEuros } from '@/core/money';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { monthToSpanishName } from '@/core/text';
import { useProfile, useUserSession } from '@/features/account';
import { usePayment } from '@/features/payments';
import { ConfirmPaymentBottomSheet, PaymentMethods } from '@/features/payments/components';
import { showAlert } from '@/platform/alert';
import { useBackKey } from '@/platform/backKey';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

import { businessLine } from '../basket/lines';
import { OfBasket } from '../basket/OfBasket';
import { useShoppingCart } from '../basket/useShoppingCart';
import { useTAD, useTakeaway } from '../store/accessors';
import { ORDER_IS_FIXED } from '../store/modals';
import { useCms } from '../store/useCms';
import { CheckoutContactForm } from './CheckoutContactForm';
import { contactOf, contactRules } from './contact';
import { Destination } from './Destination';
import { GuestTerms } from './GuestTerms';
import { OrderSums } from './OrderSums';
import { longestWait } from './slots';
import { TimeSlotStepper } from './TimeSlotStepper';
import { useDeliveryRecords } from './useDeliveryRecords';
import { useEcommerceBasket } from './useEcommerceBasket';
import { useLeaveCheckout } from './useLeaveCheckout';
import { useOrderTime } from './useOrderTime';
import { usePayRun } from './usePayRun';

/**
 * Takes the day in Madrid, whatever the device's time zone. The day keeps its leading zero, so the
 * fifth starts with "05 de".
 */
const today = () => {
  const now = inMadrid();
  return `${now.format('DD')} de ${monthToSpanishName(now.format('MM'))}`;
};

/** The checkout of a take-away or delivery order. */
export const PaymentTADScreen = () => (
  <OfBasket>
    <Checkout />
  </OfBasket>
);

/**
 * Kept apart from the screen component so that its hooks run inside `OfBasket`.
 */
function Checkout() {
  const { isLoggedIn } = useUserSession();
  const { flatProfile } = useProfile();
  const isTakeaway = useTAD().flowType === FlowType.TAKE_AWAY;
  const { basketId, extraPrices, cartLoading } = useShoppingCart(
    'basketId',
    'extraPrices',
    'cartLoading',
  );
  const { orderEcommerce: order, isFixed, fixedComment, readOrder } = useEcommerceBasket();
  const { paymentMethodSelected: card } = usePayment('paymentMethodSelected');
  const { getCmsDataParam } = useCms();

  // `fixedComment` is read on the first render alone; a value that arrives later doesn't replace
  // what is in the field.
  const [comment, setComment] = useState(fixedComment ?? '');
  const [hasAgreed, setHasAgreed] = useState(false);
  // Taken once at mount, so a later change of the profile doesn't alter the starting values. A
  // guest starts from what `contactOf` makes of `undefined`.
  const [known] = useState(() => contactOf(isLoggedIn ? flatProfile : undefined));
  // Its validity on the first render also decides `isContactLost`. That answer is frozen in state:
  // if it followed the live form, the fields of a fixed order would turn read-only the moment the
  // typed contact became valid.
  const contact = useForm(known, contactRules(isLoggedIn));
  // An order may have been made elsewhere, or before a link led away: the charge still needs a contact.
  const [isContactLost] = useState(isFixed && !contact.isValid);
  const confirmSheet = useRef<BottomSheetHandle>(null);
  const slotSheet = useRef<BottomSheetHandle>(null);
  const saveCardSheet = useRef<BottomSheetHandle>(null);

  // The two flows have separate waiting times in the CMS. The value is shown to people as it
  // stands, while `longestWait` turns it into the number that the time check and the slots count
  // with.
  const waiting = getCmsDataParam(isTakeaway ? 'ta_waiting' : 'delivery_waiting_time');
  const prepTime = longestWait(waiting);
  const time = useOrderTime(prepTime);
  const { slot } = time;
  // Stays undefined while there is no order, and also when an order came without a total; the
  // second case shows the retry block further down.
  const total = order?.order_total;

  const leave = useLeaveCheckout();
  const findTerminal = useTerminal();
  const run = usePayRun({ findTerminal });
  // Covers starting a payment, leaving and a loading cart. It shows the fullscreen loader and
  // makes `goBack` do nothing.
  const isBusy = run.isRunning || leave.isLeaving || cartLoading;
  const goBack = () => {
    if (!isBusy) leave.goBackHandler();
  };
  useBackKey(goBack);
  // `goBack` covers the header and the back key; this also holds the screen against other ways of
  // removing it, such as a swipe, while a payment is being started. The blocked action is dropped
  // without a message.
  usePreventRemove(run.isRunning, ignore);
  useFreshStart();
  const { reportPress } = useCheckoutRecords(slot);

  // The check comes first so that the sheet opens on a fresh verdict. Its result isn't needed
  // here, because the sheet receives `time.problem`.
  const chooseTime = () => {
    time.check();
    slotSheet.current?.open();
  };
  /** The restaurant can't make the order by then: it closes, or people take their time here. */
  const tellProblem = (problem: string) => {
    // While the order can still change, another time solves the problem, so the time sheet opens.
    // A fixed order can't take another time, which leaves going back or cancelling it and starting
    // anew.
    if (!isFixed) return slotSheet.current?.open();
    showAlert({
      title: 'Ya no podemos preparar tu pedido',
      message: `${problem} Puedes cancelar el pedido y hacer otro.`,
      buttons: [
        { text: 'Volver', style: 'cancel' },
        { text: 'Cancelar pedido', onPress: () => void leave.orderAnew() },
      ],
    });
  };
  // Without a basket there is no order to check, and `useFreshStart` leads away. As an effect
  // event it reads the current values without making the effect below depend on them.
  const checkAtOpening = useEffectEvent(() => {
    const problem = basketId && time.check();
    if (problem) tellProblem(problem);
  });
  // Runs once per mount; later checks come with the presses.
  useEffect(() => checkAtOpening(), []);

  // `!!total` turns down a total of 0 as well as a missing one. A guest with a card, a valid
  // contact and a total of 12.50 still gets false until the terms are ticked; a member passes
  // without them.
  const canPay = !!basketId && !!total && !!card && contact.isValid && (isLoggedIn || hasAgreed);
  // Opens the confirmation and charges nothing yet. The press is reported even when a time problem
  // stops it.
  const pay = () => {
    const problem = time.check();
    if (problem) tellProblem(problem);
    else confirmSheet.current?.open();
    reportPress();
  };
  // Repeats the checks of `pay`, because the sheet may have stood open long enough for the slot to
  // pass or for the order to change.
  const confirm = () => {
    const problem = time.check();
    if (problem) return tellProblem(problem);
    if (!canPay) return;
    // The promise isn't awaited; the screen follows the run through `run.isRunning`, which drives
    // the loader and the removal guard.
    void run.handleConfirmPayment({
      contact: contact.values,
      comment,
      slot,
      prepTime,
      card,
      total,
    });
  };
  // `isFixed` takes away the handlers for destination and time and disables the comment. The
  // contact form stays open for a fixed order whose contact was lost. The 0 in the sheet's amount
  // merely fills the gap until a total is there, since the pay button is disabled without one.
  return (
    <View style={styles.screen}>
      <Header white logo size="small" title="Pagar pedido" backAction={goBack} />
      <KeyboardScrollView bottomOffset={200} contentContainerStyle={styles.content}>
        <Destination
          isTakeaway={isTakeaway}
          waiting={waiting}
          onChange={isFixed ? undefined : leave.onPressIconRight}
        />
        <View style={styles.block}>
          <Text.Body size="l" strong level={2}>
            Método de pago
          </Text.Body>
          <Text.Body size="m">Selecciona tu método de pago</Text.Body>
          <PaymentMethods bsSaveCardRef={saveCardSheet} />
        </View>
        {isFixed && <AlertCard mode="info" description={ORDER_IS_FIXED} />}
        <View style={styles.block}>
          <Text.Body size="l" strong level={2}>
            Entrega del pedido
          </Text.Body>
          <View style={styles.row}>
            <View style={styles.fill}>
              <Text.Body size="m" strong>
                {slot ? today() : 'Inmediata'}
              </Text.Body>
              <Text.Body size="m">{slot ? `${slot} hr` : `${waiting} minutos`}</Text.Body>
            </View>
            {!isFixed && (
              <Button
                mode="text"
                size="medium"
                label="Modificar"
                accessibilityLabel="Modificar la hora de entrega"
                onPress={chooseTime}
              />
            )}
          </View>
          {!!time.problem && <AlertCard mode="error" description={time.problem} />}
        </View>
        <CheckoutContactForm
          form={contact}
          isLoggedIn={isLoggedIn}
          readOnly={isFixed && !isContactLost}
        />
        <OrderSums
          order={order}
          bags={extraPrices}
          withShipping={!!order?.shipping_total}
          totalLabel="Pendiente por pagar:"
        />
        {order && total === undefined && (
          <LoadFailed
            text="No hemos podido leer el total de tu pedido."
            onRetry={() => void readOrder()}
          />
        )}
        <TextInput
          multiline
          numberOfLines={4}
          label="Comentarios (opcional)"
          placeholder="Un comentario adicional"
          maxLength={255}
          disabled={isFixed}
          value={comment}
          onChangeText={setComment}
        />
        {!isLoggedIn && <GuestTerms checked={hasAgreed} onChange={setHasAgreed} />}
        <SafeAreaView edges={['bottom']} style={styles.buttons}>
          <Button label="Ir a pagar" disabled={!canPay} loading={run.isRunning} onPress={pay} />
          <Button mode="outlined" label="Cancelar pedido" onPress={leave.askToCancel} />
        </SafeAreaView>
      </KeyboardScrollView>
      <ConfirmPaymentBottomSheet
        bsRef={confirmSheet}
        amount={formatEuros(total ?? 0)}
        cardBrand={card?.cardBrand}
        cardNumber={card?.cardNumber}
        onConfirm={confirm}
      />
      <TimeSlotStepper
        bsRef={slotSheet}
        date={today()}
        selectedTime={slot}
        problem={time.problem}
        prepTime={prepTime}
        onConfirm={time.choose}
      />
      <Loader
        visible={isBusy}
        fullscreen
        size="medium"
        backgoundColor={Colors.general.shade.light[2]}
        label={run.isRunning ? 'Generando tu pedido...' : undefined}
      />
    </View>
  );
}

/**
 * Stands outside the component, so its identity doesn't change between renders.
 */
const ignore = () => undefined;

/** Asks for the restaurant's terminal at the card gateway, which cards are entered and charged on. */
function useTerminal() {
  const { getTerminal, terminal } = usePayment('terminal');
  // The store may hold no restaurant yet; `codigoPos` is then undefined and no terminal is asked
  // for.
  const { codigoPos } = useTakeaway().restaurantGU ?? {};
  const brand = useAppSelector(businessLine);

  // Memoised because the focus effect below depends on it: a new function on each render would
  // send a request on each render. It does change with the brand or the restaurant, which asks
  // again for the right terminal.
  const ask = useCallback(
    async () => (codigoPos ? getTerminal({ brand, restaurant: codigoPos }) : undefined),
    [getTerminal, brand, codigoPos],
  );
  // Asks ahead of time, on each focus, so that the terminal is likely there when people pay.
  // `void` keeps the promise from being returned, as a focus effect may return nothing but a
  // cleanup function.
  useFocusEffect(useCallback(() => void ask(), [ask]));
  // Falls back on a new request if none has arrived by the time of paying. The result can still be
  // undefined, for example without a `codigoPos`.
  return async () => terminal ?? (await ask())?.terminal;
}

/** Nothing of an earlier order counts for this one. */
function useFreshStart() {
  const navigation = useNavigation();
  const { basketId, onCloseModal } = useShoppingCart('basketId');
  const { resetPaymentAttemps } = useTAD();
  const { hasOrder } = useEcommerceBasket();
  const start = useEffectEvent(() => {
    onCloseModal();
    // A browser's back key leads here from an order that is paid.
    if (!basketId) navigation.reset({ index: 0, routes: [{ name: SCREEN_NAMES.HOME }] });
    // Attempts belonging to an order that exists keep counting, so leaving this screen and coming
    // back doesn't start the count afresh.
    if (!hasOrder) resetPaymentAttemps();
  });
  // Once per mount: a later run would close modals that were opened during this checkout.
  useEffect(() => start(), []);
}

/**
 * Sends the analytics of the checkout: some at opening, some when the slot or the card changes,
 * and one by hand through `reportPress`. The senders are effect events, so they read the latest
 * basket without a basket change sending them again.
 */
function useCheckoutRecords(slot?: string) {
  const dispatch = useAppDispatch();
  const { getProductsEvent } = useRegisterEvent();
  const record = useDeliveryRecords(slot);
  const { shoppingCart } = useShoppingCart('shoppingCart');
  const { paymentMethodSelected, temporalPaymentMethod: entered } = usePayment(
    'paymentMethodSelected',
    'temporalPaymentMethod',
  );
  const cardType = paymentMethodSelected?.type;
  // A function rather than a value, so the products are those in the cart when the event is sent.
  const basket = () => ({
    currency: 'EUR',
    coupon: undefined,
    products: getProductsEvent(shoppingCart),
  });

  const tellTime = useEffectEvent(() =>
    record(['step3'], 'pagar pedido', { processStepDescription: 'pagar pedido' }),
  );
  // Runs at opening and again for each new slot. The processing screen later reads the scheduled
  // time back from the store for its own records.
  useEffect(() => {
    void dispatch(scheduledTimeServicesThunk(slot));
    tellTime();
  }, [dispatch, slot]);

  // Separate from the effect above, so that a change of slot doesn't report a second start of the
  // checkout.
  const tellStart = useEffectEvent(() => record(['begin_checkout'], 'pagar pedido', basket()));
  useEffect(() => tellStart(), []);

  // Starts with whatever was entered before the mount, so an old entry isn't reported as new. If A
  // is there at opening, nothing is sent; when B follows, it is.
  const lastEntered = useRef(entered);
  const tellEntry = useEffectEvent(() => {
    if (entered && entered !== lastEntered.current)
      record(['add_payment_info'], 'agregar metodo de pago formulario', {
        ...basket(),
        payment_type: 'Tarjeta',
      });
    // Updated even when the entry is cleared. After B, then nothing, then B again, the second B
    // counts as a new entry.
    lastEntered.current = entered;
  });
  useEffect(() => tellEntry(), [entered]);

  // Unlike the entry above, a card that is already selected at opening is reported too.
  const tellCard = useEffectEvent(() => {
    if (cardType)
      record(['add_payment_info'], 'mis metodos de pago', { ...basket(), payment_type: cardType });
  });
  // The card itself is a dependency beside its type, so switching between two cards of the same
  // type is reported as well.
  useEffect(() => tellCard(), [cardType, paymentMethodSelected]);

  return {
    reportPress: () =>
      record(['step4'], 'pagar pedido', { processStepDescription: 'confirmar pago' }),
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  content: { gap: Spacer.spacer32, padding: Spacer.spacer24 },
  block: { gap: Spacer.spacer12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  fill: { flex: 1 },
  buttons: { gap: Spacer.spacer12 },
});
