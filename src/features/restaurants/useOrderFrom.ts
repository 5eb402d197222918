import { useCallback, useState } from 'react';

import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { useCms, useShoppingCart, useTakeaway } from '@/features/ordering';

import type { RestaurantRecord } from './record';

/** Begins a take-away order at a restaurant. People are asked before another one's basket goes. */
export function useOrderFrom() {
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { ispendingCart, basketId, basketStore, ...cart } = useShoppingCart(
    'ispendingCart',
    'basketId',
    'basketStore',
  );
  const { deleteDataBasket, onOpenModalShoppingCart } = cart;
  const { readStore } = useTakeaway();
  const { getCmsData } = useCms();
  const [isOpening, setIsOpening] = useState(false);

  /** Once its menu is there. An open basket of another restaurant goes first, and stays with its own until then. */
  const order = useCallback(
    async (restaurant: RestaurantRecord, oldBasket?: { id?: string }) => {
      const isAwaited = waitHere();
      setIsOpening(true);
      const show = await readStore(restaurant, isAwaited);
      if (show) await getCmsData();
      const goOn = () => {
        if (!show || !isAwaited()) return;
        show();
        navigation.navigate(SCREEN_NAMES.ORDER_SCREEN, { restaurant });
      };
      if (oldBasket && show && isAwaited()) await deleteDataBasket(oldBasket.id, goOn);
      else goOn();
      setIsOpening(false);
    },
    [navigation, waitHere, readStore, getCmsData, deleteDataBasket],
  );

  const orderFrom = useCallback(
    (restaurant: RestaurantRecord) => {
      if (ispendingCart && basketStore !== restaurant.centroCostosSap)
        onOpenModalShoppingCart(
          'CHANGE_RESTAURANT',
          () => void order(restaurant, { id: basketId }),
        );
      else void order(restaurant);
    },
    [ispendingCart, basketId, basketStore, order, onOpenModalShoppingCart],
  );

  return { orderFrom, isOpening };
}
