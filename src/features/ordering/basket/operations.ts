import { handleError } from '@/core/errors';
import { createAppThunk, latestOnly, whileSame } from '@/core/store';

import {
  BASKET_GONE,
  callerOf,
  type ChangedBasketItem,
  type EcommerceBasket,
  type EcommerceBasketItem,
  type NewBasketItem,
  whoOrders,
} from '../commerce';
import { isSameStore, type Shop } from '../store/shop';
import { type Api, changeBasket, inTurn, openBasketId, told } from './changeBasket';
import { unitsOf } from './changes';
import { createBasket } from './opening';
import { basketShop } from './shop';

/** How many changes of lines have been asked for since; nothing once the basket was given up. */
function laterChanges({ getState }: Api, requestId: string) {
  const { changes } = getState().shoppingCart.data;
  const place = changes.findIndex(({ id }) => id === requestId);
  return place < 0 ? undefined : changes.slice(place + 1);
}

interface Addition {
  product: NewBasketItem[];
  /** How the new lines show until the service has priced them. */
  preview: EcommerceBasketItem[];
  /** Where they are sold. */
  shop: Shop;
}

/** Puts lines into the basket; the first ones open it. */
export const addProductToBasketThunk = whileSame(
  whoOrders,
  createAppThunk<EcommerceBasket | undefined, Addition>(
    'shoppingCart/addProductToBasket',
    ({ product, shop }, { requestId, ...api }) => {
      // Another shop's basket doesn't know the dishes.
      const basketToFill = () =>
        isSameStore(basketShop(api.getState()), shop) ? openBasketId(api) : undefined;
      const add = async () =>
        changeBasket(api, basketToFill() ?? (await api.dispatch(createBasket(shop))), {
          send: (caller, id) => api.extra.baskets.addProductToBasket(caller, id, product),
          isMade: (now, before) =>
            unitsOf(now.product_items) === unitsOf(before) + unitsOf(product),
        });
      const addToAnyBasket = async () => {
        if (!laterChanges(api, requestId)) return undefined;
        try {
          return await add();
        } catch (failure) {
          if (handleError(failure).code !== BASKET_GONE) throw failure;
          return add();
        }
      };
      return told(api, inTurn(api, addToAnyBasket));
    },
  ),
);

/** Sends a change of a line, unless a newer one of the same line makes it needless. */
const changeLine = (
  { requestId, ...api }: Api & { requestId: string },
  itemId: string,
  change: Parameters<typeof changeBasket>[2],
) =>
  told(
    api,
    inTurn(api, async () => {
      const later = laterChanges(api, requestId);
      const isOvertaken = later?.some(other => 'item_id' in other && other.item_id === itemId);
      return !later || isOvertaken ? undefined : changeBasket(api, openBasketId(api), change);
    }),
  );

export const editProductQuantityThunk = whileSame(
  whoOrders,
  createAppThunk<EcommerceBasket | undefined, ChangedBasketItem>(
    'shoppingCart/editProductQuantity',
    (line, api) =>
      changeLine(api, line.c_item_id, {
        send: (caller, id) => api.extra.baskets.editProductQuantity(caller, id, line),
        isMade: now =>
          !!now.product_items?.some(
            ({ item_id, product_id, quantity, c_ard_qualifiers = '[]' }) =>
              item_id === line.c_item_id &&
              product_id === line.product_id &&
              quantity === line.quantity &&
              c_ard_qualifiers === (line.c_ard_qualifiers ?? '[]'),
          ),
      }),
  ),
);

export const deleteProductsBasketThunk = whileSame(
  whoOrders,
  createAppThunk<EcommerceBasket | undefined, string>(
    'shoppingCart/deleteProductsBasket',
    (itemId, api) =>
      changeLine(api, itemId, {
        send: (caller, id) => api.extra.baskets.deleteProductsBasket(caller, id, itemId),
        isMade: now => !now.product_items?.some(({ item_id }) => item_id === itemId),
      }),
  ),
);

interface Basket {
  basketId: string;
  /** Code of the brand that it belongs to; that of the app by default. */
  brand?: string;
}

export const deleteBasketThunk = createAppThunk<void, Basket>(
  'shoppingCart/deleteBasket',
  ({ basketId, brand }, api) => {
    const caller = callerOf(api.getState(), brand);
    return told(
      api,
      inTurn(api, () => api.extra.baskets.deleteBasket(caller, basketId)),
    );
  },
);

/** The baskets that the member has left, with the code of each one's brand. */
export const getCustomerBasketThunk = latestOnly(
  createAppThunk('shoppingCart/getCustomerBasket', (customerId: string, { extra, getState }) =>
    extra.baskets.getCustomerBaskets(callerOf(getState()), customerId),
  ),
);

/** Those that change lines, each by what people see at once. */
export const lineChanges = [
  addProductToBasketThunk,
  editProductQuantityThunk,
  deleteProductsBasketThunk,
] as const;
