import { type RefObject } from 'react';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { formatEuros } from '@/core/money';

import { CardSheet, SheetText } from '../cards/CardSheet';
import { getCardNumberLabel } from '../cards/numberLabel';
import type { PaymentMethod } from '../cards/types';

interface TicketConfirmPaymentSheetProps {
  bsRef: RefObject<BottomSheetHandle | null>;
  /** In cents. */
  amount: number;
  card?: PaymentMethod;
  onConfirm: () => void;
}

/** The last question before a card pays the bill. */
export const TicketConfirmPaymentSheet = ({
  amount,
  card,
  ...sheet
}: TicketConfirmPaymentSheetProps) => (
  <CardSheet
    {...sheet}
    heading="Confirmar pago"
    confirmLabel="Sí, continuar"
    declineLabel="No, cancelar"
  >
    <SheetText>
      {`Se realizará el pago de ${formatEuros(amount / 100)}${withCard(card)}.`}
    </SheetText>
    <SheetText>¿Quieres continuar?</SheetText>
  </CardSheet>
);

/** " con tu tarjeta VISA terminada en **** 1111" */
export const withCard = ({ cardBrand = '', cardNumber }: PaymentMethod = {}) =>
  cardNumber ? ` con tu tarjeta ${cardBrand} terminada en ${getCardNumberLabel(cardNumber)}` : '';
