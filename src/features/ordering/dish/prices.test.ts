/*
 * Puts the products of a brand's menu, each with the dearest options that its groups allow, into a
 * basket through the real thunk and a started backend. The price worked out by the sheet's rules
 * is compared with the basket's total twice: right after the dispatch and once the thunk has
 * settled. The basket is not emptied between products, so the expected sum grows with it and one
 * wrong line shows up at its own product.
 */
import { centsToEuros } from '@/core/money';
import { startRealBackend } from '@/testing/backend';
import { phoneOf } from '@/testing/ordering';
import type { ThemeName } from '@/theme';

import { basketPriceSelector, previewOf } from '../basket/lines';
import { addProductToBasketThunk } from '../basket/operations';
import type { StoreMenu, StoreMenuItem } from '../store/service';
import { shopOfMenu } from '../store/slice';
import {
  buildBasketLine,
  buildModifierGroups,
  defaultQualifiers,
  type ParentOption,
  type PreOrder,
  runningPrice,
  startPreOrder,
  withOption,
} from './rules';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

let backend: Awaited<ReturnType<typeof startRealBackend>>;
beforeAll(async () => {
  backend = await startRealBackend();
});
afterAll(() => backend.close());

/** As much as can be chosen of the dearest, for the product and for its options. */
function withTheDearest(
  order: PreOrder,
  product: StoreMenuItem,
  menu: StoreMenu,
  parent?: ParentOption,
): PreOrder {
  // An option has to be in the order before its own groups are walked, because nested choices are
  // written into the entry already chosen. The walk ends one level down: with a parent given,
  // nothing deeper is opened.
  return buildModifierGroups(product, menu, parent).reduce((before, { id: groupId, max, data }) => {
    const dearest = data.toSorted((a, b) => (b.price ?? 0) - (a.price ?? 0)).slice(0, max);
    return dearest.reduce((chosen, option) => {
      const next = withOption(chosen, option);
      return parent ? next : withTheDearest(next, option, menu, { groupId, id: option.id });
    }, before);
  }, order);
}

it.each<[ThemeName, string]>([
  ['Kiro', '1001'],
  ['Dorrels', '2001'],
  ['Pellini', '3001'],
  ['Dizerev', '4001'],
])(
  '%s: the basket costs what the product sheet said, before and after its answer',
  async (brand, id) => {
    const phone = phoneOf({ brand });
    await phone.open(id);
    const shop = shopOfMenu(phone.store.getState());
    const { menu = {} } = shop;
    const total = () => basketPriceSelector(phone.store.getState()).product_total;
    // Items with a modifier type are options, not products to order by themselves. The count below
    // keeps a nearly empty menu from passing with hardly any comparisons.
    const listed = Object.values(menu.items ?? {}).filter(item => !item.modifier_type);
    expect(listed.length).toBeGreaterThan(50);

    let expected = 0;
    for (const product of listed) {
      const defaults = defaultQualifiers(buildModifierGroups(product, menu), []);
      const order = withTheDearest(startPreOrder({}, product, defaults), product, menu);
      const line = buildBasketLine({ ...order, quantity: 2 });
      // Summed in cents and turned into euros only for the comparison, so rounding does not pile
      // up over the menu.
      expected += 2 * runningPrice(order, product);
      const added = phone.store.dispatch(
        addProductToBasketThunk({
          product: [line],
          preview: [previewOf(line, menu.items)],
          shop,
        }),
      );
      // Checked before the await, so this is the total while the thunk is still pending. The id is
      // in both arrays to make a failure name its product.
      expect([product.id, total()]).toEqual([product.id, centsToEuros(expected)]);
      await added;
      expect([product.id, total()]).toEqual([product.id, centsToEuros(expected)]);
    }
  },
);
