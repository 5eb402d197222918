/*
 * Shows the pick-up restaurant or the delivery address of the order and lets people swap it.
 * Either way the press only opens a modal, which is handed the action to run on agreement, so the
 * basket stays until then. For delivery that action starts the search again on a reset route
 * stack; for pick-up it swaps this screen for the restaurant search.
 */
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';

import { useSearchAnew } from '../basket/useSearchAnew';
import { useBasketActions, useShoppingCart } from '../basket/useShoppingCart';
import { DeliveryPlace, PickUpPlace } from '../shop/OrderPlace';
import { useTAD, useTakeaway } from '../store/accessors';
import { TAKE_AWAY_SEARCH } from '../store/shop';

/** Where the order is picked up, or where it goes. Another place means another basket. */
export function Destination() {
  const changeAddress = useChangeAddress();
  const isPickedUp = useTAD().flowType === FlowType.TAKE_AWAY;
  return isPickedUp ? <PickUp /> : <DeliveryPlace onChange={changeAddress} />;
}

function PickUp() {
  const navigation = useNavigation();
  const { basketId, deleteDataBasket, onOpenModalShoppingCart } = useShoppingCart('basketId');
  const { restaurantGU: restaurant } = useTakeaway();

  const changeRestaurant = () => {
    // The screen is left first and the deletion isn't waited for. The number comes from the render
    // that opened the modal, so it names the basket people were asked about.
    navigation.replace(SCREEN_NAMES.RESTAURANTS, TAKE_AWAY_SEARCH);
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

/** Asks before it gives up the basket for another address. */
export function useChangeAddress() {
  const { onOpenModalShoppingCart } = useBasketActions();
  const searchAnew = useSearchAnew();
  return () => onOpenModalShoppingCart('CHANGE_ADDRESS', searchAnew);
}
