import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';

import { useShoppingCart } from '../basket/useShoppingCart';
import { DeliveryPlace, PickUpPlace } from '../shop/OrderPlace';
import { useTAD, useTakeaway } from '../store/accessors';

/** Where the order is picked up, or where it goes. Another place means another basket. */
export const Destination = () =>
  useTAD().flowType === FlowType.TAKE_AWAY ? <PickUp /> : <Delivery />;

function PickUp() {
  const navigation = useNavigation();
  const { basketId, deleteDataBasket, onOpenModalShoppingCart } = useShoppingCart('basketId');
  const { restaurantGU: restaurant } = useTakeaway();

  const changeRestaurant = () => {
    navigation.replace(SCREEN_NAMES.RESTAURANTS, { validatedPermissions: true });
    void deleteDataBasket(basketId);
  };
  return (
    <PickUpPlace
      restaurant={restaurant}
      onChange={() => onOpenModalShoppingCart('CHANGE_RESTAURANT', changeRestaurant)}
      onDetails={() =>
        navigation.push(SCREEN_NAMES.RESTAURANT_DETAIL, {
          id: restaurant?.centroCostosSap ?? '',
          distance: restaurant?.distance,
          prevroute: 'SHOPPING_CART',
        })
      }
    />
  );
}

function Delivery() {
  const navigation = useNavigation();
  const { basketId, deleteDataBasket, onOpenModalShoppingCart } = useShoppingCart('basketId');

  const changeAddress = () => {
    void deleteDataBasket(basketId);
    const routes = [{ name: SCREEN_NAMES.HOME }, { name: SCREEN_NAMES.NEW_ADDRESS }];
    navigation.reset({ index: 1, routes });
  };
  return (
    <DeliveryPlace onChange={() => onOpenModalShoppingCart('CHANGE_ADDRESS', changeAddress)} />
  );
}
