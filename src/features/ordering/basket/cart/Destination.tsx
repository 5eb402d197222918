/*
 * Shows in the cart where the order is picked up or delivered, depending on the flow type, and
 * lets people change it. Both variants hand their change to the basket question as a callback; it
 * starts deleting the basket and leaves the cart without waiting for the deletion to finish.
 */
import { DeliveryInformation } from '@/Components/Molecules/DeliveryInformation';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useAppSelector } from '@/core/store';
import { addressFormat, formatPhoneNumber } from '@/core/text';

import { useTAD, useTakeaway } from '../../store/accessors';
import { useShoppingCart } from '../useShoppingCart';

/** Where the order is picked up, or where it goes. Another place means another basket. */
export const Destination = () =>
  useTAD().flowType === FlowType.TAKE_AWAY ? <PickUp /> : <Delivery />;

function PickUp() {
  const navigation = useNavigation();
  const { basketId, deleteDataBasket, onOpenModalShoppingCart } = useShoppingCart();
  // Without a restaurant the empty record stands in, so the card renders with an empty name
  // instead of failing.
  const { restaurantGU: restaurant = {} } = useTakeaway();
  const { nombre, direccionUbicacion, codigoPostal, localidad, telefono } = restaurant;

  const changeRestaurant = () => {
    // Replaces the cart in the history, so going back from the list of restaurants doesn't lead to
    // the basket that is being deleted.
    navigation.replace(SCREEN_NAMES.RESTAURANTS, { validatedPermissions: true });
    void deleteDataBasket(basketId);
  };
  return (
    <DeliveryInformation
      icon="take-away"
      title="Pedido a recoger"
      body={{
        iconLeft: 'shop',
        title: nombre ?? '',
        iconRight: 'edit',
        onPressIconRight: () => onOpenModalShoppingCart('CHANGE_RESTAURANT', changeRestaurant),
        description: addressFormat({
          street: direccionUbicacion,
          postalCode: codigoPostal,
          location: localidad,
        }),
        nOfLinesDesc: 1,
        phone: formatPhoneNumber(telefono, false),
        textLink: 'Más detalles',
        onPressLink: () =>
          navigation.push(SCREEN_NAMES.RESTAURANT_DETAIL, {
            id: restaurant.centroCostosSap ?? '',
            distance: restaurant.distance,
            prevroute: 'SHOPPING_CART',
          }),
      }}
    />
  );
}

/**
 * The card's `phone` line carries the address detail here, not a number. Without an address the
 * description is empty.
 */
function Delivery() {
  const navigation = useNavigation();
  const { basketId, deleteDataBasket, onOpenModalShoppingCart } = useShoppingCart();
  const address = useAppSelector(state => state.deliveryTakeaway.address);

  const changeAddress = () => {
    void deleteDataBasket(basketId);
    // The history is built anew with index 1 on top: people land on the new address, and going
    // back leads to the home screen, not to the cart.
    const routes = [{ name: SCREEN_NAMES.HOME }, { name: SCREEN_NAMES.NEW_ADDRESS }];
    navigation.reset({ index: 1, routes });
  };
  return (
    <DeliveryInformation
      icon="orders"
      title="Pedido a domicilio"
      body={{
        title: 'Dirección de entrega',
        iconRight: 'edit',
        onPressIconRight: () => onOpenModalShoppingCart('CHANGE_ADDRESS', changeAddress),
        iconDesc: 'pin',
        description: address?.formatted_address ?? '',
        nOfLinesDesc: 2,
        phone: address?.detail,
      }}
    />
  );
}
