/*
 * Adapts the general card confirmation sheet to a bill: cents become euro text, the chosen card is
 * split into brand and number, and a closing question is added.
 */
import { type RefObject } from 'react';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { formatEuros } from '@/core/money';

import { SheetText } from '../cards/CardSheet';
import { ConfirmPaymentBottomSheet } from '../cards/ConfirmPaymentBottomSheet';
import type { PaymentMethod } from '../cards/types';

interface TicketConfirmPaymentSheetProps {
  /**
   * Goes on to the inner sheet untouched, together with onConfirm, through the rest props.
   */
  bsRef: RefObject<BottomSheetHandle | null>;
  /** In cents. */
  amount: number;
  /**
   * Without a card, brand and number are passed on as undefined.
   */
  card?: PaymentMethod;
  onConfirm: () => void;
}

/** The last question before a card pays the bill. */
export const TicketConfirmPaymentSheet = ({
  amount,
  card,
  ...sheet
}: TicketConfirmPaymentSheetProps) => (
  <ConfirmPaymentBottomSheet
    {...sheet}
    amount={formatEuros(amount / 100)}
    cardBrand={card?.cardBrand}
    cardNumber={card?.cardNumber}
  >
    <SheetText>¿Quieres continuar?</SheetText>
  </ConfirmPaymentBottomSheet>
);
