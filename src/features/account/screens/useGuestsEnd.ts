import { FlowType } from '@/core/ordering/flowType';
import { KEY_ECOMMERCE_DATA, remove } from '@/core/storage';
import { useBasketActions, useTAD } from '@/features/ordering';

/**
 * What a guest has begun to order isn't the member's. It goes once somebody is let in: whoever mistypes
 * a password, or turns back before the club's terms, is the same guest as before.
 */
export function useGuestsEnd() {
  const { clearSesionCart } = useBasketActions();
  const { onSetFlowType } = useTAD();
  return async () => {
    clearSesionCart();
    onSetFlowType(FlowType.EMPTY);
    await remove(KEY_ECOMMERCE_DATA);
  };
}
