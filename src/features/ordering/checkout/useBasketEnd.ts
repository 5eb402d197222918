import { useEffect } from 'react';

import { usePresent } from '@/core/clock/present';
import { useAppSelector } from '@/core/store';
import { useUserSession } from '@/features/account';

import { isLapsed } from '../basket/context';
import { useShoppingCart } from '../basket/useShoppingCart';
import { isOrderFixed } from './placeOrder';

/** Ends the open basket when its time is over: a member's wherever they are, a guest's at home. */
export function useBasketEnd(isAtHome: boolean) {
  const { isLoggedIn } = useUserSession();
  const { onCreate, ispendingCart, cartLoading, dropLapsedBasket } = useShoppingCart(
    'onCreate',
    'ispendingCart',
    'cartLoading',
  );
  const isOver = usePresent(
    now => ispendingCart && !!onCreate && isLapsed(onCreate, isLoggedIn, now),
    ispendingCart ? 'second' : 'minute',
  );
  const isOrdered = useAppSelector(isOrderFixed) || cartLoading;
  // A guest may still be paying for it on another screen.
  const mayDrop = (isAtHome || isLoggedIn) && !isOrdered;
  useEffect(() => {
    if (isOver && mayDrop) void dropLapsedBasket();
  }, [isOver, mayDrop, dropLapsedBasket]);
}
