import { useCallback } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import type { EcommerceOrder } from '../commerce';

/** Leads to an order. What people look for stays as it is: the order has its own service. */
export function useOpenOrder() {
  const navigation = useNavigation();
  return useCallback(
    ({ order_no: id }: EcommerceOrder) => navigation.navigate(SCREEN_NAMES.FINAL_SUMMARY, { id }),
    [navigation],
  );
}
