import { BRANDS, type BrandName } from '@/core/brands';
import { clock } from '@/core/clock';
import { SCREEN_NAMES } from '@/core/navigation';
import { type AppThunk, unlessOver } from '@/core/store';
import { askAbout, ownCharges, payerOf } from '@/features/payments';
import { changeTheme, getThemeName } from '@/theme';

import { callerOf, type EcommerceBasketItem, type EcommerceOrder, isPaidOrder } from '../commerce';
import { openModalcart, tellBasketEnded } from '../store/dialog';
import { modalType } from '../store/modals';
import { setAddress, setFlowType } from '../store/slice';
import { isGone } from './changeBasket';
import { type BasketContext, forgetContext, isTooOld } from './context';
import { previewOf } from './lines';
import { addProductToBasketThunk } from './operations';

/** A new basket with what an order had. */
const fillAgain =
  (lines: EcommerceBasketItem[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { menu } = getState().deliveryTakeaway;
    const product = lines.map(({ product_id, quantity, c_ard_qualifiers, c_ard_masterID }) => ({
      product_id,
      quantity,
      c_ard_qualifiers,
      c_ard_masterID,
    }));
    const preview = product.map(line => previewOf(line, menu?.items));
    await dispatch(addProductToBasketThunk({ product, preview }));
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
 * order and the payment: people hear of it, and can have their dishes back. `openShop` reads the restaurant.
 */
export const offerUnpaid =
  (
    { BASKET_ID, BISSNESS_LINE, ON_CREATE, FLOW_TYPE, DELIVERY_ADDRESS }: BasketContext,
    openShop: () => Promise<void>,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState, { baskets }) => {
    const brandName = BISSNESS_LINE as BrandName;
    const caller = callerOf(getState(), BRANDS[brandName].code);
    const readOrder = () => baskets.orderOf(caller, BASKET_ID);
    const goOnWith = async (lines: EcommerceBasketItem[]) => {
      // Another window may have been about to pay it.
      const order = await readOrder().catch(() => undefined);
      if (order && isPaidOrder(order)) return void dispatch(tellBasketEnded(order));
      if (brandName !== getThemeName(getState())) dispatch(changeTheme(brandName));
      dispatch(setFlowType(FLOW_TYPE));
      dispatch(setAddress(DELIVERY_ADDRESS));
      await openShop();
      await dispatch(fillAgain(lines));
    };
    try {
      const isOpen = await baskets.getBasket(caller, BASKET_ID).catch(failure => {
        if (!isGone(failure)) throw failure;
      });
      if (isOpen) return;
      const lines = await dispatch(unpaidLines(await readOrder()));
      await forgetContext();
      if (lines.length && !isTooOld(ON_CREATE, caller.isLoggedIn, clock.now()))
        dispatch(
          openModalcart(modalType('ORDER_NOT_PAID', () => void unlessOver(goOnWith(lines)))),
        );
    } catch {
      // It is asked about again at the next start.
    }
  };
