/*
 * Shows two cards, one leading to the list of orders and one to the search for a booking, under a
 * header that goes back. The orders are fetched when the screen mounts, and what arrives feeds
 * both the count on the first card and the brand handed to the list. The login and the feature
 * flags decide whether the orders card can be pressed; the bookings card stays open to guests.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Card } from '@/Components/Organisms/Card';
import { Header } from '@/Components/Organisms/Header';
import { useFeatureFlags } from '@/core/featureFlags';
import { SCREEN_NAMES, useGoBack, useNavigation } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { firstBrandOfOrders, ordersInProgress, useOrders } from '@/features/ordering';
import { Colors, Spacer } from '@/theme';

import { useReservation } from '../useReservation';

/** The way back to what has been ordered or booked. */
export function OrdersReservationScreen() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { isLoggedIn } = useUserSession();
  const { deliveryFlag, takeAwayFlag } = useFeatureFlags();
  const { orders, loading, getDataCustomer } = useOrders();
  const { clearReservationStatus } = useReservation();
  // With both flags off this is false, so the orders card then depends on the login alone.
  const isOnlyDelivery = !!deliveryFlag?.enable && !takeAwayFlag?.enable;

  // The `void` keeps the promise from being returned to React, which would take it for a cleanup
  // function.
  useEffect(() => void getDataCustomer(), [getDataCustomer]);

  const openOrders = () =>
    navigation.navigate(SCREEN_NAMES.ORDERS_LIST, {
      brandSelected: firstBrandOfOrders(orders.data),
    });
  const openSearchReservation = () => {
    clearReservationStatus();
    navigation.navigate(SCREEN_NAMES.SEARCH_RESERVE);
  };

  return (
    <View style={styles.screen}>
      <Header title="Pedidos y reservas" size="medium" white logo backAction={goBack} />
      <ScrollView bounces={false} contentContainerStyle={styles.cards}>
        <Card.Misc
          icon="orders"
          title="Mis pedidos"
          subTitle="Revisa los pedidos que hiciste a domicilio o a recoger."
          height={CARD_HEIGHT}
          notification={isLoggedIn ? ordersInProgress(orders.data) : undefined}
          disabled={isOnlyDelivery || !isLoggedIn}
          onPress={openOrders}
        />
        <Card.Misc
          icon="calendar"
          title="Mis reservas"
          subTitle="Gestiona las reservas que tienes pendientes."
          height={CARD_HEIGHT}
          onPress={openSearchReservation}
        />
      </ScrollView>
      <Loader visible={loading} fullscreen size="large" />
    </View>
  );
}

/**
 * May stand below the component because it is read at render, once the whole module has run.
 */
const CARD_HEIGHT = 108;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  cards: { gap: Spacer.spacer16, padding: Spacer.spacer24 },
});
