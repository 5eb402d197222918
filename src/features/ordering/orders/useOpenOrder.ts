import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import type { FlowType } from '@/core/ordering/flowType';

import { useShoppingCart } from '../basket/useShoppingCart';
import type { EcommerceOrder } from '../commerce';
import { useTAD } from '../store/accessors';

/** Leads to an order. Its service is the current one from then on, unless a basket has its own. */
export function useOpenOrder() {
  const navigation = useNavigation();
  const { onSetFlowType } = useTAD();
  const { ispendingCart } = useShoppingCart();
  return (order: EcommerceOrder, service: FlowType) => {
    if (!ispendingCart) onSetFlowType(service);
    navigation.navigate(SCREEN_NAMES.FINAL_SUMMARY, { order });
  };
}
