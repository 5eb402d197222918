import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';

import { searchFor } from '../store/shop';
import { useStoreReader } from '../store/shown';
import { setAddress, setFlowType } from '../store/slice';
import { useBasketActions } from './useShoppingCart';

/** Gives the open basket up for another restaurant, or address, in the service of the shop on show. */
export function useSearchAnew() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const shown = useStoreReader();
  const { deleteDataBasket } = useBasketActions();
  return () => {
    const { flowType, address } = shown();
    void deleteDataBasket();
    // The search begins with what people had.
    dispatch(setFlowType(flowType));
    dispatch(setAddress(address));
    const routes = [{ name: SCREEN_NAMES.HOME }, searchFor(flowType)];
    navigation.reset({ index: 1, routes });
  };
}
