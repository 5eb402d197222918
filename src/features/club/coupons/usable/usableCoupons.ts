import type { BrandName } from '@/core/brands';
import { DAY, madridClock, readClock } from '@/core/dates/madridClock';

import { getBrandName, TAB_PROMOS } from '../names';
import type { Coupon, UsableCoupon } from '../types';

export type CouponChannel = 'POS' | 'Delivery' | 'Take-Away';

const isRedeemable = ({ vecesRedimible: allowed, vecesRedimido: used }: Coupon) =>
  allowed ? allowed - (used ?? 0) > 0 : typeof used === 'number' && used >= 0;

/** From a day before its first moment to a day after its last one. */
const isInForce = ({ fechaDesde, fechaHasta }: Coupon, now: number) =>
  (readClock(fechaDesde) ?? now) - now < DAY && now - (readClock(fechaHasta) ?? now) < DAY;

/** Whether a coupon is neither used up nor out of its time, wherever it is accepted. */
export const isGood = (coupon: Coupon, now: Date) =>
  isRedeemable(coupon) && isInForce(coupon, madridClock(now));

/** The coupons that a brand's restaurants accept now in a channel, as its screens show them. */
export function usableCoupons(
  coupons: Coupon[],
  { channel, themeName, now }: { channel: CouponChannel; themeName: BrandName; now: Date },
): UsableCoupon[] {
  const clock = madridClock(now);
  const marca = getBrandName(themeName);
  return coupons
    .filter(
      coupon =>
        coupon.canal?.toLowerCase().includes(channel.toLowerCase()) &&
        (coupon.isMultimarca || coupon.marca === marca) &&
        isRedeemable(coupon) &&
        isInForce(coupon, clock),
    )
    .map((coupon, i) => ({
      ...coupon,
      marca,
      brand: coupon.isMultimarca ? 'club' : themeName.toLowerCase(),
      id: `${coupon.codPromocion}-${i}`,
      tabName: TAB_PROMOS,
    }));
}
