/*
 * Shows the cards that can pay as a radio group, with a link to enter another. While payment data
 * loads, a loader stands in for the list; afterwards the saved cards, the one just entered and the
 * selection go through shownCards, and a row's arrow unfolds the list through the showMore state
 * held here. Pressing the link clears the current card and selection before going to the entry
 * screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { Spacer } from '@/theme';

import { newOrderId } from './orderId';
import { PaymentOption } from './PaymentOption';
import { isSameCard, shownCards } from './shownCards';
import { OPERATION_TYPE_ENUM } from './types';
import { usePayment } from './usePayment';

interface CardChoiceProps {
  /** The payment order at hand, under which a new card is entered; else it gets one of its own. */
  order?: string;
  /** Leads to the entry of a card. */
  addLabel: string;
}

/** The cards to pay with: folded to one, or all of them with the way to enter another. */
export function CardChoice({ order, addLabel }: CardChoiceProps) {
  const { isLoggedIn } = useUserSession();
  const payment = usePayment(
    'paymentMethods',
    'temporalPaymentMethod',
    'paymentMethodSelected',
    'loading',
  );
  const { paymentMethods: saved, temporalPaymentMethod: entered } = payment;
  const selected = payment.paymentMethodSelected;
  const addCard = useAddCard(order);
  const [showMore, setShowMore] = useState(false);
  const [wereAsked, setWereAsked] = useState(false);
  // Setting state during render makes React render again at once, and the check on wereAsked stops
  // that from looping. The flag stays true after loading ends, so the failure message can't appear
  // before a request has been seen under way.
  if (payment.loading && !wereAsked) setWereAsked(true);

  if (payment.loading) return <Loader visible size="medium" />;
  // An empty list counts as no cards, so the link shows even while folded. It is still an answer,
  // though: the failure message needs saved to be missing, not empty.
  const hasCards = !!saved?.length || !!entered;
  return (
    <View role="radiogroup" aria-label="Tarjetas" style={styles.list}>
      {shownCards({ saved, entered, selected, showMore }).map(card => (
        <PaymentOption
          key={card.tokenUser}
          paymentMethod={card}
          selected={isSameCard(card, selected)}
          showMore={showMore}
          handdleShowMore={setShowMore}
        />
      ))}
      {isLoggedIn && wereAsked && !saved && (
        <LoadFailed
          text="No hemos podido cargar tus tarjetas."
          onRetry={() => void payment.getUserPaymentMethods()}
          style={styles.failed}
        />
      )}
      {(showMore || !hasCards) && (
        <View style={styles.link}>
          <Link
            size="m"
            label={addLabel}
            leftIcon={!isLoggedIn && entered ? 'switch' : 'plus'}
            onPress={addCard}
          />
        </View>
      )}
    </View>
  );
}

function useAddCard(order?: string) {
  const navigation = useNavigation();
  const payment = usePayment();
  return () => {
    payment.clearTokenizedCurrentCard();
    payment.clearPaymentMethodSelected();
    payment.clearTokenCurrentCard();
    // The id is made on the press, not while rendering, so each press without an order gets a new
    // one.
    navigation.navigate(SCREEN_NAMES.ADD_CARD, {
      operation: OPERATION_TYPE_ENUM.ADD_USER,
      order: order ?? newOrderId(),
    });
  };
}

const styles = StyleSheet.create({
  list: { gap: Spacer.spacer12 },
  failed: { gap: Spacer.spacer4 },
  link: { alignItems: 'center' },
});
