/*
 * Fills a bottom sheet with the details of the order's delivery or pick-up. One flag picks the
 * content: delivery shows its place, waiting time and shipping cost, and take-away shows the
 * restaurant, preparation time and, where known, the distance. Times and cost come from the CMS
 * parameters, while changes and details go back to the parent through callbacks.
 */
import { type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { formatEuros } from '@/core/money';
import { type RestaurantRecord, useGeolocation } from '@/features/restaurants';
import { BorderRadius, Colors, Spacer, useThemeContext } from '@/theme';

import { useCms } from '../store/useCms';
import { DeliveryPlace, PickUpPlace } from './OrderPlace';

const { neutral } = Colors.general;

interface OrderInformationProps {
  isDelivery: boolean;
  restaurant?: RestaurantRecord;
  onChange: () => void;
  /**
   * Reached from the take-away content alone; delivery ignores it.
   */
  onDetails: () => void;
  /**
   * The parent holds the sheet's handle, as no prop here says whether the sheet is open.
   */
  ref: Ref<BottomSheetHandle>;
}

/** Where the order goes or is picked up, how long that takes, and the way to change it. */
export function OrderInformation({ ref, isDelivery, ...how }: OrderInformationProps) {
  // Both contents take the same props, so either fits. They are separate components, each with its
  // own hooks, so a change of isDelivery unmounts one and mounts the other instead of altering the
  // hook order.
  const Content = isDelivery ? Delivery : TakeAway;
  return (
    <BottomSheet ref={ref} closeButtonStyle={styles.close}>
      <View style={styles.content}>
        <Content {...how} />
      </View>
    </BottomSheet>
  );
}

type ContentProps = Pick<OrderInformationProps, 'restaurant' | 'onChange' | 'onDetails'>;

function Delivery({ onChange }: ContentProps) {
  const { getCmsDataParam } = useCms();
  const { name } = useThemeContext();
  // toLowerCase returns a plain string; the cast keeps the brand's literal type, so that the
  // parameter name built from it below can be checked. A name 'KIRO', for example, would ask for
  // 'costo_envio_kiro'.
  const brand = name.toLowerCase() as Lowercase<typeof name>;
  return (
    <>
      <DeliveryPlace onChange={onChange} />
      <View style={styles.tiles}>
        <Tile
          icon="clock"
          label="Tiempo de entrega"
          value={`${getCmsDataParam('delivery_waiting_time', '20-25')} min`}
        />
        <Tile
          icon="euro"
          label="Costo de envío"
          value={formatEuros(getCmsDataParam(`costo_envio_${brand}`))}
        />
      </View>
    </>
  );
}

function TakeAway({ restaurant, onChange, onDetails }: ContentProps) {
  const { getCmsDataParam } = useCms();
  const { hasLocationPermission } = useGeolocation();
  // The tile needs both the location permission and a distance other than 0; an absent restaurant
  // gives undefined and no tile. The number is shown with two decimals and a comma, so 1.256
  // becomes '1,26 km'.
  const distance = restaurant?.distance;
  return (
    <>
      <PickUpPlace restaurant={restaurant} onChange={onChange} onDetails={onDetails} />
      <View style={styles.tiles}>
        <Tile
          icon="dish"
          label="Tiempo de preparación"
          value={`${getCmsDataParam('ta_waiting', '20-25')} min`}
        />
        {hasLocationPermission && !!distance && (
          <Tile
            icon="walking"
            label="Distancia al local"
            value={`${distance.toFixed(2).replace('.', ',')} km`}
          />
        )}
      </View>
    </>
  );
}

/**
 * Tiles share the row's width equally, so the preparation time fills it when no distance is shown.
 */
const Tile = ({ icon, label, value }: Record<'icon' | 'label' | 'value', string>) => (
  <View style={styles.tile}>
    <Icon iconName={icon} fill={neutral[600]} />
    <Text.Body size="s" style={styles.centred}>
      {label}
    </Text.Body>
    <Text.Body size="l" strong style={styles.centred}>
      {value}
    </Text.Body>
  </View>
);

const styles = StyleSheet.create({
  close: { top: Spacer.spacer12 },
  content: {
    gap: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer16,
  },
  tiles: { flexDirection: 'row', gap: Spacer.spacer12 },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: Spacer.spacer4,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
    backgroundColor: neutral[200],
  },
  centred: { textAlign: 'center' },
});
