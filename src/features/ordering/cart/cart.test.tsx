/*
 * Renders the cart with fake basket, coupon and promotion services, then checks what people see,
 * where they land and which service calls were made. `open` builds one basket, seeds the store
 * with it and gives the same basket to the fakes, so both sides start out in agreement. Adding or
 * deleting a discount replaces that basket, and later reads get the new sums. A test may change a
 * fake's answer after opening, to stand for something that happened elsewhere, before it presses a
 * button.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { ModalShoppingCart } from '@/Components/Organisms/Modal';
import { registerNeighbours } from '@/Components/neighbours';
import { FlowType } from '@/core/ordering/flowType';
import { GeocodingService } from '@/features/restaurants';
import { openBasket } from '@/testing/basket';
import { renderScreen } from '@/testing/renderScreen';

import { useShoppingCart } from '../basket/useShoppingCart';
import type { EcommerceBasket } from '../commerce';
import { ShoppingCartScreen } from './ShoppingCartScreen';

// Jest's Babel transform lifts this call above the imports, so modules that load the network
// helper get this stub and find themselves connected.
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));
registerNeighbours({
  useShoppingCart: () => useShoppingCart('basketId', 'ispendingCart', 'errorUpdate'),
});
beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

/**
 * One use is allowed and none is spent, inside a wide span of dates. The number '77' is also the
 * promotion_id that `priced` gets, so the two must change together.
 */
const coupon = {
  codPromocion: 'P1',
  numeroDeCupon: '77',
  nombrePromocion: 'Cinco euros',
  marca: 'KIRO',
  canal: 'Take-Away',
  fechaDesde: '2020-01-01',
  fechaHasta: '2099-01-01',
  vecesRedimible: 1,
  vecesRedimido: 0,
};
const ana = { numeroSocio: 1001, email: 'ana@example.com', nombre: 'Ana' };
const line = { item_id: 'l1', product_id: 'p1', quantity: 1, price: 20 };

/**
 * Dialogs live in the shared cart state, not in the screen. Drawing them beside it lets a test
 * find the text of a dialog that a press has opened.
 */
function Cart() {
  const { modalShoppingCart, isOpenModal, onCloseModal } = useShoppingCart(
    'modalShoppingCart',
    'isOpenModal',
  );
  return (
    <>
      <ShoppingCartScreen />
      {modalShoppingCart && (
        <ModalShoppingCart {...{ modalShoppingCart, isOpenModal, onCloseModal }} />
      )}
    </>
  );
}

/** A cart of one line over a basket service that keeps a discount. */
async function open({
  member = false,
  minimum = '',
  hasDiscount = false,
  takesDiscounts = true,
  due = 5,
  coupons = [coupon],
  flowType = FlowType.TAKE_AWAY,
} = {}) {
  const shipments = [{ shipping_address: { address1: 'Luna, 8' } }];
  // Reassigned by `priced`. The fakes read the variable when they are called, so `getBasket`
  // answers with the latest sums.
  let basket: EcommerceBasket = { basket_id: 'b1', product_items: [line], shipments };
  // With '77' and 4 euros, both totals are 16, the subtotal stays 20 and the adjustment is -4.
  // Without a discount all three sums are 20 and the adjustments are empty.
  const priced = (discount?: string, euros = 5): EcommerceBasket => {
    const product_total = discount ? 20 - euros : 20;
    const taken = { price_adjustment_id: 'a1', promotion_id: discount, price: -euros };
    const order_price_adjustments = discount ? [taken] : [];
    const sums = { order_total: product_total, product_total, product_sub_total: 20 };
    return (basket = { ...basket, ...sums, order_price_adjustments });
  };
  // The seeded discount is worth the default 5 euros whatever `due` says. A test with another
  // `due` can thus tell the stored total of 15 from a renewed one.
  priced(hasDiscount ? '77' : undefined);
  const { order_total = 0, product_total = 0, product_sub_total = 0 } = basket;
  const baskets = {
    addDiscount: jest.fn(async () => {
      // Thrown before `priced` runs, so a refused discount leaves the basket as the last deletion
      // made it.
      if (!takesDiscounts) throw new Error('down');
      return priced('77', due);
    }),
    deleteDiscount: jest.fn(async () => priced()),
    deleteProductsBasket: jest.fn(async () => basket),
    getBasket: jest.fn(async () => basket),
  };
  // The coupon check answers with the same `due` that `addDiscount` later takes off, as a negative
  // price.
  const order = { Pedido: { PedidoDetalle: [{ IdArticulo: '400', Precio: -due }] } };
  const couponChecks = { validatePromoTAD: jest.fn(async () => order) };
  const view = await renderScreen(<Cart />, {
    route: 'SHOPPING_CART',
    member: member ? ana : undefined,
    state: {
      ...openBasket('b1', {
        productList: [line],
        price: { order_total, product_total, product_sub_total },
        orderEcommerce: basket,
        applyPromo: {
          loading: false,
          showPromo: false,
          haveError: false,
          promotion: hasDiscount ? coupons[0] : undefined,
        },
        shop: {
          flowType,
          restaurantId: '1001',
          restaurantGU: { centroCostosSap: '1001', nombre: 'Kiro Centro' },
          menu: { items: { p1: { id: 'p1', title: { translations: { es: 'Nachos' } } } } },
        },
      }),
      cms: { fullData: [{ variable: 'pedido_minimo_kiro', valor: minimum }] },
    },
    services: {
      baskets,
      couponChecks,
      promotions: { getPromotions: async () => ({ cupones: coupons }) },
    },
  });
  return { ...view, baskets, couponChecks };
}

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => userEvent.press(button(name));

// A subtotal equal to the minimum is enough: 20 against 20 passes, 20 against 20.5 doesn't. These
// carts belong to a guest, hence no offer of promotions.
it.each([
  ['20', false],
  ['20.5', true],
])('takes an order of 20 € with a minimum of %s: %s', async (minimum, isBelow) => {
  await open({ minimum });
  expect(button('Pagar').props.accessibilityState?.disabled ?? false).toBe(isBelow);
  expect(!!screen.queryByText('Monto mínimo de pedido: ', { exact: false })).toBe(isBelow);
  expect(screen.queryByText(/Aplicar promoción/)).toBeNull();
});

it('does not go on with a basket that has fallen below the minimum elsewhere', async () => {
  const { baskets, route } = await open({ minimum: '20' });
  // The cart opened with a subtotal of 20, which meets the minimum. The new answer of 7.6 reaches
  // the screen only if pressing the button reads the basket again.
  baskets.getBasket.mockResolvedValue({
    basket_id: 'b1',
    product_items: [line],
    product_sub_total: 7.6,
    order_total: 7.6,
  });
  await press('Pagar');
  expect(screen.getByText('Monto mínimo de pedido: ', { exact: false })).toBeOnTheScreen();
  expect(button('Pagar')).toBeDisabled();
  expect(route()?.name).toBe('SHOPPING_CART');
});

it('asks for floor and door of an address that was not found on the way in', async () => {
  // The spy has to be in place before `open`, because the address is first looked up while the
  // cart opens.
  const asked = jest.spyOn(GeocodingService, 'get').mockRejectedValue(new Error('down'));
  const { route } = await open({ flowType: FlowType.DELIVERY });
  expect(asked).toHaveBeenCalledWith('Luna, 8');
  const location = { lat: 40.4, lng: -3.7 };
  const found = { formatted_address: 'Luna, 8', address_components: [], geometry: { location } };
  // From here the lookup succeeds, but with no address components, so floor and door still have to
  // be asked for.
  asked.mockResolvedValue([found]);
  await press('Pagar');
  expect(route()).toMatchObject({ name: 'MY_ADDRESS', params: { isOfBasket: true } });
});

it('asks before the last unit goes', async () => {
  const { baskets } = await open();
  await press('Eliminar producto');
  expect(screen.getByText(/¿Estás seguro de que quieres vaciar tu carrito/)).toBeOnTheScreen();
  await press('No, cancelar');
  expect(screen.getByText('Nachos')).toBeOnTheScreen();
  expect(baskets.deleteProductsBasket).not.toHaveBeenCalled();
});

describe('with a promotion', () => {
  it('prices it anew on the way in, and lets a refused one go before paying', async () => {
    const { baskets, couponChecks, route } = await open({
      member: true,
      hasDiscount: true,
      due: 4,
    });
    await screen.findByText('Promoción aplicada');
    expect(baskets.deleteDiscount).toHaveBeenCalledTimes(1);
    expect(baskets.addDiscount).toHaveBeenCalledTimes(1);
    expect(screen.getByText('16,00 €')).toBeOnTheScreen();

    // Refuses the next check and no later one. The second deletion counted below comes from going
    // on without the promotion.
    couponChecks.validatePromoTAD.mockRejectedValueOnce({ isRefusal: true });
    await press('Pagar');
    await press('Continuar sin promoción');
    await waitFor(() => expect(route()?.name).toBe('PAYMENT_TAD_SCREEN'));
    expect(baskets.deleteDiscount).toHaveBeenCalledTimes(2);
  });

  it('gives up one that was used elsewhere while the app was closed', async () => {
    // Without coupons the seeded state has no promotion either, yet the basket still carries
    // discount '77'. The 15,00 € looked for below is that stale total.
    const { baskets } = await open({ member: true, hasDiscount: true, coupons: [] });
    expect(await screen.findByText('Tu promoción no se ha podido aplicar')).toBeOnTheScreen();
    expect(baskets.deleteDiscount).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('15,00 €')).toBeNull();
  });

  it('never shows one that the basket has not taken, and lets people go on without it', async () => {
    const { route } = await open({
      member: true,
      hasDiscount: true,
      due: 4,
      takesDiscounts: false,
    });
    expect(await screen.findByText('No hemos podido comprobar tu promoción')).toBeOnTheScreen();
    expect(screen.queryByText('Promoción aplicada')).toBeNull();
    await press('Pagar');
    // The first press must not leave the cart. Going on at full price takes a choice of its own.
    expect(route()?.name).toBe('SHOPPING_CART');
    await press('Continuar sin promoción');
    await waitFor(() => expect(route()?.name).toBe('PAYMENT_TAD_SCREEN'));
  });
});
