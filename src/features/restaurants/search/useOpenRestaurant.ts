import { useState } from 'react';

import { useFeatureFlags } from '@/core/featureFlags';
import { SCREEN_NAMES, useNavigation, waitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';

import { useCms, useShoppingCart, useTAD, useTakeaway } from '../../ordering';
import type { RestaurantRecord } from '../record';

/** Whether restaurants are opened to order from, rather than to read about. */
export function useTakeAwayMode() {
  const { takeAwayFlag } = useFeatureFlags();
  return useTAD().flowType === FlowType.TAKE_AWAY && takeAwayFlag.enable;
}

export function useOpenRestaurant() {
  const navigation = useNavigation();
  const takesAway = useTakeAwayMode();
  const cart = useShoppingCart();
  const { restaurantGU, getMenuByStoreId, onSetRestaurantGU } = useTakeaway();
  const { getCmsData } = useCms();
  const [isOpening, setIsOpening] = useState(false);

  const openDetail = ({ centroCostosSap: id = '', distance }: RestaurantRecord) =>
    navigation.navigate(SCREEN_NAMES.RESTAURANT_DETAIL, { id, distance });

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

  const openRestaurant = (restaurant: RestaurantRecord) => {
    if (!takesAway) return openDetail(restaurant);
    const { basketId } = cart;
    if (basketId && restaurantGU?.centroCostosSap !== restaurant.centroCostosSap)
      cart.onOpenModalShoppingCart('CHANGE_RESTAURANT', () => void order(restaurant, basketId));
    else void order(restaurant);
  };

  return { openDetail, openRestaurant, isOpening };
}
