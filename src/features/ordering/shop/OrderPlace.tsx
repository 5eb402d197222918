/*
 * Two cards built on the same DeliveryInformation: one describes the restaurant that its caller
 * hands in, the other reads the delivery address from the shop on show. Neither keeps state, and a
 * press on the edit icon goes straight to onChange.
 */
import { DeliveryInformation } from '@/Components/Molecules/DeliveryInformation';
import { addressOf, phoneOf, type RestaurantRecord } from '@/features/restaurants';

import { useShownStore } from '../store/shown';

interface PickUpPlaceProps {
  restaurant?: RestaurantRecord;
  onChange: () => void;
  onDetails: () => void;
}

/** The restaurant where the order is picked up. */
export function PickUpPlace({ restaurant = {}, onChange, onDetails }: PickUpPlaceProps) {
  // With no restaurant the default {} stands in, so the title becomes '' and both helpers still
  // get a record.
  return (
    <DeliveryInformation
      icon="take-away"
      title="Pedido a recoger"
      body={{
        iconLeft: 'shop',
        title: restaurant.nombre ?? '',
        iconRight: 'edit',
        onPressIconRight: onChange,
        description: addressOf(restaurant),
        nOfLinesDesc: 1,
        phone: phoneOf(restaurant),
        textLink: 'Más detalles',
        onPressLink: onDetails,
      }}
    />
  );
}

/** The address that the order goes to. */
export function DeliveryPlace({ onChange }: { onChange: () => void }) {
  // Without an address the description falls back to '', while phone is simply left undefined.
  const address = useShownStore(shop => shop.address);
  return (
    <DeliveryInformation
      icon="orders"
      title="Pedido a domicilio"
      body={{
        title: 'Dirección de entrega',
        iconRight: 'edit',
        onPressIconRight: onChange,
        iconDesc: 'pin',
        description: address?.formatted_address ?? '',
        nOfLinesDesc: 2,
        phone: address?.detail,
      }}
    />
  );
}
