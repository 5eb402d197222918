/*
 * Lays out four buttons in two rows and passes each press on to the services object handed in by
 * the home. Delivery is the one press that is also recorded as an analytics event here.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { useRegisterEvent } from '@/core/analytics';
import { Spacer } from '@/theme';

import type { useRestaurantServices } from './services/useRestaurantServices';

interface QuickActionsProps {
  services: ReturnType<typeof useRestaurantServices>;
}

/** The four services of the restaurants. */
export function QuickActions({ services }: QuickActionsProps) {
  const { registerEvent } = useRegisterEvent();
  // A plain function called during render, not a component: a component defined in here would be a
  // new type on each render, and its buttons would be mounted afresh.
  const action = (label: string, icon: string, onPress: () => void) => (
    <Button.BrandTypo
      mode="brand"
      white
      label={label}
      icon={icon}
      onPress={onPress}
      style={styles.action}
    />
  );
  // Registers the click first, then starts the delivery.
  const deliver = () => {
    const eventLabel = 'delivery';
    registerEvent('interaction', { eventCategory: 'home', eventAction: 'click', eventLabel });
    services.deliver();
  };
  return (
    <View style={styles.actions}>
      <View style={styles.row}>
        {action('Reservas', 'calendar', services.book)}
        {action('A domicilio', 'orders', deliver)}
      </View>
      <View style={styles.row}>
        {action('A recoger', 'take-away', services.takeAway)}
        {action('Ror & Ar', 'payment', services.payAtTable)}
      </View>
    </View>
  );
}

/**
 * Equal flex gives both buttons of a row the same width, whatever their labels.
 */
const styles = StyleSheet.create({
  actions: { gap: Spacer.spacer8 },
  row: { flexDirection: 'row', gap: Spacer.spacer8 },
  action: { flex: 1 },
});
