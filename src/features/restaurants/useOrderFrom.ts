import { useState } from 'react';

import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';

import { useCms, useShoppingCart, useTakeaway } from '../ordering';
import type { RestaurantRecord } from './record';

/** Begins a take-away order at a restaurant. People are asked before another one's basket goes. */
export function useOrderFrom() {
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const cart = useShoppingCart();
  const { restaurantGU, getMenuByStoreId, onSetRestaurantGU } = useTakeaway();
  const { getCmsData } = useCms();
  const [isOpening, setIsOpening] = useState(false);

  /** Once its menu is there. An open basket of another restaurant goes first. */
  const order = async (restaurant: RestaurantRecord, oldBasket?: string) => {
    const isAwaited = waitHere();
    const goOn = () => {
      if (!isAwaited()) return;
      onSetRestaurantGU(restaurant);
      navigation.navigate(SCREEN_NAMES.ORDER_SCREEN, { restaurant });
    };
    setIsOpening(true);
    await getMenuByStoreId(restaurant.centroCostosSap ?? '', async () => {
      await getCmsData();
      if (!isAwaited()) return;
      if (oldBasket) await cart.deleteDataBasket(oldBasket, goOn);
      else goOn();
    });
    setIsOpening(false);
  };

  const orderFrom = (restaurant: RestaurantRecord) => {
    const { basketId } = cart;
    if (basketId && restaurantGU?.centroCostosSap !== restaurant.centroCostosSap)
      cart.onOpenModalShoppingCart('CHANGE_RESTAURANT', () => void order(restaurant, basketId));
    else void order(restaurant);
  };

  return { orderFrom, isOpening };
}
