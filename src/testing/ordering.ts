/*
 * Sets up a phone for ordering tests: a store with a brand, a signed-in member if one is given,
 * and shortcuts that dispatch the app's own actions and thunks. Call `open` before `add`: `open`
 * fetches a restaurant and puts it in the store, and `add` takes the shop and its menu from there.
 */
import { FlowType } from '@/core/ordering/flowType';
import { createStore, type Services } from '@/core/store';
import { setSessionAction, setUserProfile } from '@/features/account/userSlice';
import { EcommerceBasketService } from '@/features/ordering/commerce';
import { previewOf } from '@/features/ordering/basket/lines';
import '@/features/ordering/basket/slice';
import { addProductToBasketThunk } from '@/features/ordering/basket/operations';
import type { DeliveryAddress } from '@/features/ordering/store/shortAddress';
import { getRestaurantThunk, openStore, shopOfMenu } from '@/features/ordering/store/slice';
import { RestaurantsService } from '@/features/restaurants';
import { initThemeAction, type ThemeName } from '@/theme';

/** What the checkout knows by the time that people pay, but for the total. */
export const filledCheckout = {
  contact: { name: 'Lola Flores', email: 'lola@example.com', phone: '612345678' },
  comment: '',
  prepTime: 30,
  card: { cardBrand: 'VISA', cardNumber: 'XXXXXXXXXXXX1111' },
};

/**
 * Everything may be left out: a guest then orders take-away at Kiro.
 */
interface Orderer {
  brand?: ThemeName;
  flowType?: FlowType;
  /** Their id in the member pool, and their number. */
  member?: { sub: string; email: string; numeroSocio: number };
  baskets?: EcommerceBasketService;
  /** In place of the real ones. */
  services?: Partial<Services>;
}

/** A phone on which somebody orders, over the real services. */
export function phoneOf({
  brand = 'Kiro',
  flowType = FlowType.TAKE_AWAY,
  member,
  baskets = new EcommerceBasketService(),
  services,
}: Orderer = {}) {
  // `services` is spread last, so an entry there wins over the two before it.
  const store = createStore({
    services: { baskets, restaurants: new RestaurantsService(), ...services },
  });
  store.dispatch(initThemeAction(brand));
  if (member) {
    const { sub, email, numeroSocio } = member;
    // Stands in for a pool session that is valid at all times and whose token carries the member's
    // `sub`.
    const token = { getJwtToken: () => 'jwt', payload: { sub } };
    const session = { isValid: () => true, getAccessToken: () => token } as never;
    store.dispatch(setSessionAction({ username: email, session }));
    store.dispatch(setUserProfile({ email, numeroSocio }));
  }
  return {
    store,
    baskets,
    /** Shows what a restaurant sells. */
    open: async (storeId: string, address?: DeliveryAddress) => {
      const asked = getRestaurantThunk({ storeId, channel: flowType });
      // `unwrap` throws when the thunk was rejected, so a restaurant that can't be fetched fails
      // the test here instead of being opened.
      const found = await store.dispatch(asked).unwrap();
      store.dispatch(openStore({ flowType, address, ...found }));
    },
    // `add('A1', 2)` sends one line with product A1, quantity 2 and no qualifiers. The same line
    // goes into the preview, which is worked out from the open menu.
    add: (product_id: string, quantity = 1, c_ard_qualifiers?: string) => {
      const line = { product_id, quantity, c_ard_qualifiers };
      // Read at each call, so the product goes to the shop that was opened last.
      const shop = shopOfMenu(store.getState());
      const preview = [previewOf(line, shop.menu?.items)];
      return store.dispatch(addProductToBasketThunk({ product: [line], preview, shop }));
    },
    // A function, so that tests see the basket as it is now and not as it was when the phone was
    // made.
    basket: () => store.getState().shoppingCart.data,
  };
}
