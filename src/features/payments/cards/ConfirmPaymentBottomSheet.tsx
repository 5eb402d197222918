import { type ReactNode, type RefObject } from 'react';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';

import { CardSheet, SheetText } from './CardSheet';
import { getCardNumberLabel } from './numberLabel';
import type { PaymentMethod } from './types';

interface ConfirmPaymentBottomSheetProps extends Pick<PaymentMethod, 'cardBrand' | 'cardNumber'> {
  bsRef: RefObject<BottomSheetHandle | null>;
  /** As people read it. */
  amount: string;
  onConfirm: () => void;
  /** What else it says; by default, what it means to place an order. */
  children?: ReactNode;
}

/** The last question before a card is charged. */
export const ConfirmPaymentBottomSheet = ({
  amount,
  cardBrand,
  cardNumber,
  children = placesOrder,
  ...sheet
}: ConfirmPaymentBottomSheetProps) => (
  <CardSheet
    {...sheet}
    heading="Confirmar pago"
    confirmLabel="Sí, continuar"
    declineLabel="No, cancelar"
  >
    <SheetText>
      {`Se realizará el pago de ${amount}${withCard({ cardBrand, cardNumber })}.`}
    </SheetText>
    {children}
  </CardSheet>
);

/** " con tu tarjeta VISA terminada en **** 1111" */
export const withCard = ({ cardBrand = '', cardNumber }: PaymentMethod = {}) =>
  cardNumber ? ` con tu tarjeta ${cardBrand} terminada en ${getCardNumberLabel(cardNumber)}` : '';

const placesOrder = (
  <SheetText>
    Al confirmar se generará tu pedido. Para realizar cualquier cambio al pedido, deberás contactar
    con el restaurante.
  </SheetText>
);
