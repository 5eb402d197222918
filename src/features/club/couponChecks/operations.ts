/*
 * Wraps the coupon services in thunks that turn a ticket or an order into a preview or a discount.
 * The ticket thunks build their body with getSchema and return the answer as it came. The order
 * thunk sends its body untouched and boils the answer down to a discount line. In all three a
 * failure goes through handleError and becomes the rejected value.
 */
import { handleError } from '@/core/errors';
import { createAppThunk, latestOnly } from '@/core/store';

import type { Coupon } from '../promotions';
import { type DiscountLine, getDiscountLine } from './discountLine';
import { getSchema, type TicketAnswer, type TicketRequest } from './requests';

export const getServicesValidatePromoThunk = latestOnly(
  createAppThunk<TicketAnswer, TicketRequest>(
    'validatePromo/get-preview-discount',
    async (request, { extra, rejectWithValue }) => {
      try {
        // The await matters: without it a rejected promise would leave the try block before the
        // catch could turn it into a rejected value. An error thrown by getSchema takes the same
        // path.
        return await extra.couponChecks.validatePromo(getSchema(request));
      } catch (failure) {
        return rejectWithValue(handleError(failure));
      }
    },
  ),
);

export const getServicesDiscountPromoThunk = createAppThunk<TicketAnswer, TicketRequest>(
  'discountPromo/get-promo-discount',
  async (request, { extra, rejectWithValue }) => {
    try {
      return await extra.couponDiscounts.discountPromo(getSchema(request));
    } catch (failure) {
      return rejectWithValue(handleError(failure));
    }
  },
);

export interface OrderCouponCheck {
  /** The caller's step, "validate" when the member picks a coupon. */
  type: string;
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
    async ({ promo, type, validatePromo }, { extra, rejectWithValue }) => {
      try {
        const answer = await extra.couponChecks.validatePromoTAD(validatePromo);
        // The coupon and the step travel back with the discount, so whoever stores the result
        // knows what it belongs to. An empty answer is read as an object without fields.
        return { promo, type, discount: getDiscountLine(answer ?? {}) };
      } catch (failure) {
        return rejectWithValue(handleError(failure));
      }
    },
  ),
);
