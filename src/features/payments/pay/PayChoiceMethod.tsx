/*
 * Brings together what a payment by card needs: the bill from usePayBill, the card and the typed
 * amount from usePayment, and the chosen way to pay, which is kept here. Money runs in cents from
 * the moment the ticket is read. The footer button fixes the amount and opens a sheet, whose
 * answer leads to charge; an equal share goes straight to charge, because SplitBillSheet has
 * already asked. People who are logged in may also be offered to save a card that they have just
 * entered.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { eurosToCents } from '@/core/money';
import { useGoBack } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { Spacer } from '@/theme';

import { SaveCardBottomSheet } from '../cards/SaveCardBottomSheet';
import { usePayment } from '../cards/usePayment';
import { useSaveCardOffer } from '../cards/useSaveCardOffer';
import { PayInfo } from '../table/PayInfo';
import { TicketScreen, usePaySteps } from '../table/TicketScreen';
import { typedCents } from './amounts';
import { PaymentOptionsList, type TicketPaymentType } from './PaymentOptionsList';
import { PaymentTyC } from './PaymentTyC';
import { TicketConfirmPaymentSheet } from './TicketConfirmPaymentSheet';
import { usePayBill } from './usePayBill';

/** How the table's bill is paid: all of it, a part, or at the restaurant. */
export function PayChoiceMethod() {
  const goBack = useGoBack();
  const { isLoggedIn } = useUserSession();
  const payment = usePayment(
    'paymentMethodSelected',
    'paymentAmount',
    'temporalPaymentMethod',
    'loadingTerminal',
  );
  const { isBusy, message, ticket, refresh, pay } = usePayBill();
  // The stepper puts this screen last but one: of 4 steps it stands at 3, and PayResult at 4.
  const steps = usePaySteps();
  const [isAccepted, setIsAccepted] = useState(false);
  // Kept with the pending cents it was made for. A choice made at 4000 no longer counts once a
  // reload brings 2500, so the options close and the button is disabled.
  const [choice, setChoice] = useState<{ type: TicketPaymentType; pending: number }>();

  // The ticket tells euros. Without a ticket this is 0, and then no amount can pass canContinue.
  const pending = eurosToCents(ticket?.payment.pending ?? 0);
  // Whoever chose how to pay another amount has to choose again.
  const paymentType = choice?.pending === pending ? choice.type : undefined;
  const card = payment.paymentMethodSelected;
  const amount = paymentType === 'split' ? typedCents(payment.paymentAmount) : pending;
  // Someone logged in needs a card that carries an idUser; a guest may use any selected card, but
  // has to accept the terms first.
  const mayPay = isLoggedIn ? !!card?.idUser : !!card && isAccepted;
  // With 2500 pending, a typed 2500 may go on, while 0 and 2501 may not.
  const canContinue = !!paymentType && mayPay && amount > 0 && amount <= pending;

  // The amount as it was when the button was pressed. The sheet shows this figure and charges it,
  // even if pending or the typed amount changes while it is open.
  const [agreed, setAgreed] = useState(0);
  const confirmSheet = useRef<BottomSheetHandle>(null);
  const askToConfirm = () => {
    setAgreed(amount);
    confirmSheet.current?.open();
  };
  const charge = (cents: number) => {
    if (card) void pay(cents, card);
  };

  // A message ends the waiting, so that it isn't hidden behind it.
  const isWaiting = !message && (isBusy || payment.loadingTerminal);
  const saveSheet = useRef<BottomSheetHandle>(null);
  // While the screen waits, the offer's timer doesn't run. For guests the sheet isn't rendered, so
  // the ref stays null and opening it does nothing.
  const offer = useSaveCardOffer(saveSheet, isWaiting);
  const entered = payment.temporalPaymentMethod;

  return (
    <TicketScreen
      title="Pagar"
      backAction={goBack}
      message={message}
      isWaiting={isWaiting}
      footer={{
        stepper: { length: steps, step: steps - 1 },
        primaryButton: { label: 'Continuar', disabled: !canContinue, onPress: askToConfirm },
      }}
    >
      <View style={styles.content}>
        <PayInfo hidePaymen ticket={ticket} />
        <View style={styles.question}>
          <Text.Heading size="s" strong level={2}>
            Pagar cuenta
          </Text.Heading>
          <View style={styles.row}>
            <Text.Body size="m" style={styles.text}>
              ¿Cómo quieres realizar el pago?
            </Text.Body>
            <Link label="Actualizar" leftIcon="reload" onPress={refresh} />
          </View>
        </View>
        <PaymentOptionsList
          paymentType={paymentType}
          pending={pending}
          onChangePaymentType={type =>
            setChoice(type === paymentType ? undefined : { type, pending })
          }
          onCompleteAutosplitPayment={charge}
          disablePendingPayment={!isLoggedIn && !isAccepted}
        />
        {!isLoggedIn && <PaymentTyC checked={isAccepted} onCheckedChange={setIsAccepted} />}
      </View>
      <TicketConfirmPaymentSheet
        bsRef={confirmSheet}
        amount={agreed}
        card={card}
        onConfirm={() => charge(agreed)}
      />
      {isLoggedIn && (
        <SaveCardBottomSheet
          bsRef={saveSheet}
          cardBrand={entered?.cardBrand}
          cardNumber={entered?.cardNumber}
          {...offer}
        />
      )}
    </TicketScreen>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacer.spacer24 },
  question: { gap: Spacer.spacer8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  text: { flex: 1 },
});
