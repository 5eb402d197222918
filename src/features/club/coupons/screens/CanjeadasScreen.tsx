/*
 * Lists the used coupons and opens the conditions of one of them over the list. The coupon whose
 * link was pressed is held in state: the modal is mounted while it is set, and closing clears it.
 */
import { useState } from 'react';

import { TAB_CANJEADAS } from '../names';
import type { Coupon } from '../types';
import { usePromotions } from '../usePromotions';
import { CouponList } from '../list/CouponList';
import { UsedCouponRow } from '../list/CouponRow';
import { SimpleModal } from '../notices/SimpleModal';

/** Coupons that the member has used up. */
export function CanjeadasScreen() {
  const { tierLevel } = usePromotions();
  // React keeps setRead the same function, so passing it on directly gives the memoised rows no
  // cause to render again.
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
