import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import { SCREEN_NAMES } from '@/core/navigation';

import { type Coupon, type TabName } from '../promotions';

type Navigation = NativeStackNavigationProp<Record<string, object | undefined>>;

/** Opens a coupon's sheet over the list. */
export function useOpenCoupon(tabName: TabName) {
  const navigation = useNavigation<Navigation>();
  return useCallback(
    (item: Coupon) => navigation.navigate(SCREEN_NAMES.PROMOTION_DETAIL, { tabName, item }),
    [navigation, tabName],
  );
}
