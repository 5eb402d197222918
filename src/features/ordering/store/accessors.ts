import { useMemo } from 'react';

import type { FlowType } from '@/core/ordering/flowType';
import { save } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { showFailure } from '@/core/utils';

import type { RestaurantRecord } from '../../restaurants';
import { cartModal } from '../basket/modals';
import { openModal } from '../basket/slice';
import { getMenuByStoreIdThunk, setFlowType, setRestaurantGU } from './slice';
import { useWayOn } from './useWayOn';

export const FLOW_TYPE = 'FLOW_TYPE';

/** Take-away, delivery, or neither. */
export function useTAD() {
  const dispatch = useAppDispatch();
  const flowType = useAppSelector(state => state.deliveryTakeaway.flowType);
  return useMemo(
    () => ({
      flowType,
      onSetFlowType: (type: FlowType) => {
        void save(FLOW_TYPE, type);
        dispatch(setFlowType(type));
      },
    }),
    [dispatch, flowType],
  );
}

/** The restaurant that people order from, and its menu. */
export function useTakeaway() {
  const dispatch = useAppDispatch();
  const onValidateGeolocation = useWayOn();
  const {
    flowType: channel,
    restaurantGU,
    isLoading,
  } = useAppSelector(state => state.deliveryTakeaway);
  return {
    onValidateGeolocation,
    restaurantGU,
    loadingMenu: isLoading,
    onSetRestaurantGU: (restaurant: RestaurantRecord) => dispatch(setRestaurantGU(restaurant)),
    /** `then` runs once the menu is there. */
    getMenuByStoreId: async (storeId: string, then: () => void | Promise<void>) => {
      const outcome = await dispatch(getMenuByStoreIdThunk({ storeId, channel }));
      if (getMenuByStoreIdThunk.fulfilled.match(outcome)) await then();
      else await dispatch(showFailure(openModal(cartModal('GENERIC_ERROR'))));
    },
  };
}
