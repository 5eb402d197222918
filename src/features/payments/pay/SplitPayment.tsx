/*
 * Offers two ways to pay less than the whole bill. A typed amount goes into the payment store,
 * where PayChoiceMethod reads it for its own button and confirmation. An equal share is agreed in
 * SplitBillSheet and reported through onCompletePayment, without touching the typed amount. Both
 * are measured against the same pending cents.
 */
import { useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Colors, generalStyles, Spacer } from '@/theme';

import { usePayment } from '../cards/usePayment';
import { shownAmount, typedAmount, typedCents } from './amounts';
import { PaymentCardList } from './PaymentCardList';
import { SplitBillSheet } from './SplitBillSheet';

const { neutral, danger } = Colors.general;

/** Stands in the field until something is typed. */
const NOTHING = '0,00';

interface SplitPaymentProps {
  /** In cents. */
  pending: number;
  /** Tells a share that people have agreed to pay. */
  onCompletePayment: (cents: number) => void;
  /** A guest has not accepted the terms. */
  disablePendingPayment: boolean;
}

/** Pays a part of the bill: any amount, or an equal share. */
export function SplitPayment({
  pending,
  onCompletePayment,
  disablePendingPayment,
}: SplitPaymentProps) {
  // The amount is kept as text in the store, not here, because the button that pays it belongs to
  // the parent screen.
  const { paymentAmount, setPaymentAmount, paymentMethodSelected } = usePayment(
    'paymentAmount',
    'paymentMethodSelected',
  );
  const sheet = useRef<BottomSheetHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Only too much is marked as wrong: with 2500 pending, 2501 is and 2500 isn't. An amount of zero
  // shows no error here, but the parent's button stays disabled.
  const isTooMuch = typedCents(paymentAmount) > pending;
  // Sharing leads to a charge without passing the parent's button, so the card and the accepted
  // terms have to be checked here as well. What was typed doesn't matter for it.
  const canShare = !!paymentMethodSelected?.cardNumber && !disablePendingPayment;

  // The field shows nothing when the store holds NOTHING, so that the placeholder appears and
  // people needn't delete zeros. What they type passes through typedAmount before it is stored,
  // and through shownAmount on its way back.
  return (
    <View style={styles.content}>
      <Text.Body size="m">Elige el importe a pagar</Text.Body>
      <View style={[styles.amount, isFocused && styles.focused, isTooMuch && styles.wrong]}>
        <TextInput
          aria-label="Importe a pagar, en euros"
          value={paymentAmount === NOTHING ? '' : shownAmount(paymentAmount)}
          placeholder={NOTHING}
          placeholderTextColor={neutral[400]}
          onChangeText={text => setPaymentAmount(typedAmount(text))}
          keyboardType="numbers-and-punctuation"
          inputMode="decimal"
          maxLength={12}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={styles.figure}
        />
        <Text.Heading size="m">€</Text.Heading>
      </View>
      {isTooMuch && (
        <View role="alert" style={styles.problem}>
          <Icon iconName="alert-circle" width={16} height={16} fill={danger[0]} />
          <Text.Body size="s" color={danger[0]}>
            Indica un importe válido.
          </Text.Body>
        </View>
      )}
      <Link
        label="Dividir el importe pendiente de pago"
        disabled={!canShare}
        onPress={() => sheet.current?.open()}
      />
      {disablePendingPayment && (
        <Text.Body size="s" color={danger[0]}>
          Debes aceptar la Política de Privacidad para continuar
        </Text.Body>
      )}
      <PaymentCardList />
      <SplitBillSheet
        bsRef={sheet}
        totalPayment={pending}
        card={paymentMethodSelected}
        onCompletePayment={onCompletePayment}
      />
    </View>
  );
}

/**
 * Later styles win in the amount's style list, so the red line of a wrong amount covers the black
 * one of a focused field.
 */
const styles = StyleSheet.create({
  content: { gap: Spacer.spacer16 },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacer.spacer8,
    borderBottomWidth: 2,
    borderBottomColor: neutral[300],
  },
  focused: { borderBottomColor: neutral.black },
  wrong: { borderBottomColor: danger[0] },
  figure: {
    ...StyleSheet.flatten(generalStyles),
    width: 140,
    paddingVertical: Spacer.spacer8,
    fontSize: 24,
    textAlign: 'right',
    color: neutral[600],
    ...Platform.select({ web: { outlineStyle: 'none' } as object }),
  },
  problem: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer4 },
});
