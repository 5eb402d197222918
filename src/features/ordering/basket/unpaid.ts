import { BRANDS, type BrandName } from '@/core/brands';
import { clock } from '@/core/clock';
import { SCREEN_NAMES } from '@/core/navigation';
import { type AppThunk, unlessOver } from '@/core/store';
import { askAbout, ownCharges, payerOf } from '@/features/payments';
import { changeTheme, getThemeName } from '@/theme';

import { callerOf, type EcommerceBasketItem, type EcommerceOrder, isPaidOrder } from '../commerce';
import { openModalcart, tellBasketEnded } from '../store/dialog';
import { modalType } from '../store/modals';
import type { Shop } from '../store/shop';
import { getRestaurantThunk, openStore } from '../store/slice';
import { isGone, registerWayBack } from './changeBasket';
import { type BasketContext, forgetContext, isTooOld, shopIn } from './context';
import { previewOf } from './lines';
import { addProductToBasketThunk } from './operations';
import { brandNamed } from './shop';

interface Ended {
  basketId: string;
  /** Code of its brand. */
  brand?: string;
  shop: Shop;
  lines: EcommerceBasketItem[];
}

/** A new basket with what one that is no more had, in front of the menu that it came from. */
const fillAgain =
  ({ basketId, brand, shop: ended, lines }: Ended): AppThunk<Promise<void>> =>
  async (dispatch, getState, { baskets }) => {
    // Another window may have been about to pay it.
    const asked = baskets.orderOf(callerOf(getState(), brand), basketId);
    const order = await asked.catch(() => undefined);
    if (order && isPaidOrder(order)) return void dispatch(tellBasketEnded(ended, order));
    const brandName = brandNamed(brand);
    if (brandName && brandName !== getThemeName(getState())) dispatch(changeTheme(brandName));
    const { flowType, restaurantId, address } = ended;
    const request = { storeId: restaurantId ?? '', channel: flowType };
    const { restaurantGU, menu } = await dispatch(getRestaurantThunk(request)).unwrap();
    const shop = { flowType, restaurantId, restaurantGU, address, menu };
    dispatch(openStore(shop));
    const product = lines.map(({ product_id, quantity, c_ard_qualifiers, c_ard_masterID }) => ({
      product_id,
      quantity,
      c_ard_qualifiers,
      c_ard_masterID,
    }));
    const preview = product.map(line => previewOf(line, menu.items));
    await dispatch(addProductToBasketThunk({ product, preview, shop })).unwrap();
  };

/** What an order has that nobody has paid, nor may have. */
const unpaidLines =
  (order?: EcommerceOrder): AppThunk<Promise<EcommerceBasketItem[]>> =>
  async (dispatch, getState) => {
    if (!order || isPaidOrder(order)) return [];
    const charges = (await ownCharges(payerOf(getState()))).filter(
      ({ next }) =>
        next.name === SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN &&
        next.params.order.order_no === order.order_no,
    );
    const ends = await Promise.all(charges.map(charge => dispatch(askAbout(charge))));
    // The home leads to one that turns out to be paid.
    return ends.every(end => end === 'refused') ? (order.product_items ?? []) : [];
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
      const lines = await dispatch(unpaidLines(await baskets.orderOf(caller, basketId)));
      await forgetContext();
      if (!lines.length || isTooOld(ON_CREATE, caller.isLoggedIn, clock.now())) return false;
      ask(lines);
      return true;
    } catch {
      // It is asked about again at the next start.
      return false;
    }
  };

registerWayBack(({ basketId = '', brand, shop, productList }, order) => async dispatch => {
  const lines = order
    ? await dispatch(unpaidLines({ product_items: productList, ...order }))
    : productList;
  if (!lines.length || !shop?.restaurantId) return undefined;
  return () => dispatch(fillAgain({ basketId, brand, shop, lines }));
});
