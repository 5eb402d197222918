/*
 * Asks the point of sale what a coupon does to a ticket or an order, or applies it to the ticket.
 * The thunks take their services from the store's `extra`, and a refusal thrown there fails the
 * thunk. The two checks go through `latestOnly`; applying the coupon doesn't.
 */
import { createAppThunk, latestOnly } from '@/core/store';

import type { Coupon } from '../types';
import { type DiscountLine, getDiscountLine } from './discountLine';
import { getSchema, type TicketAnswer, type TicketRequest } from './requests';

export const getServicesValidatePromoThunk = latestOnly(
  createAppThunk<TicketAnswer, TicketRequest>(
    'validatePromo/get-preview-discount',
    (request, { extra }) => extra.couponChecks.validatePromo(getSchema(request)),
  ),
);

export const getServicesDiscountPromoThunk = createAppThunk<TicketAnswer, TicketRequest>(
  'discountPromo/get-promo-discount',
  (request, { extra }) => extra.couponDiscounts.discountPromo(getSchema(request)),
);

export interface OrderCouponCheck {
  /** The caller's step, "validate" when the member picks a coupon. */
  type: string;
  /**
   * Not sent: it comes back in the result, so that whoever keeps the discount knows its coupon.
   */
  promo: Coupon;
  /** The order, coupon included. */
  validatePromo: object;
}

export interface OrderCouponResult extends Pick<OrderCouponCheck, 'promo' | 'type'> {
  discount: DiscountLine;
}

/** Its results are kept with the basket. */
export const getServicesValidatePromoTADThunk = latestOnly(
  createAppThunk<OrderCouponResult, OrderCouponCheck>(
    'validatePromoTAD/validar-cupon',
    async ({ promo, type, validatePromo }, { extra }) => {
      const answer = await extra.couponChecks.validatePromoTAD(validatePromo);
      // Fails the thunk when the answer holds no order lines. Lines without a discount still
      // succeed, with a price of 0.
      return { promo, type, discount: getDiscountLine(answer) };
    },
  ),
);
