/*
 * Words the offer to save a card and passes the ref and the callbacks on to CardSheet; as it gives
 * no onDecline, a no merely closes the sheet.
 */
import { type RefObject } from 'react';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';

import { CardSheet, SheetText } from './CardSheet';
import { getCardNumberLabel } from './numberLabel';

interface SaveCardBottomSheetProps {
  bsRef: RefObject<BottomSheetHandle | null>;
  cardBrand?: string;
  /**
   * Without a number, its label in the sentence is empty.
   */
  cardNumber?: string;
  onConfirm: () => void;
  onClose: () => void;
}

/** Offers a member to save the card just entered. */
export const SaveCardBottomSheet = ({
  cardBrand = '',
  cardNumber,
  ...sheet
}: SaveCardBottomSheetProps) => (
  <CardSheet
    {...sheet}
    heading="Guardar tarjeta"
    confirmLabel="Sí, quiero guardarla"
    declineLabel="No, solo la usaré esta vez"
  >
    <SheetText>
      {`¿Quiéres que tu tarjeta ${cardBrand} terminada en ${getCardNumberLabel(cardNumber)} sea guardada para futuras compras?`}
    </SheetText>
  </CardSheet>
);
