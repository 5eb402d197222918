/*
 * Puts a shop's menu on show, if it isn't there yet, and then opens the order screen.
 */
import { navigate, SCREEN_NAMES } from '@/core/navigation';
import type { AppThunk } from '@/core/store';

import { isSameStore, type Shop } from './shop';
import { openStore, shopOfMenu } from './slice';

/** Leads to what a shop sells; home where that isn't known. */
export const showMenuOf =
  (shop?: Shop): AppThunk =>
  (dispatch, getState) => {
    const restaurant = shop?.menu && shop.restaurantGU;
    if (!restaurant) return navigate(SCREEN_NAMES.HOME);
    const held = shopOfMenu(getState());
    // Opening the same shop again would move the selected category back to the first. Addresses
    // are compared by reference, so an equal copy opens it anew.
    if (!isSameStore(held, shop) || held.address !== shop.address)
      dispatch(openStore({ ...shop, restaurantGU: restaurant }));
    navigate(SCREEN_NAMES.ORDER_SCREEN, { restaurant });
  };
