import { clock } from '@/core/clock';
import type { AppThunk } from '@/core/store';

import { getPromos } from '../rules/classification';
import { promotionsSelector } from '../slice';
import type { Coupon, PromotionsByTab } from '../types';
import { type DiscountLine, getDiscountLine } from './discountLine';
import { isRefusal } from './services';
import { isGood } from './usableCoupons';

/** The member's coupon of that number; nothing when they have it no more. Fails when that can't be told. */
export const findCoupon =
  (number: string): AppThunk<Promise<Coupon | undefined>> =>
  async (_dispatch, getState, { promotions }) => {
    const among = ({ promos }: PromotionsByTab) =>
      promos.find(coupon => String(coupon.numeroDeCupon) === number && isGood(coupon, clock.now()));
    const known = among(promotionsSelector(getState()));
    if (known) return known;
    // The phone's list may be missing, or older than the coupon.
    const member = getState().user.flatProfile?.numeroSocio;
    if (!member) return undefined;
    return among(getPromos(await promotions.getPromotions(member), clock.now()));
  };

/**
 * What the point of sale takes off an order for the coupon that it names; nothing when it refuses, or takes
 * nothing off. Fails when it doesn't tell.
 */
export const askDiscount =
  (order: object): AppThunk<Promise<DiscountLine | undefined>> =>
  async (_dispatch, _getState, { couponChecks }) => {
    try {
      const line = getDiscountLine(await couponChecks.validatePromoTAD(order));
      return line.Precio ? line : undefined;
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
      return undefined;
    }
  };
