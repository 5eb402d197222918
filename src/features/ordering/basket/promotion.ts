import { type AppDispatch, type AppThunk, unlessOver, whileSame } from '@/core/store';
import { type Coupon, getServicesValidatePromoTADThunk } from '@/features/club';
import { getZorvoId } from '@/features/payments';

import { basketAtHand } from './changeBasket';
import { addDiscountThunk } from './operations';
import { couponOrder } from './posLines';
import { clearTypePromo, showPromo } from './slice';

export interface PromotionCheck {
  Codigo: string | number;
  Descripcion?: string;
  promo: Coupon;
  /** "validate" when people choose the coupon. */
  type: string;
}

/** A member's name as it fits on the restaurant's ticket. */
const nameOf = ({ nombre = '', apellido1 = '' } = {}) =>
  `${nombre} ${apellido1}`.trim().slice(0, 29);

/** Lets the restaurant's point of sale say what a coupon takes off the order. */
export const validatePromo = ({
  Codigo,
  Descripcion,
  promo,
  type,
}: PromotionCheck): AppThunk<Promise<boolean>> =>
  whileSame(basketAtHand, async (dispatch, getState) => {
    const { isLoggedIn, contact, flatProfile: member } = getState().user;
    const customer = isLoggedIn ? contact.partnerId : await getZorvoId();
    const order = {
      ...couponOrder(getState(), {
        name: nameOf(member),
        phone: member?.telefono ?? '',
        customerId: String(customer ?? ''),
      }),
      Descuentos: [{ Codigo, Descripcion }],
    };
    const outcome = await dispatch(
      getServicesValidatePromoTADThunk({ type, promo, validatePromo: order }),
    );
    return getServicesValidatePromoTADThunk.fulfilled.match(outcome);
  });

/** Takes off the order what the point of sale has granted. */
export const applyDiscountEcommerce =
  (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    const { promotion, discount } = getState().shoppingCart.data.applyPromo;
    if (!promotion || !discount) return false;
    const outcome = await dispatch(
      addDiscountThunk({
        discount: { type: 'amount', value: -discount.Precio },
        item_text: promotion.nombrePromocion,
        level: 'order',
        promotion_id: String(promotion.numeroDeCupon),
      }),
    );
    return addDiscountThunk.fulfilled.match(outcome);
  };

/** So long the cart tells how a coupon fared. */
const OUTCOME_MS = 5000;
let endOfOutcome: ReturnType<typeof setTimeout> | undefined;

/** Takes a coupon that people have chosen off the order, if the restaurant takes it. */
export async function choosePromo(dispatch: AppDispatch, promo: Coupon) {
  // What the cart still tells of an earlier one ends here: its end would cut this one short.
  clearTimeout(endOfOutcome);
  const { numeroDeCupon: Codigo, descripcion: Descripcion } = promo;
  const check = { type: 'validate', promo, Codigo, Descripcion };
  if (await unlessOver(dispatch(validatePromo(check))))
    await unlessOver(dispatch(applyDiscountEcommerce()));
  clearTimeout(endOfOutcome);
  endOfOutcome = setTimeout(() => {
    dispatch(showPromo(false));
    dispatch(clearTypePromo());
  }, OUTCOME_MS);
}
