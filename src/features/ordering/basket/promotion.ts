import { type AppDispatch, type AppThunk, unlessOver, whileSame } from '@/core/store';
import { type Coupon, getServicesValidatePromoTADThunk } from '@/features/club';

import { basketAtHand } from './changeBasket';
import { addDiscountThunk, linesAtHand } from './discount';
import { couponOrder } from './posLines';
import { endPromoOutcome } from './slice';

/** Lets the restaurant's point of sale say what a coupon takes off the order, and takes that off. */
const applyPromo = (promo: Coupon): AppThunk<Promise<void>> =>
  whileSame(basketAtHand, async (dispatch, getState) => {
    const lines = linesAtHand(getState());
    const validatePromo = couponOrder(getState(), promo);
    const outcome = await dispatch(
      getServicesValidatePromoTADThunk({ type: 'validate', promo, validatePromo }),
    );
    if (!getServicesValidatePromoTADThunk.fulfilled.match(outcome)) return;
    await dispatch(
      addDiscountThunk({ promotion: promo, discount: outcome.payload.discount, lines }),
    );
  });

/** So long the cart tells how a coupon fared. */
const OUTCOME_MS = 5000;
let endOfOutcome: ReturnType<typeof setTimeout> | undefined;

/** Takes a coupon that people have chosen off the order, if the restaurant takes it. */
export async function choosePromo(dispatch: AppDispatch, promo: Coupon) {
  // What the cart still tells of an earlier one ends here: its end would cut this one short.
  clearTimeout(endOfOutcome);
  await unlessOver(dispatch(applyPromo(promo)));
  clearTimeout(endOfOutcome);
  endOfOutcome = setTimeout(() => dispatch(endPromoOutcome()), OUTCOME_MS);
}
