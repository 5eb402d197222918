/*
 * Shows the choice of cards for the open order, both when all of the bill is paid and when a part
 * is. Only the label for adding a card is worked out here; the choice itself is left to
 * CardChoice.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { useUserSession } from '@/features/account';
import { Spacer } from '@/theme';

import { useTickets } from '../bills/useTickets';
import { CardChoice } from '../cards/CardChoice';
import { usePayment } from '../cards/usePayment';

/** The card that pays the bill. */
export function PaymentCardList() {
  const { isLoggedIn } = useUserSession();
  const { orderId } = useTickets('orderId');
  const { paymentMethods, temporalPaymentMethod } = usePayment(
    'paymentMethods',
    'temporalPaymentMethod',
  );
  // A guest's newly entered card is replaced, not joined by another. Otherwise the label says
  // 'otra' once there is at least one card.
  const isReplaced = !isLoggedIn && !!temporalPaymentMethod;
  return (
    <View style={styles.list}>
      <Text.Body size="m">Selecciona tu método de pago</Text.Body>
      <CardChoice
        order={orderId}
        addLabel={
          isReplaced
            ? 'Reemplazar tarjeta'
            : `Agregar ${paymentMethods?.length ? 'otra ' : ''}tarjeta`
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacer.spacer12 } });
