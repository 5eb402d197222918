import { useCallback } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import type { FlowType } from '@/core/ordering/flowType';
import { useAppStore } from '@/core/store';

import { isBasketPending } from '../basket/changeBasket';
import type { EcommerceOrder } from '../commerce';
import { useTAD } from '../store/accessors';

/** Leads to an order. Its service is the current one from then on, unless a basket has its own. */
export function useOpenOrder() {
  const navigation = useNavigation();
  const store = useAppStore();
  const { onSetFlowType } = useTAD();
  return useCallback(
    (order: EcommerceOrder, service: FlowType) => {
      if (!isBasketPending(store.getState())) onSetFlowType(service);
      navigation.navigate(SCREEN_NAMES.FINAL_SUMMARY, { id: order.order_no });
    },
    [navigation, store, onSetFlowType],
  );
}
