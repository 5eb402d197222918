import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { TextInput } from '@/Components/Molecules/TextInput';
import type { BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Header } from '@/Components/Organisms/Header';
import { scheduledTimeServicesThunk, useRegisterEvent } from '@/core/analytics';
import { clock } from '@/core/clock';
import { inMadrid } from '@/core/dates';
import { formatEuros } from '@/core/money';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { monthToSpanishName } from '@/core/text';
import { useBackKey } from '@/platform/backKey';
import { KeyboardScrollView } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

import { useProfile, useUserSession } from '../../account';
import { ConfirmPaymentBottomSheet, PaymentMethods, usePayment } from '../../payments';
import { useShoppingCart } from '../basket/useShoppingCart';
import { callerOf } from '../commerce';
import { useTAD, useTakeaway } from '../store/accessors';
import { useExtractLineaNegocio } from '../store/slice';
import { CheckoutContactForm } from './CheckoutContactForm';
import { contactErrors, contactOf } from './contact';
import { Destination } from './Destination';
import { GuestTerms } from './GuestTerms';
import { OrderSums } from './OrderSums';
import { deliveryTime, longestWait } from './slots';
import { TimeSlotStepper } from './TimeSlotStepper';
import { useCms } from './useCms';
import { useDeliveryRecords } from './useDeliveryRecords';
import { useEcommerceBasket } from './useEcommerceBasket';
import { useLeaveCheckout } from './useLeaveCheckout';
import { usePayRun } from './usePayRun';

const today = () => {
  const now = inMadrid();
  return `${now.format('DD')} de ${monthToSpanishName(now.format('MM'))}`;
};

/** The checkout of a take-away or delivery order. */
export function PaymentTADScreen() {
  const { isLoggedIn } = useUserSession();
  const { flatProfile } = useProfile();
  const isTakeaway = useTAD().flowType === FlowType.TAKE_AWAY;
  const { extraPrices, cartLoading } = useShoppingCart();
  const { orderEcommerce: order } = useEcommerceBasket();
  const { paymentMethodSelected: card } = usePayment();
  const { getCmsDataParam } = useCms();

  const [comment, setComment] = useState('');
  const [hasAgreed, setHasAgreed] = useState(false);
  const [contact, setContact] = useState(() => contactOf(isLoggedIn ? flatProfile : undefined));
  const [slot, setSlot] = useState<string>();
  const confirmSheet = useRef<BottomSheetHandle>(null);
  const slotSheet = useRef<BottomSheetHandle>(null);
  const saveCardSheet = useRef<BottomSheetHandle>(null);

  const waiting = getCmsDataParam(isTakeaway ? 'ta_waiting' : 'delivery_waiting_time', '20-30');
  const prepTime = longestWait(waiting);
  const total = order?.order_total ?? 0;

  const leave = useLeaveCheckout();
  const findTerminal = useTerminal();
  const run = usePayRun({ findTerminal, startAfresh: leave.startAfresh });
  const isBusy = run.isRunning || leave.isLeaving || cartLoading;
  const goBack = () => {
    if (!isBusy) leave.goBackHandler();
  };
  useBackKey(goBack);
  useFreshStart();
  const { reportPress } = useCheckoutRecords(slot);

  const pay = () => {
    // A time that has passed meanwhile must be chosen anew.
    const isLate =
      !!slot && deliveryTime(slot, prepTime, clock.now()).valueOf() < clock.now().getTime();
    (isLate ? slotSheet : confirmSheet).current?.open();
    reportPress();
  };
  const confirm = () => {
    confirmSheet.current?.close();
    if (!card) return;
    void run.handleConfirmPayment({ contact, comment, slot, prepTime, card, total });
  };
  const canPay =
    !!card && !Object.keys(contactErrors(contact, isLoggedIn)).length && (isLoggedIn || hasAgreed);

  return (
    <View style={styles.screen}>
      <Header white logo size="small" title="Pagar pedido" backAction={goBack} />
      <KeyboardScrollView bottomOffset={200} contentContainerStyle={styles.content}>
        <Destination isTakeaway={isTakeaway} waiting={waiting} onChange={leave.onPressIconRight} />
        <View style={styles.block}>
          <Text.Body size="l" strong level={2}>
            Método de pago
          </Text.Body>
          <Text.Body size="m">Selecciona tu método de pago</Text.Body>
          <PaymentMethods bsSaveCardRef={saveCardSheet} scheduledTime={slot} />
        </View>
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
            <Button
              mode="text"
              size="medium"
              label="Modificar"
              accessibilityLabel="Modificar la hora de entrega"
              onPress={() => slotSheet.current?.open()}
            />
          </View>
        </View>
        <CheckoutContactForm data={contact} isLoggedIn={isLoggedIn} handleFormChange={setContact} />
        <OrderSums
          order={order}
          bags={extraPrices}
          withShipping={!!order?.shipping_total}
          totalLabel="Pendiente por pagar:"
        />
        <TextInput
          multiline
          numberOfLines={4}
          label="Comentarios (opcional)"
          placeholder="Un comentario adicional"
          maxLength={255}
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
        amount={formatEuros(total)}
        cardBrand={card?.cardBrand}
        cardNumber={card?.cardNumber}
        onConfirm={confirm}
      />
      <TimeSlotStepper
        bsRef={slotSheet}
        date={today()}
        selectedTime={slot}
        prepTime={prepTime}
        onConfirm={setSlot}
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

/** Asks for the restaurant's terminal at the card gateway, which cards are entered and charged on. */
function useTerminal() {
  const { getTerminal, terminal } = usePayment();
  const { extractDM } = useExtractLineaNegocio();
  const { codigoPos } = useTakeaway().restaurantGU ?? {};
  const brand = extractDM(useAppSelector(state => callerOf(state).brand));

  const ask = useCallback(
    async () => (codigoPos ? getTerminal({ brand, restaurant: codigoPos }) : undefined),
    [getTerminal, brand, codigoPos],
  );
  useFocusEffect(useCallback(() => void ask(), [ask]));
  return async () => terminal ?? (await ask())?.terminal;
}

/** Nothing of an earlier order counts for this one. */
function useFreshStart() {
  const navigation = useNavigation();
  const { basketId, onCloseModal } = useShoppingCart();
  const { resetPaymentAttemps } = useTAD();
  const { hasOrder } = useEcommerceBasket();
  const start = useEffectEvent(() => {
    onCloseModal();
    // A browser's back key leads here from an order that is paid.
    if (!basketId) navigation.reset({ index: 0, routes: [{ name: SCREEN_NAMES.HOME }] });
    if (!hasOrder) resetPaymentAttemps();
  });
  useEffect(() => start(), []);
}

function useCheckoutRecords(slot?: string) {
  const dispatch = useAppDispatch();
  const { getProductsEvent } = useRegisterEvent();
  const record = useDeliveryRecords(slot);
  const { shoppingCart } = useShoppingCart();
  const { paymentMethodSelected } = usePayment();
  const cardType = paymentMethodSelected?.type;
  const basket = () => ({
    currency: 'EUR',
    coupon: undefined,
    products: getProductsEvent(shoppingCart),
  });

  const tellTime = useEffectEvent(() =>
    record(['step3'], 'pagar pedido', { processStepDescription: 'pagar pedido' }),
  );
  useEffect(() => {
    void dispatch(scheduledTimeServicesThunk(slot));
    tellTime();
  }, [dispatch, slot]);

  const tellStart = useEffectEvent(() => record(['begin_checkout'], 'pagar pedido', basket()));
  useEffect(() => tellStart(), []);

  const tellCard = useEffectEvent(() => {
    if (cardType)
      record(['add_payment_info'], 'mis metodos de pago', { ...basket(), payment_type: cardType });
  });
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
