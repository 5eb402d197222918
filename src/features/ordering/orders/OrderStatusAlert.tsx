/*
 * Turns an order's two statuses into one card: cancelled, delivered or in progress.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { Colors } from '@/theme';

import { OrderStatus, ShippingStatus } from './enums';

interface OrderStatusAlertProps {
  /** The spelling is the order summary's. */
  shippingtatus?: string;
  orderStatus?: string;
}

/** How far an order has got. */
export function OrderStatusAlert({ shippingtatus, orderStatus }: OrderStatusAlertProps) {
  // Comes before the shipping status, so an order that was cancelled or failed never shows as
  // delivered, even if it is marked as shipped.
  if (orderStatus === OrderStatus.CANCELLED || orderStatus === OrderStatus.FAILED)
    return <AlertCard mode="error" icon="alert-circle" description="Pedido cancelado" />;
  // Any other shipping status, or none, counts as still in progress. The mode also picks the
  // text's colour, so card and text stay matched.
  const isDelivered = shippingtatus === ShippingStatus.SHIPPED;
  const mode = isDelivered ? 'success' : 'warning';
  return (
    <AlertCard
      mode={mode}
      icon={isDelivered ? 'check-circle-fill' : 'orders'}
      description={
        <Text.Body size="l" strong color={Colors.general[mode][300]}>
          {isDelivered ? 'Pedido entregado' : 'Pedido en curso'}
        </Text.Body>
      }
      containerStyle={styles.card}
    />
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 15, marginTop: 10 } });
