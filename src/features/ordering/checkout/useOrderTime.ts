import { useState } from 'react';

import { clock } from '@/core/clock';
import { inMadrid } from '@/core/dates';
import { useAppStore } from '@/core/store';

import { basketShop } from '../basket/shop';
import { isOrderFixed } from './placeOrder';
import { deliveryTime, timeProblem } from './slots';

/** When people want their order, and whether it can still be had by then. */
export function useOrderTime(prepTime: number) {
  const store = useAppStore();
  const [wanted, setWanted] = useState(() => {
    const { slot } = store.getState().shoppingCart.data;
    // That of an order stands, also when people come back to it.
    return slot && isOrderFixed(store.getState())
      ? deliveryTime(slot, prepTime, clock.now()).toDate()
      : undefined;
  });
  const [problem, setProblem] = useState<string>();
  return {
    /** "HH:mm"; none for as soon as possible. */
    slot: wanted && inMadrid(wanted).format('HH:mm'),
    problem,
    choose: (slot: string) => {
      setWanted(deliveryTime(slot, prepTime, clock.now()).toDate());
      setProblem(undefined);
    },
    /** Why it can't be had, as of now. */
    check: () => {
      const { restaurantGU, flowType } = basketShop(store.getState());
      const asked = { horarioSf: restaurantGU?.horarioSf, flowType, prepTime, now: clock.now() };
      const found = restaurantGU && timeProblem(asked, wanted);
      setProblem(found);
      return found;
    },
  };
}
