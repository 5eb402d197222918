import { useCallback } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import { type Coupon, type TabName } from '../promotions';

/** Opens a coupon's sheet over the list. */
export function useOpenCoupon(tabName: TabName) {
  const navigation = useNavigation();
  return useCallback(
    (item: Coupon) => navigation.navigate(SCREEN_NAMES.PROMOTION_DETAIL, { tabName, item }),
    [navigation, tabName],
  );
}
