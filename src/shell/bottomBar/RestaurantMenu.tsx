/*
 * Draws the sheet from which a customer starts one of four restaurant services and, when signed
 * in, sees a row that leads to the orders in progress. The services hook gets dismiss, so a
 * handler can close the sheet itself, and the tiles only pass the presses on. The same services
 * object goes to ServiceProgress, which stands beside the sheet and not inside it, because a
 * choice can still be running after the sheet has closed. The orders row reads its own data and
 * vanishes when there is nothing to count.
 */
import { useMemo } from 'react';
import { StyleSheet, View as RNView } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { FooterBottomSheet } from '@/Components/Organisms/FooterBottomSheet';
import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { useRestaurantServices } from '@/features/home';
import { ServiceProgress } from '@/features/home/components';
import { firstBrandOfOrders, ordersInProgress, useOrders } from '@/features/ordering';
import { Colors, Spacer } from '@/theme';

import type { SheetProps } from './tabs';

const { neutral } = Colors.general;

export function RestaurantMenu({
  visible,
  dismiss,
  footerHeight,
  isLoggedIn,
}: SheetProps & { isLoggedIn: boolean }) {
  const services = useRestaurantServices(dismiss);
  // A plain function and not a component: declared in here, a component would be a new type at
  // each drawing, and React would mount the tiles afresh.
  const tile = (label: string, icon: string, onPress: () => void) => (
    <Button.Card
      white
      mode="brand"
      label={label}
      icon={icon}
      onPress={onPress}
      style={styles.tile}
    />
  );
  return (
    <>
      <FooterBottomSheet
        visible={visible}
        title="¿Qué quieres hacer hoy?"
        footerHeight={footerHeight}
        onClose={dismiss}
      >
        <RNView style={styles.content}>
          <RNView style={styles.row}>
            {tile('Reservar', 'calendar', services.book)}
            {tile('A domicilio', 'orders', services.deliver)}
          </RNView>
          <RNView style={styles.row}>
            {tile('A recoger', 'take-away', services.takeAway)}
            {tile('Ror & Ar', 'payment', services.payAtTable)}
          </RNView>
          {isLoggedIn && <OrdersInProgress dismiss={dismiss} />}
        </RNView>
      </FooterBottomSheet>
      <ServiceProgress services={services} bottom={footerHeight + Spacer.spacer24} />
    </>
  );
}

function OrdersInProgress({ dismiss }: { dismiss: () => void }) {
  const { orders, loading } = useOrders();
  const count = useMemo(() => ordersInProgress(orders.data), [orders.data]);
  // Zero hides the row, and this comes before the look at loading. The loader thus takes the place
  // of the text only when the data at hand already gives a count; then 1 reads "Tienes 1 pedido en
  // curso" and 3 reads "Tienes 3 pedidos en curso".
  if (!count) return null;
  return (
    <View
      row
      alignItemsCenter
      justifyContentBetween
      shadow
      padding="spacer16"
      backgroundColor={neutral.white}
      borderWidth={1}
      borderColor={neutral[200]}
      style={styles.orders}
      accessibilityRole="button"
      onPress={() => {
        dismiss();
        navigate(SCREEN_NAMES.ORDERS_LIST, {
          brandSelected: firstBrandOfOrders(orders.data),
        });
      }}
    >
      <RNView>
        <Text.Body size="l">Mis pedidos</Text.Body>
        {loading ? (
          <Loader visible size="small" />
        ) : (
          <Text.Body size="s" color={neutral[500]}>
            {`Tienes ${count} ${count === 1 ? 'pedido' : 'pedidos'} en curso`}
          </Text.Body>
        )}
      </RNView>
      <Icon iconName="chevron-right-big" />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: Spacer.spacer24,
    paddingBottom: Spacer.spacer32,
    gap: Spacer.spacer8,
  },
  row: { flexDirection: 'row', gap: Spacer.spacer8 },
  tile: { flex: 1 },
  orders: { marginTop: Spacer.spacer24 },
});
