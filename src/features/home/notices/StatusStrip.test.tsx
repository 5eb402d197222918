import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { load, save } from '@/core/storage';
import type { EcommerceOrder } from '@/features/ordering';
import { renderScreen } from '@/testing/renderScreen';

import { StatusStrip } from './StatusStrip';

const ana = { numeroSocio: 1, email: 'ana@example.com' };
const customer = { customerId: 'c1', customerNo: '1' };
const noon = '2026-12-17T12:00:00+01:00';
/**
 * Has no `createdOn`, as the age is what the first test varies.
 */
const bill = { unit: '101', ticket: '890', brand: 'KR', ceco: '1001', isLinked: true };

beforeEach(() => clock.setForTests(noon));
afterEach(() => clock.setForTests());

/** The strip looks at the clock once a second. */
const at = async (time: string) => {
  // The wait is a little over a second, so that at least one look at the clock falls within it,
  // and `act` lets the resulting updates settle before anything is checked.
  clock.setForTests(time);
  await act(async () => new Promise(resolve => setTimeout(resolve, 1100)));
};

// The first bill is from 10:00:01, so at noon it is one second short of two hours and still shown.
// At 12:00:01 it ends, by which time a newer one is stored under the same key. Clearing that key
// without regard to which bill it holds would lose the newer one.
it('an old bill’s end leaves the one that was opened since', async () => {
  const getRestaurantById = jest.fn(async () => ({ nombre: 'Kiro Centro' }));
  await save('currentTicket', { ...bill, createdOn: '2026-12-17T10:00:01+01:00' });
  await renderScreen(<StatusStrip onSettled={() => undefined} />, {
    services: { restaurants: { getRestaurantById } },
  });
  await screen.findByText('Te damos la bienvenida a Kiro Centro');

  const newer = { ...bill, ticket: '891', createdOn: noon };
  await save('currentTicket', newer);
  await at('2026-12-17T12:00:01+01:00');
  expect(await load('currentTicket')).toEqual(newer);
  expect(screen.getByText('Revisa el detalle de tu cuenta')).toBeOnTheScreen();

  // The newer bill dates from noon, so two hours and a second later it has ended as well, and this
  // time the stored one goes with it.
  await at('2026-12-17T14:00:01+01:00');
  await waitFor(() => expect(screen.queryByText('Revisa el detalle de tu cuenta')).toBeNull());
  expect(await load('currentTicket')).toBeNull();
});

const createdOn = '2026-12-17T11:30:00+01:00';
/**
 * `fields` is spread last, so a test can replace any of the defaults, or add a status.
 */
const order = (order_no: string, fields: Partial<EcommerceOrder>) => ({
  order_no,
  creation_date: createdOn,
  payment_status: 'paid',
  c_ard_nameStore: order_no,
  ...fields,
});
/**
 * Both services are needed for a member's orders here: one signs the customer in, the other
 * answers with the orders given.
 */
const having = (data: object[]) => ({
  commerceCustomers: { signInCustomer: async () => customer },
  baskets: { getCustomerOrders: async () => ({ data }) } as object,
});

// Both saved notices say that the order is in progress, but the orders say otherwise: the
// cancelled one gets a new title and the shipped one loses its notice.
it('a member’s orders keep their notices true', async () => {
  const notice = (id: string) => ({ id, type: 'delivery', title: 'Pedido en curso', message: id });
  await save('MESSAGES_CART_STATE', [
    { ...notice('aa-1'), createdOn },
    { ...notice('aa-2'), createdOn },
  ]);
  const { store } = await renderScreen(<StatusStrip onSettled={() => undefined} />, {
    member: ana,
    services: having([
      order('aa-1', { status: 'cancelled' }),
      order('aa-2', { status: 'completed', shipping_status: 'shipped' }),
    ]),
  });
  await screen.findByText('Pedido cancelado');
  // The array has to match in length too, so this also proves that the notice of "aa-2" is gone.
  expect(store.getState().shoppingCart.messages).toEqual([
    expect.objectContaining({ id: 'aa-1', title: 'Pedido cancelado' }),
  ]);
  expect(screen.getByText('ID del pedido: #1')).toBeOnTheScreen();
});

// The test saves no notice itself; the order that the service answers with is enough for one.
// Arriving at the summary, and not at the list of orders, shows that the order was found by its
// whole id although the label shortens it.
it('a notice leads to its order', async () => {
  const { route } = await renderScreen(<StatusStrip onSettled={() => undefined} />, {
    member: ana,
    services: having([order('aa-1', {})]),
  });
  await userEvent.press(await screen.findByText('ID del pedido: #1'));
  expect(route()).toMatchObject({ name: 'FINAL_SUMMARY', params: { id: 'aa-1' } });
});
