import { useState } from 'react';

import { navigate, SCREEN_NAMES, useWaitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useUserSession } from '@/features/account';
import { useShoppingCart } from '@/features/ordering';
import { useGeolocation } from '@/features/restaurants';

/** Leads to the basket that was left, once its restaurant is there. */
export function useOpenBasket() {
  const { isLoggedIn } = useUserSession();
  const { basketService, getRestaurant, showBasketsBrand } = useShoppingCart('basketService');
  const { getLocation } = useGeolocation();
  const waitHere = useWaitHere();
  const [isOpening, setIsOpening] = useState(false);

  const openBasket = async () => {
    const isAwaited = waitHere();
    setIsOpening(true);
    if (isLoggedIn && basketService === FlowType.DELIVERY) await getLocation();
    // The position can take its time; by then the basket may be that of somebody who has left.
    if (isAwaited()) await getRestaurant();
    setIsOpening(false);
    if (!isAwaited()) return;
    showBasketsBrand();
    navigate(SCREEN_NAMES.SHOPPING_CART);
  };
  return { openBasket, isOpening };
}
