/*
 * Leads from a chosen restaurant to its order screen. `orderFrom` first finds out whether a
 * question about the basket is due; `order` then reads the store and the CMS data, and shows the
 * restaurant just before it navigates.
 */
import { useCallback, useState } from 'react';

import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useBasketActions, useCms, useTakeaway } from '@/features/ordering';

import type { RestaurantRecord } from './record';

/** Begins a take-away order at a restaurant. People are asked before another shop's basket goes. */
export function useOrderFrom() {
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { deleteDataBasket, onOpenModalShoppingCart, questionBefore } = useBasketActions();
  const { readStore } = useTakeaway();
  const { getCmsData } = useCms();
  const [isOpening, setIsOpening] = useState(false);

  /** Once its menu is there. Another shop's open basket goes first, and stays with its own until then. */
  const order = useCallback(
    async (restaurant: RestaurantRecord, isInstead = false) => {
      // Taken before the first wait and asked again after the reading, as people may have moved on
      // meanwhile.
      const isAwaited = waitHere();
      setIsOpening(true);
      const show = await readStore(restaurant, isAwaited);
      if (show) await getCmsData();
      // Does nothing if the store gave no `show` or nobody waits any more, so the screen doesn't
      // change unasked.
      const goOn = () => {
        if (!show || !isAwaited()) return;
        show();
        navigation.navigate(SCREEN_NAMES.ORDER_SCREEN, { restaurant });
      };
      // The deletion receives `goOn` as a callback, so here showing and navigating are left to it.
      // If the reading failed, the old basket isn't touched.
      if (isInstead && show && isAwaited()) await deleteDataBasket(undefined, goOn);
      else goOn();
      setIsOpening(false);
    },
    [navigation, waitHere, readStore, getCmsData, deleteDataBasket],
  );

  const orderFrom = useCallback(
    (restaurant: RestaurantRecord) => {
      const restaurantId = restaurant.centroCostosSap;
      const question = questionBefore({ flowType: FlowType.TAKE_AWAY, restaurantId });
      // Without a question the order starts directly and no basket is deleted.
      if (question) onOpenModalShoppingCart(question, () => void order(restaurant, true));
      else void order(restaurant);
    },
    [order, onOpenModalShoppingCart, questionBefore],
  );

  return { orderFrom, isOpening };
}
