/*
 * Drives the product sheet on a rendered screen, against a small menu and a stubbed `baskets`
 * service. `show` puts the menu, the order at hand and an open basket into the store, and returns
 * the store and the `onClose` mock; the tests then press what people see and check labels, service
 * calls and state. Menu prices are in cents, so 1000 reads 10,00 €.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { FlowType } from '@/core/ordering/flowType';
import { openBasket } from '@/testing/basket';
import { renderScreen } from '@/testing/renderScreen';

import { EntityType } from '../store/enums';
import type { StoreMenuItem } from '../store/service';
import { ProductBottomSheet } from './ProductBottomSheet';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));
// Silences the log and makes it a mock, from which the last test reads the recorded event.
beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

const title = (es: string) => ({ translations: { es } });
const burger: StoreMenuItem = {
  id: 'burger',
  title: title('Hamburguesa'),
  price: 1000,
  modifier_group_ids: ['side', 'extras'],
};
const wine: StoreMenuItem = {
  id: 'wine',
  title: title('Vino'),
  price: 350,
  dish_info: { alcoholic: true },
};
const option = (id: string, modifier_type: string, price = 0) => ({
  id,
  title: title(id),
  price,
  modifier_type,
});
/**
 * `side` needs exactly one choice, `extras` takes none to three. `extras` also names `gone`, which
 * has no entry in `items`.
 */
const menu = {
  items: {
    burger,
    wine,
    patatas: option('patatas', 'C'),
    ensalada: option('ensalada', 'C', 250),
    bacon: option('bacon', 'E', 150),
  },
  modifier_groups: {
    side: {
      title: title('Guarnición'),
      quantity: { min_permitted: 1, max_permitted: 1 },
      modifier_options: [{ id: 'patatas' }, { id: 'ensalada' }],
    },
    extras: {
      title: title('Extras'),
      quantity: { min_permitted: 0, max_permitted: 3 },
      modifier_options: [{ id: 'bacon' }, { id: 'gone' }],
    },
  },
};

/**
 * `preOrder` is the order at hand before the sheet opens, `props` goes to the sheet, and `offer`
 * replaces the menu.
 */
const show = async (
  data: StoreMenuItem,
  services = {},
  preOrder = {},
  props = {},
  offer: object = menu,
) => {
  // A bare mock: the sheet stays on screen after it is called, as nothing sets `visible` to false.
  const onClose = jest.fn();
  const entity = { type: EntityType.Item as const, data };
  const { store } = await renderScreen(
    <ProductBottomSheet visible entity={entity} onClose={onClose} {...props} />,
    {
      state: {
        deliveryTakeaway: { menu: offer, flowType: FlowType.TAKE_AWAY, restaurantId: '1001' },
        preOrder,
        ...openBasket('b1'),
      },
      services: { baskets: services },
    },
  );
  return { store, onClose };
};
const press = (role: string, name: string | RegExp) =>
  userEvent.press(screen.getByRole(role as 'button', { name }));
const basket = (lines: object[]) => ({ basket_id: 'b1', product_items: lines });

it('tells the price at every step, and adds what was chosen once it is complete', async () => {
  const addProductToBasket = jest.fn().mockResolvedValue(basket([]));
  const { onClose } = await show(burger, { addProductToBasket });
  // No side is chosen yet, and `side` asks for one.
  expect(screen.getByRole('button', { name: 'Agregar (10,00 €)' })).toBeDisabled();
  await press('radio', /^ensalada/);
  await press('button', 'Añadir uno');
  // Another price leaves the quantity alone.
  await press('checkbox', /^bacon/);
  // Salad and bacon count for both units: (1000 + 250 + 150) × 2 = 2800 cents.
  await press('button', 'Agregar (28,00 €)');
  expect(addProductToBasket).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(addProductToBasket.mock.calls)).toContain('"quantity":2');
  expect(onClose).toHaveBeenCalledTimes(1);
});

it.each([0, 1])(
  'lets people go without a bag that is optional, not one of %s',
  async min_permitted => {
    const bags = { ...menu.modifier_groups.side, modifier_options: [{ id: '32' }] };
    const offer = {
      items: { ...menu.items, 32: option('32', 'C', 10) },
      modifier_groups: { bags: { ...bags, quantity: { min_permitted, max_permitted: 1 } } },
    };
    await show({ ...burger, modifier_group_ids: ['bags'] }, {}, {}, {}, offer);
    // The bag is in the order from the start: 1000 + 10 = 1010 cents.
    expect(screen.getByText('Agregar (10,10 €)')).toBeOnTheScreen();
    // A required bag has no control; an optional one can be unticked, which takes its 10 cents off
    // again.
    if (min_permitted) expect(screen.queryByRole('checkbox')).toBeNull();
    else {
      await press('checkbox', /^32/);
      expect(screen.getByText('Agregar (10,00 €)')).toBeOnTheScreen();
    }
  },
);

it('keeps the choices when the basket could not be reached', async () => {
  const addProductToBasket = jest.fn().mockRejectedValue(new Error('down'));
  const { store, onClose } = await show(burger, { addProductToBasket });
  await press('radio', /^patatas/);
  await press('button', /^Agregar/);
  expect(onClose).not.toHaveBeenCalled();
  await waitFor(() =>
    expect(store.getState().shoppingCart.modal?.title).toBe('Ha ocurrido un error'),
  );
  // The chosen side is still in the store, so people can try again without choosing anew.
  expect(store.getState().preOrder.c_ard_qualifiers).toHaveLength(1);
});

it('asks for the age before alcohol goes into the basket', async () => {
  const addProductToBasket = jest.fn().mockResolvedValue(basket([]));
  const { onClose } = await show(wine, { addProductToBasket });
  await press('button', /^Agregar/);
  await press('button', 'Soy menor');
  // Refusing sends nothing and asks the opener to close.
  expect([addProductToBasket.mock.calls.length, onClose.mock.calls.length]).toEqual([0, 1]);
  // The notice is still there to confirm, as the mocked `onClose` hides nothing.
  await press('button', 'Confirmo que soy mayor de edad');
  expect(addProductToBasket).toHaveBeenCalledTimes(1);
});

it('changes a line of the basket', async () => {
  const editProductQuantity = jest.fn().mockResolvedValue(basket([]));
  const side = { groupId: 'side', items: [{ id: 'patatas', price: 0 }] };
  const preOrder = {
    product_id: 'burger',
    quantity: 2,
    item_id: 'line',
    c_ard_qualifiers: [side],
  };
  const { onClose } = await show(burger, { editProductQuantity }, preOrder, { update: true });
  await press('checkbox', /^bacon/);
  // (1000 + 0 + 150) × 2 = 2300 cents; the quantity of 2 comes from the line.
  await press('button', 'Actualizar (23,00 €)');
  expect(JSON.stringify(editProductQuantity.mock.calls)).toContain('"c_item_id":"line"');
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('records what an ordered product has cost in euros, as the order has it', async () => {
  // The price isn't divided by 100 as a menu's would be: 12.5 stays 12.5 euros, on screen and in
  // the event.
  await show({ ...burger, price: 12.5 }, {}, {}, { readOnly: true });
  expect(screen.getByText('12,50 €')).toBeOnTheScreen();
  const product = expect.objectContaining({ price: 12.5 });
  expect(console.log).toHaveBeenLastCalledWith(
    expect.anything(),
    expect.objectContaining({ product }),
  );
});
