import { useCallback, useState } from 'react';

import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { useCms, useShoppingCart, useTakeaway } from '@/features/ordering';

import type { RestaurantRecord } from './record';

/** Begins a take-away order at a restaurant. People are asked before another one's basket goes. */
export function useOrderFrom() {
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { basketId, deleteDataBasket, onOpenModalShoppingCart } = useShoppingCart('basketId');
  const { restaurantGU, getMenuByStoreId, onSetRestaurantGU } = useTakeaway();
  const { getCmsData } = useCms();
  const [isOpening, setIsOpening] = useState(false);

  /** Once its menu is there. An open basket of another restaurant goes first. */
  const order = useCallback(
    async (restaurant: RestaurantRecord, oldBasket?: string) => {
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
        if (oldBasket) await deleteDataBasket(oldBasket, goOn);
        else goOn();
      });
      setIsOpening(false);
    },
    [navigation, waitHere, getMenuByStoreId, onSetRestaurantGU, getCmsData, deleteDataBasket],
  );

  const place = restaurantGU?.centroCostosSap;
  const orderFrom = useCallback(
    (restaurant: RestaurantRecord) => {
      if (basketId && place !== restaurant.centroCostosSap)
        onOpenModalShoppingCart('CHANGE_RESTAURANT', () => void order(restaurant, basketId));
      else void order(restaurant);
    },
    [basketId, place, order, onOpenModalShoppingCart],
  );

  return { orderFrom, isOpening };
}
