/*
 * Renders the bill screen and the promotion screen against faked services and follows what a diner
 * would see. The first group covers tying a payment order to the bill, trying again after a
 * failure, a member who leaves halfway, and a bill with nothing left to pay. The last test loses
 * the answer to a discount and checks that the bill, read again, decides where the diner ends up.
 * The fixtures share their numbers, so changing one alone breaks the match between ticket, member
 * and order.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { delay } from '@/core/dates';
import { save } from '@/core/storage';
import { userSlice } from '@/features/account';
import { renderScreen } from '@/testing/renderScreen';

import type { PosTicket, TicketSync } from '../bills/records';
import { InfoOrder } from './InfoOrder';
import { PayApplyOfferScreen } from './PayApplyOfferScreen';

const ana = { numeroSocio: 1001, email: 'ana@example.com' };
const open = { brand: 'KR', ticket: '890', unit: '101', ceco: '1001' };
/**
 * Two units at 10 make the 20 of `Precio`, and they are the 2 in the title "Mi pedido (2)".
 * `fields` replaces whole properties, lists included.
 */
const bill = (fields: Partial<PosTicket> = {}): PosTicket => ({
  Ceco: '1001',
  Precio: 20,
  TotalPendientePago: 20,
  TicketDetallePrint: [{ Descripcion: 'Pizza', Unidades: 2, Precio: 10 }],
  Socios: [{ Tarjeta: '1001' }],
  ...fields,
});
/**
 * The same bill after the promotion: 20 - 5 = 15, which the screen writes as "15,00 €".
 */
const reduced = bill({
  Precio: 15,
  TotalPendientePago: 15,
  TicketDetallePrint: [{ Precio: 20 }, { Precio: -5 }],
});
/**
 * `OrderId`, `IdFactura` and `IdTienda` have to equal the current order, the ticket and the unit
 * for the order to count as tied. Changing one of them makes the screen tie a new order.
 */
const tied: TicketSync = {
  OrderId: 'Vl22-a',
  LineaDeNegocio: 'KR',
  IdSocio: '1001',
  CECO: '1001',
  IdFactura: '890',
  IdTienda: '101',
  Descripcion: '',
};
const coupon = { numeroDeCupon: 7, codPromocion: 'P', marca: 'KIRO', canal: 'POS' };
const cupones = [{ ...coupon, nombrePromocion: 'Postre', vecesRedimido: 0 }];

const situation = (tickets: object) => ({
  member: ana,
  services: {
    tickets,
    restaurants: { getRestaurantById: async () => ({ nombre: 'Kiro Centro' }) },
    promotions: { getPromotions: async () => ({ cupones }) },
  },
});
// The screen compares its route with the ticket kept in storage, so each test starts with the same
// one saved.
beforeEach(() => save('currentTicket', { ...open, createdOn: new Date().toISOString() }));

describe('the table’s bill', () => {
  const at = { route: 'INFO_ORDER', params: { source: 'pay&go', ...open } } as const;

  // The number at the end of each case is how often an order has to be tied: once when the current
  // one belongs to another ticket or to none, never when it already fits.
  it.each([
    [
      'a payment order of another ticket',
      { orderID: 'Vl22-a', ticketSync: { ...tied, IdFactura: '1' } },
      1,
    ],
    ['an order that was never tied', { orderID: 'Vl22-a' }, 1],
    ['its own order', { orderID: 'Vl22-a', ticketSync: tied }, 0],
  ])('with %s', async (_, state, times) => {
    const syncTicket = jest.fn().mockResolvedValue({});
    const tickets = { getTicket: async () => bill(), syncTicket };
    await renderScreen(<InfoOrder />, { ...situation(tickets), ...at, state: { tickets: state } });
    expect(await screen.findByText('Mi pedido (2)')).toBeOnTheScreen();
    expect(syncTicket).toHaveBeenCalledTimes(times);
  });

  it('can be read again after a failure', async () => {
    // Only the first reading fails; the one started by the button gets the bill.
    const getTicket = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue(bill());
    const tickets = { getTicket, syncTicket: async () => ({}) };
    await renderScreen(<InfoOrder />, { ...situation(tickets), ...at });
    await userEvent.press(await screen.findByRole('button', { name: 'Volver a intentar' }));
    expect(await screen.findByText('Mi pedido (2)')).toBeOnTheScreen();
  });

  it.each(['getTicket', 'syncTicket'] as const)(
    'is waited for no longer when the member leaves during %s',
    async held => {
      let answer = () => {};
      // `answer` does nothing until the service is called, which puts the promise's own `resolve`
      // in its place. That is why the test waits for the call before it answers.
      const wait = jest.fn(() => new Promise(resolve => (answer = () => resolve(bill()))));
      // The computed key comes last, so it replaces the quick answer of the same name.
      const tickets = { getTicket: async () => bill(), syncTicket: async () => ({}), [held]: wait };
      const { store } = await renderScreen(<InfoOrder />, { ...situation(tickets), ...at });
      await waitFor(() => expect(wait).toHaveBeenCalled());
      act(() => void store.dispatch(userSlice.actions.clearProfile()));
      // The answer arrives only after the member has gone, and the screen must have stopped
      // waiting by then.
      await act(async () => answer());
      expect(await screen.findByText('Se ha producido un error')).toBeOnTheScreen();
    },
  );

  it('is not offered for payment when nothing is left to pay', async () => {
    const tickets = { getTicket: async () => bill({ TotalPendientePago: 0 }) };
    await renderScreen(<InfoOrder />, { ...situation(tickets), ...at });
    expect(await screen.findByText('¡Enhorabuena!')).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'Continuar' })).toBeNull();
  });
});

it.each([
  ['was applied', reduced, 'PAYMENT_METHOD'],
  ['was not', bill(), 'APPLY_PROMOTION'],
])('a promotion whose answer is lost, and which %s', async (_, after, name) => {
  // The first reading comes before the promotion; every later one shows what really became of it.
  const getTicket = jest.fn().mockResolvedValueOnce(bill()).mockResolvedValue(after);
  const { services, member } = situation({ getTicket });
  const { route } = await renderScreen(<PayApplyOfferScreen />, {
    route: 'APPLY_PROMOTION',
    member,
    state: { tickets: { orderID: 'Vl22-a', ticketSync: tied } },
    services: {
      ...services,
      couponChecks: { validatePromo: async () => ({ Ticket: reduced }) },
      couponDiscounts: { discountPromo: () => Promise.reject(new Error('down')) },
    },
  });
  await userEvent.press(await screen.findByRole('radio', { name: /Postre/ }));
  // This price comes from the check of the promotion, before anything has been applied.
  expect(await screen.findByText('15,00 €')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Continuar' }));
  await userEvent.press(await screen.findByRole('button', { name: 'Sí, Confirmar' }));
  if (name === 'APPLY_PROMOTION')
    expect(await screen.findByText(/^No hemos podido aplicar/)).toBeOnTheScreen();
  // When the promotion was not applied, the route already has the expected name and the next line
  // would pass at once. The pause gives an unwanted navigation time to show.
  await act(() => delay(1000));
  await waitFor(() => expect(route()?.name).toBe(name), { timeout: 5000 });
});
