import { BRANDS, type BrandName } from '@/core/brands';
import { clock } from '@/core/clock';
import { SCREEN_NAMES } from '@/core/navigation';
import { type AppThunk, type RootState, unlessOver } from '@/core/store';
import { askAbout, isCompleted, ownCharges, payerOf } from '@/features/payments';
import { changeTheme, getThemeName } from '@/theme';

import { callerOf, type EcommerceBasketItem, type EcommerceOrder, isPaidOrder } from '../commerce';
import { openModalcart, tellBasketEnded } from '../store/dialog';
import { modalType } from '../store/modals';
import { isSameStore, type Shop } from '../store/shop';
import { getRestaurantThunk } from '../store/slice';
import { isBasketPending, isGone, registerBasketEnd } from './changeBasket';
import { type BasketContext, forgetContext, isTooOld, shopIn } from './context';
import { basketLinesSelector, previewOf } from './lines';
import { addProductToBasketThunk } from './operations';
import { paymentOrderOf } from './paymentOrder';
import { basketShop, brandNamed } from './shop';

interface Ended {
  basketId: string;
  /** Code of its brand. */
  brand?: string;
  shop: Shop;
  lines: EcommerceBasketItem[];
}

/** Whether people have begun another order. A basket that got none of the dishes at the last try is none. */
const hasOtherOrder = (state: RootState, ended: Shop) =>
  basketLinesSelector(state).length > 0 ||
  (isBasketPending(state) && !isSameStore(basketShop(state), ended));

/** A new basket with what one that is no more had. The menu on show stays. */
const fillAgain =
  ({ basketId, brand, shop: ended, lines }: Ended): AppThunk<Promise<void>> =>
  async (dispatch, getState, { baskets }) => {
    // Another window may have been about to pay it.
    const asked = baskets.orderOf(callerOf(getState(), brand), basketId);
    const order = await asked.catch(() => undefined);
    const isPaid = (await dispatch(paymentOf(basketId, order))) === 'paid';
    if (isPaid) return void dispatch(tellBasketEnded(ended, { order, isPaid }));
    const brandName = brandNamed(brand);
    if (brandName && brandName !== getThemeName(getState())) dispatch(changeTheme(brandName));
    const { flowType, restaurantId, address } = ended;
    const request = { storeId: restaurantId ?? '', channel: flowType };
    const { restaurantGU, menu } = await dispatch(getRestaurantThunk(request)).unwrap();
    if (hasOtherOrder(getState(), ended)) return;
    const shop = { flowType, restaurantId, restaurantGU, address, menu };
    const product = lines.map(({ product_id, quantity, c_ard_qualifiers, c_ard_masterID }) => ({
      product_id,
      quantity,
      c_ard_qualifiers,
      c_ard_masterID,
    }));
    const preview = product.map(line => previewOf(line, menu.items));
    await dispatch(addProductToBasketThunk({ product, preview, shop })).unwrap();
  };

/** So long people wait for what the back office knows of a payment. */
const LONGEST_MS = 5000;

/**
 * What is known of the payment of a basket's order, by whichever phone or window. The back office knows of
 * it also where the commerce service doesn't tell the order. Nothing while it can't be told.
 */
const paymentOf =
  (basketId: string, order?: EcommerceOrder): AppThunk<Promise<'paid' | 'unpaid' | void>> =>
  async (dispatch, getState, { payments }) => {
    if (order && isPaidOrder(order)) return 'paid';
    const ask = async () => {
      const own = (await ownCharges(payerOf(getState()))).filter(
        ({ next }) =>
          next.name === SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN &&
          next.params.basketId === basketId,
      );
      // The home leads to one that turns out to be paid.
      const ends = await Promise.all(own.map(charge => dispatch(askAbout(charge))));
      if (ends.some(end => end !== 'refused')) return undefined;
      const details = await payments.getDetails(await paymentOrderOf(basketId));
      return isCompleted(details) ? 'paid' : 'unpaid';
    };
    let timer: ReturnType<typeof setTimeout> | undefined;
    const end = new Promise<void>(resolve => (timer = setTimeout(resolve, LONGEST_MS)));
    return Promise.race([ask().catch(() => undefined), end]).finally(() => clearTimeout(timer));
  };

/**
 * For a basket that the phone remembers and the service has no more. The app may have closed between its
 * order and the payment: people hear of it, and can have their dishes back. Tells whether they are asked.
 */
export const offerUnpaid =
  (kept: BasketContext): AppThunk<Promise<boolean>> =>
  async (dispatch, getState, { baskets }) => {
    const { BASKET_ID: basketId, ON_CREATE } = kept;
    const { code: brand } = BRANDS[kept.BISSNESS_LINE as BrandName];
    const caller = callerOf(getState(), brand);
    const ask = (lines: EcommerceBasketItem[]) => {
      const filling = () => dispatch(fillAgain({ basketId, brand, shop: shopIn(kept), lines }));
      const recover = () => void unlessOver(filling()).catch(() => ask(lines));
      dispatch(openModalcart(modalType('ORDER_NOT_PAID', recover)));
    };
    try {
      const isOpen = await baskets.getBasket(caller, basketId).catch(failure => {
        if (!isGone(failure)) throw failure;
      });
      if (isOpen) return false;
      const order = await baskets.orderOf(caller, basketId);
      const payment = await dispatch(paymentOf(basketId, order));
      const lines = order?.product_items ?? kept.ORDERED_LINES ?? [];
      const isLate = isTooOld(ON_CREATE, caller.isLoggedIn, clock.now());
      // The phone remembers it until that is known.
      if (!payment && !isLate) return false;
      await forgetContext(basketId);
      if (payment !== 'unpaid' || !lines.length || isLate) return false;
      ask(lines);
      return true;
    } catch {
      // It is asked about again at the next start.
      return false;
    }
  };

registerBasketEnd(({ basketId = '', brand, shop, productList }, order) => async dispatch => {
  const payment = await dispatch(paymentOf(basketId, order));
  const lines = order?.product_items ?? productList;
  const canFill = payment === 'unpaid' && lines.length > 0 && !!shop?.restaurantId;
  return {
    order,
    isPaid: payment === 'paid',
    again: canFill ? () => dispatch(fillAgain({ basketId, brand, shop, lines })) : undefined,
  };
});
