import type { PropsWithChildren } from 'react';

import { useAppSelector } from '@/core/store';
import { RestaurantTheme } from '@/theme';

import { ShopOnShow } from '../store/shown';
import { basketShop, shownBasketShop } from './shop';

/** For screens about the open basket: what stands inside reads its shop, and has its look. */
export const OfBasket = ({ children }: PropsWithChildren) => (
  <ShopOnShow value={shownBasketShop}>
    <RestaurantTheme brandId={useAppSelector(basketShop).restaurantGU?.marca}>
      {children}
    </RestaurantTheme>
  </ShopOnShow>
);
