/*
 * Decides what a press on a restaurant does: start an order at once, or show its details. The
 * order flow and a feature flag decide together, while the details are told of the flow alone.
 */
import { useCallback } from 'react';

import { useFeatureFlags } from '@/core/featureFlags';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useTAD } from '@/features/ordering';

import type { RestaurantRecord } from '../record';
import { useOrderFrom } from '../useOrderFrom';

/** Whether restaurants are opened to order from, rather than to read about. */
export function useTakeAwayMode() {
  const { takeAwayFlag } = useFeatureFlags();
  return useTAD().flowType === FlowType.TAKE_AWAY && takeAwayFlag.enable;
}

export function useOpenRestaurant() {
  const navigation = useNavigation();
  const takesAway = useTakeAwayMode();
  // Doesn't look at the flag. With the flag off in the take-away flow, `openRestaurant` leads to
  // the details, which still receive `takesAway: true`.
  const isOrdering = useTAD().flowType === FlowType.TAKE_AWAY;
  const { orderFrom, isOpening } = useOrderFrom();

  const openDetail = useCallback(
    ({ centroCostosSap: id = '', distance }: RestaurantRecord) =>
      navigation.navigate(SCREEN_NAMES.RESTAURANT_DETAIL, {
        id,
        distance,
        ...(isOrdering && { takesAway: true }),
      }),
    [navigation, isOrdering],
  );

  return { openDetail, openRestaurant: takesAway ? orderFrom : openDetail, isOpening };
}
