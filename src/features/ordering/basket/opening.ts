import { getThemeNameById } from '@/core/brands';
import { cmsValue, getCmsDataThunk } from '@/core/cms';
import { inMadrid } from '@/core/dates';
import { FlowType } from '@/core/ordering/flowType';
import { addServices, type AppThunk, createAppThunk, latestOnly, whileSame } from '@/core/store';
import { getTheme, themeNamed } from '@/theme';

import {
  callerOf,
  commerceCustomer,
  type EcommerceBasket,
  EcommerceBasketService,
  type NewBasket,
  whoOrders,
} from '../commerce';
import type { Shop } from '../store/shop';
import { setPaymentAttemps } from '../store/slice';
import { shortAddressToBasketAddress } from './addresses';
import { keepContext } from './context';
import { brandNamed, toldShop } from './shop';

addServices({ baskets: () => new EcommerceBasketService() });

interface Opened {
  /** Code of the brand that it belongs to. */
  brand: string;
  /** What it is for, as far as that is known. */
  shop: Shop;
}

export const createBasketThunk = createAppThunk<EcommerceBasket, NewBasket & Opened>(
  'shoppingCart/createBasket',
  ({ brand, shop: _shop, ...basket }, { extra, getState }) =>
    extra.baskets.createBasket(callerOf(getState(), brand), basket),
);

interface LeftBasket extends Opened {
  basketId: string;
  /** When it was begun, if that is known. */
  onCreate?: string;
}

/** Opens a basket that was left. What the service tells of it holds over what the phone remembers. */
export const getBasketThunk = latestOnly(
  createAppThunk<{ basket: EcommerceBasket; shop: Shop }, LeftBasket>(
    'shoppingCart/getBasket',
    async ({ basketId, brand, shop: left }, { extra, getState, dispatch }) => {
      const basket = await extra.baskets.getBasket(callerOf(getState(), brand), basketId);
      // The parameters tell which service a shipping method is.
      if (!getState().cms.called) await dispatch(getCmsDataThunk());
      return { basket, shop: { ...left, ...toldShop(getState(), basket) } };
    },
  ),
);

/** The phone remembers the open basket as it is by now. */
export const keepBasket = (): AppThunk<Promise<void>> => async (_dispatch, getState) => {
  const { basketId, brand, onCreate, shop, orderMiddleware, slot, productList } =
    getState().shoppingCart.data;
  if (!basketId || !shop) return;
  await keepContext({
    BASKET_ID: basketId,
    BISSNESS_LINE: brandNamed(brand) ?? '',
    ON_CREATE: onCreate ?? inMadrid().format(),
    RESTAURANT: shop.restaurantId ?? '',
    FLOW_TYPE: shop.flowType,
    DELIVERY_ADDRESS: shop.flowType === FlowType.DELIVERY ? shop.address : undefined,
    ORDERED_LINES: orderMiddleware && productList,
    ORDERED_SLOT: slot,
  });
};

/** A new basket for what a shop sells; the phone remembers it. */
export const createBasket = (shop: Shop): AppThunk<Promise<string>> =>
  whileSame(whoOrders, async (dispatch, getState, extra) => {
    await dispatch(commerceCustomer());
    const state = getState();
    const { flowType, restaurantGU, restaurantId = '', menu, address } = shop;
    const isDelivery = flowType === FlowType.DELIVERY;
    // Dishes go into their restaurant's own shop, whichever brand the app shows.
    const brand = themeNamed(getThemeNameById(restaurantGU?.marca)) ?? getTheme(state);
    const caller = callerOf(state, brand?.brandTypeId);
    const { basket_id: basketId } = await dispatch(
      createBasketThunk({
        brand: caller.brand,
        shop,
        customerEmail: state.user.isLoggedIn ? state.user.contact.email : undefined,
        idStore: restaurantId,
        nameStore: restaurantGU?.nombre ?? '',
        shippingMethod: isDelivery
          ? cmsValue(state, 'shippingmethoddelivery')
          : cmsValue(state, 'shippingmethodtakeaway'),
        idPrice: isDelivery
          ? menu?.restaurant?.delivery_price_id
          : menu?.restaurant?.takea_away_price_id,
      }),
    ).unwrap();
    await dispatch(keepBasket());
    // Those were for an earlier one's order.
    dispatch(setPaymentAttemps(0));
    if (isDelivery && address) {
      // For a basket that is opened again. The checkout writes it anew.
      const to = shortAddressToBasketAddress(address, '', '');
      void extra.baskets.addShippingAddress(caller, basketId, to).catch(() => undefined);
    }
    return basketId;
  });
