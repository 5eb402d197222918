/*
 * Decides where each coupon goes: used, promotions, leisure or nowhere. A coupon is tested first
 * for being used up, then for having expired too long ago, then for its brand. Times are compared
 * as readings of the Madrid clock. The answer is left unaltered, as the open tabs receive copies.
 */
import { DAY, madridClock, readClock } from '@/core/dates/madridClock';

import {
  MULTIMARCA,
  OCIO_CATEGORY,
  PARTNERS,
  TAB_OCIO,
  TAB_PROMOS,
  VALID_BRANDS,
  VELARI,
} from '../names';
import type { Coupon, CouponsAnswer, PromotionsByTab } from '../types';

/** How long an expired coupon stays listed. */
const LISTED_DAYS = 15;

const startOfDay = (clock: number) => Math.floor(clock / DAY) * DAY;

/** Still valid on its last day. */
const isExpired = (coupon: Coupon, now: number) =>
  (readClock(coupon.fechaHasta) ?? now) < startOfDay(now);

function isRedeemed(coupon: Coupon, expired: boolean): boolean {
  const { categoria, vecesRedimible: allowed, vecesRedimido: used } = coupon;
  if (categoria === OCIO_CATEGORY || !used) return false;
  // Without a limit, or from a partner, a used coupon moves only once it has expired.
  if (allowed == null || categoria === PARTNERS) return expired;
  // Only equal counts: a coupon redeemed more often than allowed isn't used up.
  return used === allowed || (expired && used > allowed);
}

/**
 * A coupon that ended on 10 July is less than 16 days past the start of that day until 25 July is
 * over.
 */
const isStillListed = (coupon: Coupon, now: number) =>
  now - (readClock(coupon.fechaHasta) ?? now) < (LISTED_DAYS + 1) * DAY;

function newestFirst(coupons: Coupon[], now: number): Coupon[] {
  return coupons
    .map(coupon => ({ coupon, at: readClock(coupon.fechaUltimaRedencion) ?? now }))
    .sort((a, b) => b.at - a.at)
    .map(({ coupon }) => coupon);
}

/** Sorts the member's coupons into the tabs, and marks those that expired lately. */
export function getPromos(answer: CouponsAnswer | undefined, moment: Date): PromotionsByTab {
  const tabs: PromotionsByTab = { promos: [], ocio: [], canjeadas: [] };
  if (!Array.isArray(answer?.cupones)) return tabs;
  const now = madridClock(moment);
  for (const coupon of answer.cupones) {
    const disabled = isExpired(coupon, now);
    // Comes before the tests of age and brand, so a used coupon is kept however old it is.
    if (isRedeemed(coupon, disabled)) {
      tabs.canjeadas.push(coupon);
      continue;
    }
    if (disabled && !isStillListed(coupon, now)) continue;
    const tab = tabs[coupon.categoria === OCIO_CATEGORY ? TAB_OCIO : TAB_PROMOS];
    // VELARI is not among VALID_BRANDS, so these coupons must be caught before the brand test.
    if (coupon.isMultimarca || coupon.marca === MULTIMARCA)
      tab.push({ ...coupon, disabled, marca: VELARI, isMultimarca: true });
    else if (VALID_BRANDS.includes(coupon.marca)) tab.push({ ...coupon, disabled });
  }
  tabs.canjeadas = newestFirst(tabs.canjeadas, now);
  return tabs;
}
