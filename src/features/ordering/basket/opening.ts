import { getThemeNameById } from '@/core/brands';
import { cmsValue } from '@/core/cms';
import { FlowType } from '@/core/ordering/flowType';
import {
  addServices,
  type AppThunk,
  createAppThunk,
  latestOnly,
  type RootState,
  whileSame,
} from '@/core/store';
import { getTheme, themeNamed } from '@/theme';

import {
  callerOf,
  commerceCustomer,
  type EcommerceBasket,
  EcommerceBasketService,
  type NewBasket,
} from '../commerce';
import { orderAtHand } from '../store/slice';
import { shortAddressToBasketAddress } from './addresses';
import { keepContext } from './context';

addServices({ baskets: () => new EcommerceBasketService() });

interface OfBrand {
  /** Code of the brand that it belongs to. */
  brand: string;
}

export const createBasketThunk = createAppThunk<EcommerceBasket, NewBasket & OfBrand>(
  'shoppingCart/createBasket',
  ({ brand, ...basket }, { extra, getState }) =>
    extra.baskets.createBasket(callerOf(getState(), brand), basket),
);

interface KeptBasket extends OfBrand {
  basketId: string;
  /** When it was begun, if that is known. */
  onCreate?: string;
}

/** Opens a basket that was left. */
export const getBasketThunk = latestOnly(
  createAppThunk<EcommerceBasket, KeptBasket>(
    'shoppingCart/getBasket',
    ({ basketId, brand }, { extra, getState }) =>
      extra.baskets.getBasket(callerOf(getState(), brand), basketId),
  ),
);

/** A restaurant's dishes go into its own brand's shop, whichever one the app shows. */
const brandOfStore = (state: RootState) =>
  themeNamed(getThemeNameById(state.deliveryTakeaway.restaurantGU?.marca)) ?? getTheme(state);

/** A new basket for the restaurant and the service at hand; the phone remembers it. */
export const createBasket = (): AppThunk<Promise<string>> =>
  whileSame(orderAtHand, async (dispatch, getState, extra) => {
    await dispatch(commerceCustomer());
    const state = getState();
    const { flowType, restaurantGU, restaurantId = '', menu, address } = state.deliveryTakeaway;
    const isDelivery = flowType === FlowType.DELIVERY;
    const brand = brandOfStore(state);
    const caller = callerOf(state, brand?.brandTypeId);
    const { basket_id: basketId } = await dispatch(
      createBasketThunk({
        brand: caller.brand,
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
    await keepContext({
      BASKET_ID: basketId,
      BISSNESS_LINE: brand?.colors.name ?? '',
      RESTAURANT: restaurantId,
      FLOW_TYPE: flowType,
      DELIVERY_ADDRESS: isDelivery ? address : undefined,
    });
    if (isDelivery && address) {
      // For a basket that is opened again. The checkout writes it anew.
      const to = shortAddressToBasketAddress(address, '', '');
      void extra.baskets.addShippingAddress(caller, basketId, to).catch(() => undefined);
    }
    return basketId;
  });
