/*
 * Shows the leisure tab as a filter bar above a list, both keyed by the same tab name, with one
 * open handler shared by the rows. The bar appears only when `ocio` holds something and no coupon
 * error is set.
 */
import { useEffect } from 'react';

import { TAB_OCIO } from '../names';
import { usePromotions } from '../usePromotions';
import { CouponFilters } from '../list/CouponFilters';
import { CouponList } from '../list/CouponList';
import { CouponRow } from '../list/CouponRow';
import { useOpenCoupon } from '../useOpenCoupon';

/** Discounts of the club's leisure partners. */
export function OcioScreen() {
  const open = useOpenCoupon(TAB_OCIO);
  const { ocio, codes, errorPromos, getCurrentFilters } = usePromotions();

  // Only the provinces of these coupons are offered.
  useEffect(() => getCurrentFilters(TAB_OCIO, codes), [codes, getCurrentFilters]);

  return (
    <>
      <CouponFilters tabName={TAB_OCIO} visible={ocio.length > 0 && !errorPromos} />
      <CouponList
        tabName={TAB_OCIO}
        renderCoupon={(coupon, imageSize) => (
          <CouponRow coupon={coupon} imageSize={imageSize} isBranded={false} onOpen={open} />
        )}
      />
    </>
  );
}
