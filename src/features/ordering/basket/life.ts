import { type BrandName, BRANDS } from '@/core/brands';
import { clock } from '@/core/clock';
import { getCmsDataThunk } from '@/core/cms';
import { handleError } from '@/core/errors';
import { FlowType } from '@/core/ordering/flowType';
import { load, MESSAGES_CART_STATE, remove, save } from '@/core/storage';
import {
  type AppThunk,
  createAppThunk,
  latestOnly,
  type RootState,
  unlessOver,
  whileSame,
} from '@/core/store';
import { GeocodingService } from '@/features/restaurants';
import { changeTheme, getThemeName } from '@/theme';

import { BASKET_GONE, callerOf, cleanSesion, commerceCustomer, whoOrders } from '../commerce';
import { openModalcart, tellBasketEnded, tellOtherShop } from '../store/dialog';
import { modalType } from '../store/modals';
import { isSameStore, type Shop } from '../store/shop';
import { buildShortAddress, type DeliveryAddress } from '../store/shortAddress';
import { getRestaurantThunk } from '../store/slice';
import { basketAtHand, basketCaller, inTurn, isBasketPending, openBasketId } from './changeBasket';
import { forgetContext, isLapsed, isTooOld, keptContext, shopIn } from './context';
import { getBasketThunk, keepBasket } from './opening';
import { deleteBasketThunk, getCustomerBasketThunk } from './operations';
import { basketShop, brandNamed, questionBefore, toldShop } from './shop';
import {
  type CartMessage,
  cleanCartState,
  closeModalcart,
  setMessages,
  shopChanged,
} from './slice';
import { offerUnpaid } from './unpaid';

/** The phone forgets the basket; the commerce service may still have it. */
export const clearStorage = (): AppThunk<Promise<void>> => async dispatch => {
  dispatch(cleanCartState());
  dispatch(cleanSesion());
  await forgetContext();
};

/** For a basket that has been ordered. Tells whether it was the open one: another, begun since, stays. */
export const forgetBasket =
  (basketId?: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const open = getState().shoppingCart.data.basketId ?? (await keptContext())?.BASKET_ID;
    if (!open || open !== basketId) return false;
    await dispatch(clearStorage());
    return true;
  };

/** Deletes a basket while people go on. `brand` is the code of the brand that one left earlier has. */
export const deleteDataBasket = (
  basketId?: string,
  then?: () => unknown,
  brand?: string,
): AppThunk<Promise<void>> =>
  whileSame(whoOrders, async (dispatch, getState) => {
    // The first dish may be opening it just now.
    basketId ??= await inTurn({ getState }, async () => openBasketId({ getState }));
    if (!basketId) return void (await then?.());
    brand ??= basketCaller(getState()).brand;
    const outcome = await dispatch(deleteBasketThunk({ basketId, brand }));
    // Then it is back, and whoever has turned to another shop is asked about it again.
    if (deleteBasketThunk.rejected.match(outcome)) return;
    // One that was begun meanwhile stays, also while its first dish is on its way.
    if (!isBasketPending(getState())) await dispatch(clearStorage());
    await then?.();
  });

/**
 * On the way to another shop: goes on at once where the open basket is that shop's, or there is none.
 * Otherwise people are asked, and it goes on when their basket has gone.
 */
export const inPlaceOfBasket =
  (next: Shop, goOn: () => unknown): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const question = questionBefore(getState(), next);
    if (!question) return void (await goOn());
    const giveUp = () => void unlessOver(dispatch(deleteDataBasket(undefined, goOn)));
    dispatch(openModalcart(modalType(question, giveUp)));
  };

/** People have completed the address that the open basket goes to. */
export const renewAddress =
  (address?: DeliveryAddress): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch(shopChanged({ address }));
    await dispatch(keepBasket());
  };

/** A basket whose time is over. Nobody has asked to delete it, so nobody hears if that fails. */
export const dropLapsedBasket =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { baskets }) => {
    const caller = basketCaller(getState());
    const { basketId, productList, shop } = getState().shoppingCart.data;
    const clearing = dispatch(clearStorage());
    if (productList.length) dispatch(tellBasketEnded(shop));
    await clearing;
    // The service gives a member's back at the next start.
    if (caller.isLoggedIn && basketId)
      await baskets.deleteBasket(caller, basketId).catch(() => undefined);
  };

/** Somebody else is about to use the phone. */
export const clearSesionCart = (): AppThunk => (dispatch, getState) => {
  const { basketId, brand, onCreate } = getState().shoppingCart.data;
  const { isLoggedIn } = getState().user;
  if (!isLoggedIn && basketId && onCreate && isLapsed(onCreate, false, clock.now()))
    void dispatch(deleteBasketThunk({ basketId, brand }));
  dispatch(closeModalcart());
  dispatch(setMessages([]));
  void remove(MESSAGES_CART_STATE);
  void dispatch(clearStorage());
};

export const setCartMessages =
  (change: (messages: CartMessage[]) => CartMessage[]): AppThunk =>
  (dispatch, getState) => {
    const messages = change(getState().shoppingCart.messages);
    dispatch(setMessages(messages));
    void (messages.length ? save(MESSAGES_CART_STATE, messages) : remove(MESSAGES_CART_STATE));
  };

/** The address that the service has of a delivery, without floor and door; nothing when nobody knows it. */
const findAddress = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { shipments } = getState().shoppingCart.data.orderEcommerce ?? {};
  const text = shipments?.[0]?.shipping_address?.address1;
  const [found] = text ? await GeocodingService.get(text).catch(() => []) : [];
  if (found) dispatch(shopChanged({ address: buildShortAddress(found) }));
};

/** Completes what is known of the open basket's shop: its restaurant, what that sells, and the address. */
export const getRestaurant = (): AppThunk<Promise<void>> =>
  whileSame(basketAtHand, async (dispatch, getState) => {
    const shop = basketShop(getState());
    const { restaurantId: storeId, flowType: channel } = shop;
    const isWithoutAddress = channel === FlowType.DELIVERY && !shop.address;
    const isRead = !storeId || (shop.restaurantGU && shop.menu);
    await Promise.all([
      isWithoutAddress && dispatch(findAddress()),
      !isRead && dispatch(getRestaurantThunk({ storeId, channel })),
      !isRead && dispatch(getCmsDataThunk()),
    ]);
  });

/**
 * The service's last word on what the open basket is for holds over what the phone remembers. Tells whether
 * they agreed; if not, people see it before they pay.
 */
export const agreeOnShop = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const state = getState();
  const held = basketShop(state);
  const told = toldShop(state, state.shoppingCart.data.orderEcommerce ?? {});
  if (isSameStore(held, { ...held, ...told })) return true;
  dispatch(shopChanged({ ...told, restaurantGU: undefined, menu: undefined }));
  await dispatch(getRestaurant());
  await dispatch(keepBasket());
  dispatch(tellOtherShop());
  return false;
};

interface LeftBasket {
  basketId: string;
  brandName: BrandName;
  shop: Shop;
  onCreate?: string;
}

/** The service has no more what the phone remembers. Tells whether people can go on with it. */
const seeToKept = (): AppThunk<Promise<boolean>> => async dispatch => {
  const kept = await keptContext();
  const isSeenTo = !!kept && (await dispatch(offerUnpaid(kept)));
  // An order that is to be paid needs its restaurant.
  if (isSeenTo) await dispatch(getRestaurant());
  return isSeenTo;
};

/** Reads it, and what it was begun for. Its restaurant comes when people turn to it. */
const takeUp =
  ({ brandName, ...left }: LeftBasket): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const outcome = await dispatch(getBasketThunk({ ...left, brand: BRANDS[brandName].code }));
    if (getBasketThunk.rejected.match(outcome)) {
      if (handleError(outcome.error).code === BASKET_GONE) await dispatch(seeToKept());
      return false;
    }
    await dispatch(keepBasket());
    return true;
  };

/** Whose basket is open, or being opened by its first dish, and in front of which brand they are. */
const basketOfBrand = (state: RootState) => [
  basketAtHand(state),
  basketShop(state).restaurantId,
  getThemeName(state),
];

const goOnWith = (left: LeftBasket): AppThunk<Promise<void>> =>
  whileSame(basketOfBrand, async dispatch => {
    if (await dispatch(takeUp(left))) await dispatch(getRestaurant());
  });

/** Another brand's basket: people say whether they want to see that brand for it. */
const askAbout =
  (left: LeftBasket): AppThunk =>
  dispatch => {
    const goOn = () => {
      dispatch(changeTheme(left.brandName));
      void dispatch(goOnWith(left));
    };
    const giveUp = () =>
      void dispatch(deleteDataBasket(left.basketId, undefined, BRANDS[left.brandName].code));
    dispatch(openModalcart(modalType('LOAD_BRAND', goOn, giveUp)));
  };

/** The basket that a guest left on this phone. */
const guestsBasket = (): AppThunk<Promise<LeftBasket | undefined>> => async dispatch => {
  const kept = await keptContext();
  if (!kept) return undefined;
  if (isTooOld(kept.ON_CREATE, false, clock.now())) {
    await dispatch(clearStorage());
    return undefined;
  }
  return {
    basketId: kept.BASKET_ID,
    brandName: kept.BISSNESS_LINE as BrandName,
    shop: shopIn(kept),
    onCreate: kept.ON_CREATE,
  };
};

/** The notices of a member's orders, as the phone last knew them. */
export const restoreCartMessages = (): AppThunk<Promise<void>> => async dispatch => {
  const messages = await load<CartMessage[]>(MESSAGES_CART_STATE);
  if (messages) dispatch(setMessages(messages));
};

/** The basket that a member left: that of this phone, or else one from another. */
const membersBasket = (): AppThunk<Promise<LeftBasket | undefined>> => async dispatch => {
  const customer = await dispatch(commerceCustomer()).catch(() => undefined);
  if (!customer) return undefined;
  const outcome = await dispatch(getCustomerBasketThunk(customer.customerId));
  if (getCustomerBasketThunk.rejected.match(outcome)) return undefined;
  const kept = await keptContext();
  const own = outcome.payload.find(({ basket }) => basket.basket_id === kept?.BASKET_ID);
  // The phone's own may have become an order that nobody has paid.
  if (!own && (await dispatch(seeToKept()))) return undefined;
  // One may have been opened for a dish that never arrived.
  const filled = outcome.payload.find(({ basket }) => basket.product_items?.length);
  const { basket, brand } = own ?? filled ?? outcome.payload[0] ?? {};
  const brandName = brandNamed(brand);
  if (!basket?.c_ard_idStore || !brandName || !basket.shipments?.[0]?.shipping_method?.id)
    return undefined;
  return {
    basketId: basket.basket_id,
    brandName,
    shop: own && kept ? shopIn(kept) : { flowType: FlowType.DELIVERY },
    onCreate: own && kept?.ON_CREATE,
  };
};

const leftBasket = (): AppThunk<Promise<LeftBasket | undefined>> => (dispatch, getState) =>
  dispatch(getState().user.isLoggedIn ? membersBasket() : guestsBasket());

const isOfShownBrand = (state: RootState) => basketCaller(state).brand === callerOf(state).brand;

/**
 * Takes up the basket that was left, with its restaurant where people are about to see it. Gives that
 * of another brand, which is for them to decide about.
 */
const getLeftBasketThunk = latestOnly(
  whileSame(
    basketOfBrand,
    createAppThunk<LeftBasket | undefined, { withRestaurant: boolean }>(
      'shoppingCart/getLeftBasket',
      async ({ withRestaurant }, { dispatch, getState }) => {
        const { data, discarded } = getState().shoppingCart;
        const isOpening = !data.basketId && isBasketPending(getState());
        if (discarded || isOpening || (data.basketId && !withRestaurant)) return undefined;
        if (data.basketId && isOfShownBrand(getState())) {
          await dispatch(getRestaurant());
          return undefined;
        }
        // The brand has changed without it, so that it counts as left.
        if (data.basketId) dispatch(cleanCartState());
        const left = await dispatch(leftBasket());
        if (left?.brandName !== getThemeName(getState())) return left;
        const isOpen = await dispatch(takeUp(left));
        if (isOpen && withRestaurant) await dispatch(getRestaurant());
        return undefined;
      },
    ),
  ),
);

/**
 * Takes up the basket that was left, where the app starts on another screen than the home: whoever
 * changes the brand there is asked about it. One of another brand waits for the home.
 */
export const takeUpBasket = (): AppThunk<Promise<void>> => async dispatch => {
  await unlessOver(dispatch(getLeftBasketThunk({ withRestaurant: false })));
};

/** Shows the brand that the open basket belongs to. */
export const showBasketsBrand = (): AppThunk => (dispatch, getState) => {
  const name = brandNamed(getState().shoppingCart.data.brand);
  if (name && !isOfShownBrand(getState())) dispatch(changeTheme(name));
};

/** Goes on with what whoever uses the phone has left. */
export const resumeBasket = (): AppThunk<Promise<void>> => async dispatch => {
  const outcome = await unlessOver(dispatch(getLeftBasketThunk({ withRestaurant: true })));
  if (outcome && getLeftBasketThunk.fulfilled.match(outcome) && outcome.payload)
    dispatch(askAbout(outcome.payload));
};
