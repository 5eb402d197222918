/*
 * Shows the promotions tab: a filter bar, the coupon list and, as the list's footer, a teaser that
 * leads to the club screen. Two effects ask for what it needs, one for the tab's filters and one
 * for the teaser pictures. The rows share one open handler made for this tab.
 */
import { useEffect } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useUserSession } from '@/features/account';

import { TAB_PROMOS } from '../names';
import { usePromotions } from '../usePromotions';
import { CouponFilters } from '../list/CouponFilters';
import { CouponList } from '../list/CouponList';
import { CouponRow } from '../list/CouponRow';
import { Teaser } from '../list/Teaser';
import { useOpenCoupon } from '../useOpenCoupon';

/** The member's promotions in the brands' restaurants. */
export function PromosScreen() {
  const navigation = useNavigation();
  const { isLoggedIn } = useUserSession();
  const open = useOpenCoupon(TAB_PROMOS);
  const promotions = usePromotions();
  const { promos, tierLevel, errorPromos, getCurrentFilters, getTeaser } = promotions;

  // No province codes are passed here, so unlike the leisure tab this effect doesn't depend on
  // loaded coupons.
  useEffect(() => getCurrentFilters(TAB_PROMOS), [getCurrentFilters]);
  // A guest causes no request; signing in changes `isLoggedIn` and runs the effect again.
  useEffect(() => {
    if (isLoggedIn) void getTeaser();
  }, [getTeaser, isLoggedIn]);

  return (
    <>
      <CouponFilters tabName={TAB_PROMOS} visible={promos.length > 0 && !errorPromos} />
      <CouponList
        tabName={TAB_PROMOS}
        renderCoupon={(coupon, imageSize) => (
          <CouponRow coupon={coupon} imageSize={imageSize} level={tierLevel} onOpen={open} />
        )}
        footer={
          <Teaser
            data={promotions.teaser}
            level={tierLevel}
            loading={promotions.loadingTeaser}
            show={!promotions.errorTeaser}
            onPress={() => navigation.navigate(SCREEN_NAMES.EL_CLUB)}
          />
        }
      />
    </>
  );
}
