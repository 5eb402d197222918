import { BRANDS, type BrandName } from '@/core/brands';
import { clock } from '@/core/clock';
import { SCREEN_NAMES } from '@/core/navigation';
import { type AppThunk, type RootState, unlessOver } from '@/core/store';
import { askAbout, type Charge, isCompleted, ownCharges, payerOf } from '@/features/payments';
import { inTime } from '@/platform/inTime';
import { changeTheme, getThemeName } from '@/theme';

import {
  callerOf,
  type EcommerceBasketItem,
  type EcommerceOrder,
  isOpenOrder,
  isPaidOrder,
} from '../commerce';
import { openModalcart, tellBasketEnded } from '../store/dialog';
import { modalType } from '../store/modals';
import { isSameStore, type Shop } from '../store/shop';
import { getRestaurantThunk } from '../store/slice';
import { isBasketPending, isGone, orderTakenUp, registerBasketEnd } from './changeBasket';
import { type BasketContext, forgetContext, isTooOld, shopIn } from './context';
import { previewOf } from './lines';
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

/** Whether people have begun an order elsewhere. The dishes join one that was begun in the same place. */
const hasOtherOrder = (state: RootState, ended: Shop) =>
  isBasketPending(state) && !isSameStore(basketShop(state), ended);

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

/** The charges of a basket's order by this phone whose end may not be known, with the order as it was then. */
const chargesOf =
  (
    basketId: string,
  ): AppThunk<Promise<{ charge: Charge; order: EcommerceOrder; comment?: string }[]>> =>
  async (_dispatch, getState) =>
    (await ownCharges(payerOf(getState()))).flatMap(charge => {
      const { name, params } = charge.next;
      return name === SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN && params.basketId === basketId
        ? { charge, order: params.order, comment: params.comment }
        : [];
    });

/** `open`: this phone may have paid, and nobody can tell yet. */
type Payment = 'paid' | 'unpaid' | 'open';

/**
 * What is known of the payment of a basket's order, by whichever phone or window. The back office knows of
 * it also where the commerce service doesn't tell the order. Nothing while it can't be told.
 */
const paymentOf =
  (basketId: string, order?: EcommerceOrder): AppThunk<Promise<Payment | undefined>> =>
  async (dispatch, _getState, { payments }) => {
    if (order && isPaidOrder(order)) return 'paid';
    const own = await dispatch(chargesOf(basketId));
    const ask = async (): Promise<Payment> => {
      const ends = await Promise.all(own.map(({ charge }) => dispatch(askAbout(charge))));
      if (ends.includes('paid')) return 'paid';
      if (ends.some(end => end !== 'refused')) return 'open';
      const details = await payments.getDetails(await paymentOrderOf(basketId));
      return isCompleted(details) ? 'paid' : 'unpaid';
    };
    const known = await inTime(
      ask().catch(() => undefined),
      LONGEST_MS,
    );
    return known ?? (own.length ? 'open' : undefined);
  };

/**
 * For a basket that the phone remembers and the service has no more. The app may have closed between its
 * order and the payment: people hear of it, and can have their dishes back. Where it closed on the payment
 * itself, the order is there to be paid, as it was. Tells whether they can go on so.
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
      if (payment === 'open' && !isLate) {
        const shop = shopIn(kept);
        const [begun] = await dispatch(chargesOf(basketId));
        const left = order ?? begun?.order;
        if (left && isOpenOrder(left)) {
          const wishes = { slot: kept.ORDERED_SLOT, comment: begun?.comment };
          dispatch(
            orderTakenUp({ basketId, brand, shop, ...wishes, onCreate: ON_CREATE, order: left }),
          );
          return true;
        }
        await forgetContext(basketId);
        const again = () => dispatch(fillAgain({ basketId, brand, shop, lines }));
        dispatch(
          tellBasketEnded(shop, { mayBePaid: true, again: lines.length ? again : undefined }),
        );
        return true;
      }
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
  // Where nobody can tell, it is asked about once more before they are ordered, and paid, anew.
  const canFill = payment !== 'paid' && lines.length > 0 && !!shop?.restaurantId;
  return {
    order,
    isPaid: payment === 'paid',
    mayBePaid: payment === 'open',
    again: canFill ? () => dispatch(fillAgain({ basketId, brand, shop, lines })) : undefined,
  };
});
