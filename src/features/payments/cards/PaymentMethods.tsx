/*
 * Sets up the choice of a card for an order: on mounting it requests the saved cards and drops any
 * earlier selection and entered card, then leaves the list to CardChoice. Members also get the
 * sheet that offers to save the entered card, driven by useSaveCardOffer through the ref that the
 * parent passes in.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { useUserSession } from '@/features/account';

import { CardChoice } from './CardChoice';
import { SaveCardBottomSheet } from './SaveCardBottomSheet';
import { usePayment } from './usePayment';
import { useSaveCardOffer } from './useSaveCardOffer';

interface PaymentMethodsProps {
  /** Of the sheet that offers to save a new card. */
  bsSaveCardRef: RefObject<BottomSheetHandle | null>;
}

/** Chooses the card that pays an order. */
export function PaymentMethods({ bsSaveCardRef }: PaymentMethodsProps) {
  const { isLoggedIn } = useUserSession();
  const payment = usePayment('temporalPaymentMethod');
  // Only a guest who has entered a card reads "Cambiar"; everybody else reads "Agregar".
  const entered = payment.temporalPaymentMethod;
  const offer = useSaveCardOffer(bsSaveCardRef);

  const start = useEffectEvent(() => {
    void payment.getUserPaymentMethods();
    payment.clearPaymentMethodSelected();
    payment.clearTemporalPaymentMethod();
  });
  useEffect(() => start(), []);

  return (
    <View>
      <CardChoice addLabel={`${isLoggedIn || !entered ? 'Agregar' : 'Cambiar'} método de pago`} />
      {isLoggedIn && (
        <SaveCardBottomSheet
          bsRef={bsSaveCardRef}
          cardBrand={entered?.cardBrand}
          cardNumber={entered?.cardNumber}
          {...offer}
        />
      )}
    </View>
  );
}
