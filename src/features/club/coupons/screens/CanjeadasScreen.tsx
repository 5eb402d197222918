import { useState } from 'react';

import { type Coupon, TAB_CANJEADAS, usePromotions } from '../../promotions';
import { CouponList } from '../list/CouponList';
import { UsedCouponRow } from '../list/CouponRow';
import { SimpleModal } from '../SimpleModal';

/** Coupons that the member has used up. */
export function CanjeadasScreen() {
  const { tierLevel } = usePromotions();
  const [read, setRead] = useState<Coupon>();
  return (
    <>
      <CouponList
        tabName={TAB_CANJEADAS}
        emptyText="No tienes promociones canjeadas."
        renderCoupon={(coupon, imageSize) => (
          <UsedCouponRow
            coupon={coupon}
            imageSize={imageSize}
            level={tierLevel}
            onReadConditions={setRead}
          />
        )}
      />
      {read && <SimpleModal content={read.condicionesLegales} onClose={() => setRead(undefined)} />}
    </>
  );
}
