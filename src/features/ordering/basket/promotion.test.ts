/*
 * Runs the cart hook against stubbed services to check what `applyPromo` tells after a coupon is
 * chosen. The first test moves a fake clock past the end of an earlier outcome; the second has a
 * check answered while its basket is set aside for deletion. Work is wrapped in `act`, so the hook
 * shows the new state before it is looked at.
 */
import { act } from '@testing-library/react-native';

import type { Coupon } from '@/features/club';
import { openBasket } from '@/testing/basket';
import { renderHookIn } from '@/testing/renderScreen';

import { useShoppingCart } from './useShoppingCart';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

it('tells how each chosen coupon fared for as long, however soon the next one follows', async () => {
  const later = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const order = { Pedido: { PedidoDetalle: [{ IdArticulo: '400', Precio: -5 }] } };
  const validatePromoTAD = jest
    .fn()
    .mockRejectedValueOnce(new Error('refused'))
    .mockResolvedValue(order);
  const { result } = renderHookIn(() => useShoppingCart('applyPromo'), {
    member: { numeroSocio: 7, email: 'ana@example.com' },
    state: openBasket('b1', { orderEcommerce: { basket_id: 'b1' } }),
    services: {
      couponChecks: { validatePromoTAD },
      baskets: { addDiscount: async () => ({ basket_id: 'b1' }) },
    },
  });
  const coupon = { numeroDeCupon: 77, nombrePromocion: 'Postre' } as Coupon;

  await act(() => result.current.choosePromo(coupon));
  expect(result.current.applyPromo).toMatchObject({ showPromo: true, haveError: true });
  await later(3);
  await act(() => result.current.choosePromo(coupon));
  // Six seconds after the refusal. Its own timer would have run out at five and hidden this
  // outcome; the second choice cleared it and started one that ends at eight, which the last step,
  // at nine, has passed.
  await later(3);
  expect(result.current.applyPromo).toMatchObject({ showPromo: true, type: 'validate' });
  expect(result.current.applyPromo.haveError).toBe(false);
  await later(3);
  expect(result.current.applyPromo).toMatchObject({ showPromo: false, type: undefined });
});

it('is not checked for ever in a basket that comes back because it could not be deleted', async () => {
  let answer = (_: object) => {};
  const validatePromoTAD = () => new Promise<object>(resolve => (answer = resolve));
  const { result } = renderHookIn(() => useShoppingCart('applyPromo', 'basketId'), {
    member: { numeroSocio: 7, email: 'ana@example.com' },
    state: openBasket('b1', { orderEcommerce: { basket_id: 'b1' } }),
    services: {
      couponChecks: { validatePromoTAD },
      baskets: {
        // The answer comes while the basket is only in `discarded`, so `loading` has to be cleared
        // when it is set aside, before the failure brings it back.
        deleteBasket: async () => {
          answer({});
          throw new Error('down');
        },
      },
    },
  });
  // Not awaited: the check stays open until `deleteBasket` answers it, so waiting here would never
  // end.
  await act(async () => void result.current.choosePromo({ numeroDeCupon: 77 } as Coupon));
  expect(result.current.applyPromo.loading).toBe(true);
  await act(() => result.current.deleteDataBasket('b1'));
  expect(result.current.basketId).toBe('b1');
  expect(result.current.applyPromo.loading).toBe(false);
});
