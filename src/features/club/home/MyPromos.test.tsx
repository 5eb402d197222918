/*
 * Checks that the home's promos can be retried after a failed load, ignore the coupon book's
 * filters and open the right coupon.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { setFilters } from '../coupons/slice';
import { MyPromos } from './MyPromos';

it('recovers from a failure, whatever the filters of the coupon book', async () => {
  const cupones = [{ numeroDeCupon: 1, nombrePromocion: 'Postre', marca: 'KIRO' }];
  // The first request fails and every later one succeeds, so only a retry can show the coupon.
  const getPromotions = jest.fn().mockRejectedValueOnce({}).mockResolvedValue({ cupones });
  const { store, route } = await renderScreen(<MyPromos />, {
    member: { numeroSocio: 5, email: 'a@b.es' },
    services: { promotions: { getPromotions } },
  });
  expect(screen.getByText('No hemos podido cargar tus promociones.')).toBeOnTheScreen();

  // A filter for another brand than the coupon's, which is KIRO.
  const pellini = { id: 13, label: 'PELLINI', isSelected: true, query: 'marca' };
  act(() => {
    store.dispatch(
      setFilters({ tabName: 'promos', params: [{ id: 'marca', options: [pellini] }] }),
    );
  });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Volver a intentar' })));
  // The filtered list in the store is empty, yet the tile is still there to press below: the home
  // row doesn't read the filtered list.
  expect(store.getState().promotions.promos).toEqual([]);
  fireEvent.press(screen.getByRole('button', { name: 'Postre' }));
  // The coupon's number 1 travels as the text '1'.
  expect(route()).toMatchObject({
    name: 'PROMOTION_DETAIL',
    params: { tabName: 'promos', id: '1' },
  });
});
