/*
 * Draws one card for the order's destination: the restaurant for take-away, the delivery address
 * otherwise, with the waiting time below.
 */
import { DeliveryInformation } from '@/Components/Molecules/DeliveryInformation';
import { addressOf, phoneOf } from '@/features/restaurants';

import { useTakeaway } from '../store/accessors';
import { useShownStore } from '../store/shown';

interface DestinationProps {
  isTakeaway: boolean;
  /** Minutes, such as "20-30". */
  waiting: string;
  /** Absent once it can't be changed. */
  onChange?: () => void;
}

/** Where the order at hand goes, or where it is picked up, and how long that takes. */
export function Destination({ isTakeaway, waiting, onChange }: DestinationProps) {
  // The empty default keeps the card drawable before a restaurant is known; its name is then an
  // empty string.
  const { restaurantGU: restaurant = {} } = useTakeaway();
  const address = useShownStore(shop => shop.address);
  // Shared by both cards. Without `onChange` the icon and its handler are both undefined, so no
  // edit button is offered.
  const change = {
    iconRight: onChange && 'edit',
    onPressIconRight: onChange,
    nOfLinesDesc: 2,
  };
  // A waiting time of "20-30" reads "20-30 min". Each card adds its own title to this footer.
  const time = { icon: 'clock', subtitle: `${waiting} min` };
  return isTakeaway ? (
    <DeliveryInformation
      icon="take-away"
      title="Pedido a recoger"
      body={{
        ...change,
        subtitle: 'Restaurante',
        iconLeft: 'shop',
        title: restaurant.nombre ?? '',
        description: addressOf(restaurant),
        phone: phoneOf(restaurant),
      }}
      footer={{ ...time, title: 'Tiempo de preparación' }}
    />
  ) : (
    <DeliveryInformation
      icon="orders"
      title="Pedido a domicilio"
      body={{
        ...change,
        title: 'Dirección de entrega',
        iconDesc: 'pin',
        description: address?.formatted_address ?? '',
        phone: address?.detail,
      }}
      footer={{ ...time, title: 'Tiempo de entrega:' }}
    />
  );
}
