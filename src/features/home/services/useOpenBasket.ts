import { useState } from 'react';

import { navigate, SCREEN_NAMES, useWaitHere } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { useCms, useShoppingCart } from '@/features/ordering';
import { useGeolocation } from '@/features/restaurants';

/** Leads to the basket that was left, once its restaurant is there. */
export function useOpenBasket() {
  const { isLoggedIn } = useUserSession();
  const { previousCustomerBasket, getRestaurant, showBasketsBrand } =
    useShoppingCart('previousCustomerBasket');
  const { getCmsDataParam } = useCms();
  const { getLocation } = useGeolocation();
  const waitHere = useWaitHere();
  const [isOpening, setIsOpening] = useState(false);

  const openBasket = async () => {
    const [basket] = previousCustomerBasket.response;
    const method = basket?.shipments?.[0]?.shipping_method?.id;
    const isAwaited = waitHere();
    setIsOpening(true);
    if (isLoggedIn && method === getCmsDataParam('shippingmethoddelivery')) await getLocation();
    // The position can take its time; by then the basket may be that of somebody who has left.
    if (isAwaited()) await getRestaurant(isLoggedIn ? basket?.c_ard_idStore : undefined);
    setIsOpening(false);
    if (!isAwaited()) return;
    showBasketsBrand();
    navigate(SCREEN_NAMES.SHOPPING_CART);
  };
  return { openBasket, isOpening };
}
