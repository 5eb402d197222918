/*
 * Gives a callback that opens a coupon's detail by tab and number, and that changes only with the
 * tab or the navigation object.
 */
import { useCallback } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import type { Coupon, FilteredTab } from './types';

/** Opens a coupon's sheet over the list. */
export function useOpenCoupon(tabName: FilteredTab) {
  const navigation = useNavigation();
  return useCallback(
    ({ numeroDeCupon }: Coupon) =>
      navigation.navigate(SCREEN_NAMES.PROMOTION_DETAIL, { tabName, id: String(numeroDeCupon) }),
    [navigation, tabName],
  );
}
