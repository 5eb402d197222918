import { type RefObject } from 'react';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';

import { CardSheet, SheetText } from './CardSheet';
import { getCardNumberLabel } from './numberLabel';

interface ConfirmPaymentBottomSheetProps {
  bsRef: RefObject<BottomSheetHandle | null>;
  /** As people read it. */
  amount: string;
  cardBrand?: string;
  cardNumber?: string;
  onConfirm: () => void;
}

/** The last question before an order is placed and paid. */
export const ConfirmPaymentBottomSheet = ({
  amount,
  cardBrand = '',
  cardNumber,
  ...sheet
}: ConfirmPaymentBottomSheetProps) => (
  <CardSheet
    {...sheet}
    heading="Confirmar pago"
    confirmLabel="Sí, continuar"
    declineLabel="No, cancelar"
  >
    <SheetText>
      {`Se realizará el pago de ${amount} con tu tarjeta ${cardBrand} terminada en ${getCardNumberLabel(cardNumber)}.`}
    </SheetText>
    <SheetText>
      Al confirmar se generará tu pedido. Para realizar cualquier cambio al pedido, deberás
      contactar con el restaurante.
    </SheetText>
  </CardSheet>
);
