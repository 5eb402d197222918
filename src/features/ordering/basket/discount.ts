// The commerce service holds a coupon's discount as a fixed sum, whatever becomes of the lines. What is due
// for them only the point of sale can say.
import { createAction } from '@reduxjs/toolkit';

import { eurosToCents } from '@/core/money';
import { createAppThunk, isEqual, latestInState, type RootState, whileSame } from '@/core/store';
import { askDiscount, type Coupon, type DiscountLine, findCoupon } from '@/features/club';

import type { EcommerceBasket } from '../commerce';
import {
  type Api,
  basketAtHand,
  basketFound,
  changeBasket,
  inTurn,
  openBasketId,
  orderMade,
  readBasket,
  told,
} from './changeBasket';
import { couponOrder, discountCents } from './posLines';
import { basketShop } from './shop';

/** What the point of sale takes off for a coupon. */
export interface Grant {
  promotion: Coupon;
  discount: DiscountLine;
}

/** The basket has just that discount. */
export const discountConfirmed = createAction<Grant>('shoppingCart/discountConfirmed');
/** The discount of the coupon with this number is about to make way for its new one. */
export const discountOwed = createAction<string>('shoppingCart/discountOwed');
/** The order is without its coupon, and people hear of it. */
export const refusePromo = createAction('shoppingCart/refusePromo');

type Contents = Partial<EcommerceBasket>;

const basketIn = ({ shoppingCart }: RootState): Contents => shoppingCart.data.orderEcommerce ?? {};

/** The number of the basket's coupon, empty where nobody knows it; nothing without one. */
export function couponAtHand(state: RootState): string | undefined {
  const { promotion, owed } = state.shoppingCart.data.applyPromo;
  const [discount] = basketIn(state).order_price_adjustments ?? [];
  if (!discount) return owed;
  return discount.promotion_id ?? owed ?? String(promotion?.numeroDeCupon ?? '');
}

/** All of the lines that a discount may depend on, as a text to compare. */
const linesOf = ({ product_items = [] }: Contents) =>
  product_items
    .map(({ product_id, quantity, base_price, c_ard_qualifiers = '[]' }) =>
      [quantity, product_id, base_price, c_ard_qualifiers].join(' '),
    )
    .sort()
    .join();

/** Whether a basket's discount, if it has one, is still that of `checked`, for the same lines. */
export const isAsChecked = (basket: Contents, checked: Contents) =>
  !discountCents(basket) ||
  (discountCents(basket) === discountCents(checked) && linesOf(basket) === linesOf(checked));

/** What the point of sale would be asked about. Nothing while lines are on their way: they are no answer yet. */
export const linesAtHand = (state: RootState) =>
  state.shoppingCart.data.changes.length ? undefined : linesOf(basketIn(state));

const questionIn = (state: RootState) => [couponAtHand(state), linesAtHand(state)];

/** The service takes off no more than the dishes cost. */
const hasSum = (basket: Contents, { discount }: Grant) =>
  [-discount.Precio, Math.min(-discount.Precio, basket.product_sub_total ?? Infinity)]
    .map(eurosToCents)
    .includes(discountCents(basket));

// The next two are for a call whose turn it is.

async function addDiscount(api: Api, { promotion, discount }: Grant) {
  const number = String(promotion.numeroDeCupon);
  const basket = await changeBasket(api, openBasketId(api), {
    send: (caller, id) =>
      api.extra.baskets.addDiscount(caller, id, {
        discount: { type: 'amount', value: -discount.Precio },
        item_text: promotion.nombrePromocion,
        level: 'order',
        promotion_id: number,
      }),
    isMade: now =>
      !!now.order_price_adjustments?.some(({ promotion_id }) => promotion_id === number),
  });
  api.dispatch(basketFound(basket));
}

async function deleteDiscount(api: Api) {
  const { order_price_adjustments: taken = [] } = basketIn(api.getState());
  for (const { price_adjustment_id: own } of taken) {
    const basket = await changeBasket(api, openBasketId(api), {
      send: (caller, id) => api.extra.baskets.deleteDiscount(caller, id, own),
      isMade: now =>
        !now.order_price_adjustments?.some(({ price_adjustment_id: id }) => id === own),
    });
    api.dispatch(basketFound(basket));
  }
}

/** `lines` are those that it was granted for. */
export const addDiscountThunk = whileSame(
  basketAtHand,
  createAppThunk<void, Grant & { lines?: string }>('shoppingCart/addDiscount', (grant, api) =>
    inTurn(api, () => addDiscount(api, grant)),
  ),
);

/** Takes off whichever discount the basket has when its turn comes: it may have been renewed by then. */
export const deleteDiscountThunk = whileSame(
  basketAtHand,
  createAppThunk<void, void>('shoppingCart/deleteDiscount', (_, api) =>
    told(
      api,
      inTurn(api, async () => {
        if (api.getState().shoppingCart.data.isUnsure) await readBasket(api);
        await deleteDiscount(api);
      }),
    ),
  ),
);

/** `due`: the basket has the discount that is due for its lines, if any. `refused`: its coupon has come off. */
export type Renewal = 'due' | 'refused';

/** Nothing when the basket has changed before the point of sale's answer could count. */
async function renew(api: Api): Promise<Renewal | undefined> {
  const { dispatch, getState } = api;
  const asked = getState();
  const number = couponAtHand(asked);
  if (number === undefined || orderMade(asked) || linesAtHand(asked) === '') return 'due';
  if (!linesAtHand(asked)) return undefined;
  // The point of sale would refuse for no fault of the coupon's.
  if (!basketShop(asked).restaurantGU) throw { message: 'Missing restaurant data' };
  const promotion = await dispatch(findCoupon(number));
  const discount = promotion && (await dispatch(askDiscount(couponOrder(asked, promotion))));
  const grant = promotion && discount && { promotion, discount };

  const isAnswered = () => isEqual(questionIn(getState()), questionIn(asked));
  const confirm = () => {
    if (!grant || !isAnswered() || !hasSum(basketIn(getState()), grant)) return undefined;
    dispatch(discountConfirmed(grant));
    return 'due' as const;
  };
  const change = async () => {
    // A late answer finds that people have gone on without waiting for it.
    if (orderMade(getState())) return 'due';
    await readBasket(api);
    if (!isAnswered()) return undefined;
    if (!grant) {
      await deleteDiscount(api);
      dispatch(refusePromo());
      return 'refused';
    }
    if (!hasSum(basketIn(getState()), grant)) {
      dispatch(discountOwed(number));
      await deleteDiscount(api);
      await addDiscount(api, grant);
    }
    return confirm();
  };
  // Dishes don't wait for the point of sale: only the change takes the basket's turn.
  return confirm() ?? inTurn(api, change);
}

const MOST_TRIES = 3;

/**
 * Gives the basket the discount that the point of sale grants for its lines as they are, or takes off a
 * coupon that is refused or no longer the member's. Fails where that can't be told, or the basket can't be
 * changed; the coupon is then kept for another try.
 */
export const renewDiscountThunk = latestInState(
  whileSame(
    basketAtHand,
    createAppThunk<Renewal, void>('shoppingCart/renewDiscount', async (_, api) => {
      for (let tries = 0; tries < MOST_TRIES; tries += 1) {
        const renewal = await renew(api);
        if (renewal) return renewal;
      }
      throw { message: 'The basket keeps changing' };
    }),
  ),
);
