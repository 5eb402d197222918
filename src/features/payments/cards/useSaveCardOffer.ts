import { type RefObject, useEffect } from 'react';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';

import { usePayment } from './usePayment';

/** Leaves the screen time to come back from the card's entry. */
const OFFER_AFTER_MS = 800;

/** Opens the sheet that offers to save a card once one has been entered; gives what its answers do. */
export function useSaveCardOffer(sheet: RefObject<BottomSheetHandle | null>, isBusy = false) {
  const payment = usePayment('askSaveCard', 'temporalPaymentMethod', 'loading', 'loadingTerminal');
  const { askSaveCard, temporalPaymentMethod: card } = payment;
  const isDue = askSaveCard && !isBusy && !payment.loading && !payment.loadingTerminal;
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => sheet.current?.open(), OFFER_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isDue, sheet]);

  const save = async () => {
    if (card) {
      await payment.createUserPaymentMethod(card);
      await payment.getUserPaymentMethods();
    }
  };
  return {
    onConfirm: () => void save(),
    onClose: () => void payment.clearAskSaveCard(),
  };
}
