import { BRANDS, type BrandName } from '@/core/brands';
import { clock } from '@/core/clock';
import { cmsValue, getCmsDataThunk } from '@/core/cms';
import { handleError } from '@/core/errors';
import { FlowType } from '@/core/ordering/flowType';
import { FLOW_TYPE, load, MESSAGES_CART_STATE, remove, save } from '@/core/storage';
import {
  type AppThunk,
  createAppThunk,
  isEqual,
  latestOnly,
  type RootState,
  unlessOver,
  whileSame,
} from '@/core/store';
import { GeocodingService } from '@/features/restaurants';
import { changeTheme, getThemeName } from '@/theme';

import { BASKET_GONE, callerOf, cleanSesion, commerceCustomer, whoOrders } from '../commerce';
import { openModalcart, tellBasketEnded } from '../store/dialog';
import { modalType } from '../store/modals';
import { buildShortAddress, type DeliveryAddress } from '../store/shortAddress';
import {
  getMenuByStoreIdThunk,
  getRestaurantThunk,
  orderAtHand,
  orderOfBrand,
  setAddress,
  setFlowType,
} from '../store/slice';
import { basketAtHand, basketCaller, inTurn, openBasketId } from './changeBasket';
import { forgetContext, isLapsed, isTooOld, keptContext } from './context';
import { getBasketThunk } from './opening';
import { deleteBasketThunk, getCustomerBasketThunk } from './operations';
import { type CartMessage, cleanCartState, closeModalcart, setMessages } from './slice';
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
  then?: () => void,
  brand?: string,
): AppThunk<Promise<void>> =>
  whileSame(whoOrders, async (dispatch, getState) => {
    const begun = orderAtHand(getState());
    // The first dish may be opening it just now.
    basketId ??= await inTurn({ getState }, async () => openBasketId({ getState }));
    if (!basketId) return then?.();
    brand ??= basketCaller(getState()).brand;
    const outcome = await dispatch(deleteBasketThunk({ basketId, brand }));
    const open = getState().shoppingCart.data.basketId;
    if (deleteBasketThunk.rejected.match(outcome)) {
      // It is back. Whoever has turned to another restaurant has done with it all the same.
      if (open === basketId && !isEqual(orderAtHand(getState()), begun)) dispatch(cleanCartState());
      return;
    }
    // One that was begun meanwhile stays.
    if (!open) await dispatch(clearStorage());
    then?.();
  });

/** A basket whose time is over. Nobody has asked to delete it, so nobody hears if that fails. */
export const dropLapsedBasket =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { baskets }) => {
    const caller = basketCaller(getState());
    const { basketId, productList } = getState().shoppingCart.data;
    const clearing = dispatch(clearStorage());
    if (productList.length) dispatch(tellBasketEnded());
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

/** Who has left which basket, and what they have turned to since. */
const leftOrder = (state: RootState) => [basketAtHand(state), orderOfBrand(state)];

/** Loads the restaurant that a basket belongs to, and what it sells. */
export const getRestaurant = (storeId?: string): AppThunk<Promise<void>> =>
  whileSame(leftOrder, async (dispatch, getState) => {
    const id =
      storeId ??
      getState().shoppingCart.data.orderEcommerce?.c_ard_idStore ??
      (await keptContext())?.RESTAURANT;
    const held = getState().deliveryTakeaway;
    const { flowType: channel } = held;
    const isHeld =
      held.menu &&
      held.menuService === channel &&
      held.restaurantId === id &&
      held.restaurantGU?.centroCostosSap === id;
    if (!id || isHeld) return;
    const outcome = await dispatch(getRestaurantThunk(id));
    if (getRestaurantThunk.rejected.match(outcome)) return;
    await Promise.all([
      dispatch(getMenuByStoreIdThunk({ storeId: id, channel })),
      dispatch(getCmsDataThunk()),
    ]);
  });

interface LeftBasket {
  basketId: string;
  brandName: BrandName;
  flowType: FlowType;
  restaurant: string;
  address?: DeliveryAddress;
  onCreate?: string;
}

/** The address that a delivery was begun for; nothing when the geocoder doesn't know it. */
const addressCalled = async (text?: string) => {
  const [found] = text ? await GeocodingService.get(text).catch(() => []) : [];
  return found && buildShortAddress(found);
};

/** The service has no more what the phone remembers. */
const seeToKept = (): AppThunk<Promise<void>> => async dispatch => {
  const kept = await keptContext();
  if (kept) await dispatch(offerUnpaid(kept, () => dispatch(getRestaurant(kept.RESTAURANT))));
};

/** Reads it, and what it was begun for. Its restaurant comes when people turn to it. */
const takeUp =
  ({ basketId, brandName, flowType, address, onCreate }: LeftBasket): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const brand = BRANDS[brandName].code;
    const outcome = await dispatch(getBasketThunk({ basketId, brand, onCreate }));
    if (getBasketThunk.rejected.match(outcome)) {
      if (handleError(outcome.error).code === BASKET_GONE) await dispatch(seeToKept());
      return false;
    }
    // The menu is that of the service.
    dispatch(setFlowType(flowType));
    void save(FLOW_TYPE, flowType);
    if (flowType === FlowType.DELIVERY) {
      const text = outcome.payload.shipments?.[0]?.shipping_address?.address1;
      dispatch(setAddress(address ?? (await addressCalled(text))));
    }
    return true;
  };

const goOnWith = (left: LeftBasket): AppThunk<Promise<void>> =>
  whileSame(leftOrder, async dispatch => {
    if (await dispatch(takeUp(left))) await dispatch(getRestaurant(left.restaurant));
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
    flowType: kept.FLOW_TYPE,
    restaurant: kept.RESTAURANT,
    address: kept.DELIVERY_ADDRESS,
    onCreate: kept.ON_CREATE,
  };
};

const brandNames = Object.keys(BRANDS) as BrandName[];

/** The notices of a member's orders, as the phone last knew them. */
export const restoreCartMessages = (): AppThunk<Promise<void>> => async dispatch => {
  const messages = await load<CartMessage[]>(MESSAGES_CART_STATE);
  if (messages) dispatch(setMessages(messages));
};

/** The basket that a member left, on whichever phone. */
const membersBasket =
  (): AppThunk<Promise<LeftBasket | undefined>> => async (dispatch, getState) => {
    const customer = await dispatch(commerceCustomer()).catch(() => undefined);
    if (!customer) return undefined;
    const outcome = await dispatch(getCustomerBasketThunk(customer.customerId));
    if (getCustomerBasketThunk.rejected.match(outcome)) return undefined;
    if (!outcome.payload) {
      await dispatch(seeToKept());
      return undefined;
    }
    const { response, brand } = outcome.payload;
    const [basket] = response;
    const brandName = brandNames.find(name => BRANDS[name].code === brand);
    const method = basket?.shipments?.[0]?.shipping_method?.id;
    if (!basket?.c_ard_idStore || !brandName || !method) return undefined;
    const isPickUp = method === cmsValue(getState(), 'shippingmethodtakeaway');
    const held = await keptContext();
    const kept = held?.BASKET_ID === basket.basket_id ? held : undefined;
    return {
      basketId: basket.basket_id,
      brandName,
      flowType: isPickUp ? FlowType.TAKE_AWAY : FlowType.DELIVERY,
      restaurant: basket.c_ard_idStore,
      address: kept?.DELIVERY_ADDRESS,
      onCreate: kept?.ON_CREATE,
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
    leftOrder,
    createAppThunk<LeftBasket | undefined, { withRestaurant: boolean }>(
      'shoppingCart/getLeftBasket',
      async ({ withRestaurant }, { dispatch, getState }) => {
        const { data, discarded } = getState().shoppingCart;
        if (discarded || (data.basketId && !withRestaurant)) return undefined;
        if (data.basketId && isOfShownBrand(getState())) {
          await dispatch(getRestaurant());
          return undefined;
        }
        // The brand has changed without it, so that it counts as left.
        if (data.basketId) dispatch(cleanCartState());
        const left = await dispatch(leftBasket());
        if (left?.brandName !== getThemeName(getState())) return left;
        const isOpen = await dispatch(takeUp(left));
        if (isOpen && withRestaurant) await dispatch(getRestaurant(left.restaurant));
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
  const { brand } = getState().shoppingCart.data;
  const name = brandNames.find(candidate => BRANDS[candidate].code === brand);
  if (name && !isOfShownBrand(getState())) dispatch(changeTheme(name));
};

/** Goes on with what whoever uses the phone has left. */
export const resumeBasket = (): AppThunk<Promise<void>> => async dispatch => {
  const outcome = await unlessOver(dispatch(getLeftBasketThunk({ withRestaurant: true })));
  if (outcome && getLeftBasketThunk.fulfilled.match(outcome) && outcome.payload)
    dispatch(askAbout(outcome.payload));
};
