/*
 * Reports the cart to analytics: one event for its contents, sent again when the lines change, and
 * one registration for the visit to the screen. Both carry the same funnel data.
 */
import { useEffect, useEffectEvent } from 'react';

import { useRegisterEvent, useRegisterNavigation } from '@/core/analytics';
import { SCREEN_NAMES } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';

import type { CartLine } from '../basket/lines';
import { useRestaurant, useTAD } from '../store/accessors';
import { funnelOf } from '../store/funnel';

/** Writes what people see in their cart. */
export function useCartEvents(lines: CartLine[]) {
  const { flowType } = useTAD();
  const { restaurantId: transactionRestaurantID } = useRestaurant();
  const { registerEvent, getProductsEvent } = useRegisterEvent();
  const funnel = funnelOf(flowType, 'mi pedido');

  // An effect event reads the current funnel and restaurant without making them reasons to send
  // again.
  const see = useEffectEvent(() => {
    if (!funnel) return;
    registerEvent('view_cart', {
      transactionRestaurantID,
      ...funnel,
      currency: 'EUR',
      products: getProductsEvent(lines),
    });
  });
  // Compared by identity, so a caller that builds a new array on each render would send the event
  // each time.
  useEffect(() => see(), [lines]);

  useRegisterNavigation(SCREEN_NAMES.SHOPPING_CART, {
    eventName: flowType === FlowType.DELIVERY ? 'step2' : 'step3',
    transactionRestaurantID,
    ...funnel,
    processStepDescription: 'mi pedido',
  });
}
