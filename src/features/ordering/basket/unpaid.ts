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
import { isGone } from './changeBasket';
import { type BasketContext, forgetContext, isTooOld, shopIn } from './context';
import { previewOf } from './lines';
import { addProductToBasketThunk } from './operations';

/** A new basket with what an order had, in front of the menu that it came from. */
const fillAgain =
  (
    lines: EcommerceBasketItem[],
    { flowType, restaurantId, address }: Shop,
  ): AppThunk<Promise<void>> =>
  async dispatch => {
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
    await dispatch(addProductToBasketThunk({ product, preview, shop }));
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
    const { BASKET_ID, ON_CREATE } = kept;
    const brandName = kept.BISSNESS_LINE as BrandName;
    const shop = shopIn(kept);
    const caller = callerOf(getState(), BRANDS[brandName].code);
    const readOrder = () => baskets.orderOf(caller, BASKET_ID);
    const goOnWith = async (lines: EcommerceBasketItem[]) => {
      // Another window may have been about to pay it.
      const order = await readOrder().catch(() => undefined);
      if (order && isPaidOrder(order)) return void dispatch(tellBasketEnded(shop, order));
      if (brandName !== getThemeName(getState())) dispatch(changeTheme(brandName));
      await dispatch(fillAgain(lines, shop));
    };
    try {
      const isOpen = await baskets.getBasket(caller, BASKET_ID).catch(failure => {
        if (!isGone(failure)) throw failure;
      });
      if (isOpen) return false;
      const lines = await dispatch(unpaidLines(await readOrder()));
      await forgetContext();
      if (!lines.length || isTooOld(ON_CREATE, caller.isLoggedIn, clock.now())) return false;
      dispatch(openModalcart(modalType('ORDER_NOT_PAID', () => void unlessOver(goOnWith(lines)))));
      return true;
    } catch {
      // It is asked about again at the next start.
      return false;
    }
  };
