/*
 * Builds the analytics records of an order. funnelOf gives the fields shared by every step, and
 * useProductEvents adds the dish, the restaurant and the currency before registering an event.
 */
import { useRegisterEvent } from '@/core/analytics';
import { centsToEuros } from '@/core/money';
import { FlowType } from '@/core/ordering/flowType';
import { useThemeContext } from '@/theme';

import { menuSelectedOf } from './lists';
import type { StoreMenuItem } from './service';
import { useStoreReader } from './shown';

/**
 * Partial, since a flow type without an entry means that nobody is ordering; funnelOf then returns
 * undefined and callers skip the record.
 */
const funnels: Partial<Record<FlowType, string>> = {
  [FlowType.DELIVERY]: 'delivery',
  [FlowType.TAKE_AWAY]: 'take away',
};

/** What every record of an order tells of its way; nothing while nobody orders. */
export const funnelOf = (flowType: FlowType, screen: string) => {
  const funnel = funnels[flowType];
  return (
    funnel && {
      processFunnelType: funnel,
      contentGroup1: funnel,
      contentGroup2: screen,
      contentScreenName: screen,
    }
  );
};

/** Writes what people look at in the menu, and what they take from it. */
export function useProductEvents() {
  const shown = useStoreReader();
  const { registerEvent } = useRegisterEvent();
  const brand = useThemeContext().name.toUpperCase();

  return {
    productOf: (item: StoreMenuItem, quantity: number) => {
      // Reads the shop when the event happens, not at render. With no category selected,
      // item_category is ''.
      const { menu, selectedCategoryId = '' } = shown();
      const category = menuSelectedOf(menu)?.categories?.[selectedCategoryId];
      // Prices are kept in cents and rounded before the conversion: 499.6 becomes 500, which is
      // written as 5 euros.
      return {
        item_brand: brand,
        item_category: category?.title?.translations?.es?.trim() ?? '',
        item_id: item.id,
        item_name: item.title?.translations?.es?.trim() ?? '',
        price: centsToEuros(Math.round(item.price ?? 0)),
        quantity,
      };
    },
    write: (event: string, screen: string, products: object) => {
      const { flowType, restaurantId } = shown();
      const funnel = funnelOf(flowType, screen);
      if (!funnel) return;
      // products is spread last, so a field of the same name in it wins over the shared ones.
      registerEvent(event, {
        transactionRestaurantID: restaurantId,
        ...funnel,
        currency: 'EUR',
        ...products,
      });
    },
  };
}
