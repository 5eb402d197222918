import { type BrandName, BRANDS } from '@/core/brands';
import { cmsValue } from '@/core/cms';
import { FlowType } from '@/core/ordering/flowType';
import type { RootState } from '@/core/store';
import { getThemeName } from '@/theme';

import type { EcommerceBasket } from '../commerce';
import type { CartModalId } from '../store/modals';
import type { Shop, ShownShop } from '../store/shop';
import { isBasketPending } from './changeBasket';

const noShop: Shop = { flowType: FlowType.EMPTY };

/** What the open basket is for, whatever people look for by now. */
export const basketShop = ({ shoppingCart }: RootState): Shop => shoppingCart.data.shop ?? noShop;

/** The same for `ShopOnShow`. */
export const shownBasketShop = (state: RootState): ShownShop => ({
  ...basketShop(state),
  isLoading: state.shoppingCart.isReadingShop,
});

export const brandNamed = (code?: string) =>
  (Object.keys(BRANDS) as BrandName[]).find(name => BRANDS[name].code === code);

/** Theme name of the open basket's brand; that of the app while there is none. */
export const basketBrand = (state: RootState) =>
  brandNamed(state.shoppingCart.data.brand) ?? getThemeName(state);

/** What the service itself tells of a basket's shop. */
export function toldShop(
  state: Pick<RootState, 'cms'>,
  { shipments, c_ard_idStore }: Pick<EcommerceBasket, 'shipments' | 'c_ard_idStore'>,
): Partial<Shop> {
  const method = shipments?.[0]?.shipping_method?.id;
  const flowType =
    method === cmsValue(state, 'shippingmethodtakeaway')
      ? FlowType.TAKE_AWAY
      : method === cmsValue(state, 'shippingmethoddelivery')
        ? FlowType.DELIVERY
        : undefined;
  return { ...(flowType && { flowType }), ...(c_ard_idStore && { restaurantId: c_ard_idStore }) };
}

/**
 * What to ask before people turn to another shop: the open basket takes none of its dishes. Nothing where
 * there is no basket, or where it is that shop's.
 */
export function questionBefore(state: RootState, next: Shop): CartModalId | undefined {
  if (!isBasketPending(state)) return undefined;
  const { flowType, restaurantId, address } = basketShop(state);
  if (next.flowType !== flowType) return 'CHANGE_SERVICE';
  const isElsewhere = next.address?.formatted_address !== address?.formatted_address;
  if (flowType === FlowType.DELIVERY && isElsewhere) return 'CHANGE_ADDRESS';
  // Who delivers to an address is found out later.
  const isOther = next.restaurantId !== undefined && next.restaurantId !== restaurantId;
  return isOther ? 'CHANGE_RESTAURANT' : undefined;
}
