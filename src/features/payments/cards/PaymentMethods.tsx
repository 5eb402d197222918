import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { Spacer } from '@/theme';

import { useTickets } from '../tickets';
import { OPERATION_TYPE_ENUM } from '../types';
import { usePayment } from '../usePayment';
import { PaymentOption } from './PaymentOption';
import { SaveCardBottomSheet } from './SaveCardBottomSheet';
import { isSameCard, shownCards } from './shownCards';
import { useSaveCardOffer } from './useSaveCardOffer';

interface PaymentMethodsProps {
  /** Of the sheet that offers to save a new card. */
  bsSaveCardRef: RefObject<BottomSheetHandle | null>;
  /** When the order is wanted. */
  scheduledTime?: string;
}

/** Chooses the card that pays an order. */
export function PaymentMethods({ bsSaveCardRef, scheduledTime }: PaymentMethodsProps) {
  const { isLoggedIn } = useUserSession();
  const payment = usePayment();
  const { paymentMethods: saved, temporalPaymentMethod: entered, loading } = payment;
  const selected = payment.paymentMethodSelected;
  const { clearOrderID } = useTickets();
  const addCard = useAddCard(scheduledTime);
  const offer = useSaveCardOffer(bsSaveCardRef);
  const [showMore, setShowMore] = useState(false);

  const start = useEffectEvent(() => {
    void payment.getUserPaymentMethods();
    payment.clearPaymentMethodSelected();
    payment.clearTemporalPaymentMethod();
  });
  useEffect(() => {
    start();
    return () => void clearOrderID();
  }, [clearOrderID]);

  const hasCards = !!saved?.length || !!entered;
  return (
    <View style={styles.list}>
      {loading ? (
        <Loader visible size="medium" />
      ) : (
        <>
          {shownCards({ saved, entered, selected, showMore }).map(card => (
            <PaymentOption
              key={card.tokenUser}
              paymentMethod={card}
              selected={isSameCard(card, selected)}
              showMore={showMore}
              handdleShowMore={setShowMore}
            />
          ))}
          {(showMore || !hasCards) && (
            <View style={styles.link}>
              <Link
                size="m"
                label={`${isLoggedIn || !entered ? 'Agregar' : 'Cambiar'} método de pago`}
                leftIcon={!isLoggedIn && entered ? 'switch' : 'plus'}
                onPress={addCard}
              />
            </View>
          )}
        </>
      )}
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

/** Opens the entry of a card, under the payment order at hand or a new one. */
function useAddCard(scheduledTime?: string) {
  const navigation = useNavigation();
  const payment = usePayment();
  const { orderId, createOrderID } = useTickets();
  return () => {
    payment.clearTokenizedCurrentCard();
    payment.clearPaymentMethodSelected();
    payment.clearTokenCurrentCard();
    navigation.navigate(SCREEN_NAMES.ADD_CARD, {
      operation: OPERATION_TYPE_ENUM.ADD_USER,
      order: orderId ?? createOrderID(),
      scheduledTime,
    });
  };
}

const styles = StyleSheet.create({
  list: { gap: Spacer.spacer12 },
  link: { alignItems: 'center' },
});
