/*
 * Runs the bill's hooks in a store whose services are mocks: a case calls an action, then looks at
 * the state, the requests and what the phone has stored. The device id and the digest are replaced
 * at the platform's edge, so that a guest gets the same number in each run. The age of an open
 * ticket is tested on a pinned clock, and the waits between payment reads on fake timers.
 */
import { act } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { load, save } from '@/core/storage';
import { renderHookIn } from '@/testing/renderScreen';

import type { PosTicket } from './records';
import { usePayAndGo } from './usePayAndGo';
import { useTickets } from './useTickets';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outside variable only if
 * the name begins with `mock`. The call sits inside the inner function, so it runs after this line
 * has.
 */
const mockDeviceId = jest.fn<string | undefined, []>();
jest.mock('@/platform/deviceId', () => ({ deviceId: async () => mockDeviceId() }));
// A real SHA-256 from Node, since the guest's number below depends on the digest.
jest.mock('@/platform/digest', () => ({
  sha256: async (text: string) =>
    jest.requireActual('crypto').createHash('sha256').update(text).digest('hex'),
}));
/**
 * What `getZorvoId` must give for the device id 'abc'. In the guest case below any other number
 * would lead to a link, which that row doesn't allow.
 */
const ZORVO = '9469028438016';
// Set before each test, as one of them takes the id away.
beforeEach(() => mockDeviceId.mockReturnValue('abc'));

const ana = { numeroSocio: 1001, email: 'ana@example.com', nombre: 'Ana', apellido1: 'Ruiz' };
/**
 * Two pizzas at 10 less a promotion of 5 leave 15 to pay. The cases below spread this bill and
 * change single fields.
 */
const bill: PosTicket = {
  Ceco: '1001',
  IdTicket: '890',
  IdTienda: '101',
  FechaHoraApertura: '24/12/2026 13:45',
  Precio: 15,
  TotalPendientePago: 15,
  TicketDetalle: [{ Precio: 20 }],
  TicketDetallePrint: [
    { Descripcion: 'Pizza', Unidades: 2, Precio: 10 },
    { Descripcion: 'Promo', Unidades: 1, Precio: -5 },
    {},
  ],
  Socios: [],
  FormasPago: [],
};
const request = { brand: 'KR', data: { IdTienda: '101', IdFactura: '890', Socios: [] } };
const open = { brand: 'KR', ticket: '890', unit: '101', ceco: '1001', isLinked: true };

const useBill = () =>
  useTickets(
    'ticket',
    'ticketPayment',
    'ticketPayed',
    'ticketIsDoomed',
    'orderId',
    'wasPayed',
    'loading',
    'error',
  );

/** The accessor over a point of sale that answers so. */
function withTickets(
  tickets: Record<string, jest.Mock>,
  situation: Parameters<typeof renderHookIn>[1] = {},
) {
  // `services` comes last, so it replaces any that `situation` brings.
  const { result } = renderHookIn(useBill, { ...situation, services: { tickets } });
  // The holder is returned and not its `current`, which is a new object after a render.
  return result;
}

it('sums a ticket up, and takes a discount to nothing for what it is', async () => {
  const result = withTickets({ getTicket: jest.fn().mockResolvedValue(bill) });
  await act(() => result.current.getTicket(request));
  expect(result.current).toMatchObject({
    ticketIsDoomed: false,
    ticket: {
      products: [
        { name: 'Pizza', quantity: 2, price: 10, amount: 20 },
        undefined,
        undefined,
        undefined,
      ],
      payment: { discount: -5, pay: 15, beforeDiscount: 20, pending: 15 },
      infoTicket: [{ value: '24/12/2026' }, { value: '13:45' }],
    },
  });
  // The discount adds up to -2000 cents, and the price before it is 0 + 2000 cents, so 20 euros.
  // An amount of 0 is a known one and has to come through as 0.
  const TicketDetallePrint = [{ Precio: 20 }, { Precio: -20 }];
  act(
    () =>
      void result.current.setTicketWithDiscount({
        TicketDetallePrint,
        Precio: 0,
        TotalPendientePago: 0,
      }),
  );
  expect(result.current.ticketPayment).toEqual({
    discount: -20,
    pay: 0,
    beforeDiscount: 20,
    pending: 0,
  });
});

// The request succeeds in all three, so the error comes from `takeTicket` and not from a failed
// operation. The first two answers are unreadable; the third is readable but refused.
it.each([
  ['no lines', { ...bill, TicketDetallePrint: undefined }],
  ['no amount to pay', { ...bill, TotalPendientePago: undefined }],
  ['a refusal', { ...bill, Result: 'KO' }],
])('offers no ticket to pay for an answer with %s', async (_, answer) => {
  const result = withTickets({ getTicket: jest.fn().mockResolvedValue(answer) });
  await act(() => result.current.getTicket(request));
  expect(result.current).toMatchObject({ error: true, ticketIsDoomed: true, loading: false });
});

describe('a ticket whose code was read', () => {
  const diner = { Codigo: '77', Nombre: 'Ana Ruiz', Email: 'ana@example.com', Tarjeta: '1001' };
  const refusal = { Result: 'KO', mensaje: 'x' };
  // A row holds the ticket that is read, the answer to the link (undefined where none may be asked
  // for), the member (undefined for a guest) and the outcome, where undefined means that the
  // ticket can be paid.
  it.each<[string, object, object | undefined, object | undefined, string | undefined]>([
    ['links a member', bill, { ...bill, Socios: [diner] }, ana, undefined],
    ['knows a guest', { ...bill, Socios: [{ Tarjeta: ZORVO }] }, undefined, undefined, undefined],
    ['tells of a refused link', bill, refusal, ana, 'genericError'],
    ['tells of an empty table', { ...bill, TicketDetalle: [] }, undefined, ana, 'noProducts'],
    ['tells of a paid one', { ...bill, TotalPendientePago: 0 }, undefined, ana, 'noPendingPayment'],
  ])('%s', async (_, ticket, answer, member, outcome) => {
    const setTicket = jest.fn().mockResolvedValue(answer);
    const result = withTickets(
      { getTicket: jest.fn().mockResolvedValue(ticket), setTicket },
      { member: member as typeof ana },
    );
    expect(await act(() => result.current.runTicketValidation(open))).toBe(outcome);
    expect(setTicket).toHaveBeenCalledTimes(answer ? 1 : 0);
    if (answer)
      expect(setTicket).toHaveBeenCalledWith({
        IdTienda: '101',
        ceco: '1001',
        LineaDeNegocio: 'KR',
        IdFactura: '890',
        Socios: [{ ...diner, Observaciones: '', IdCRM: null }],
      });
  });

  // Without a number the diner can't be looked for on the ticket. That has to give `genericError`,
  // because `unlinked` would also forget the open ticket.
  it('gives an error to a guest whom nobody could tell apart', async () => {
    mockDeviceId.mockReturnValue(undefined);
    const result = withTickets({ getTicket: jest.fn().mockResolvedValue(bill) });
    expect(await act(() => result.current.checkTicketLinked(open))).toEqual({ is: 'genericError' });
    expect(await act(() => result.current.runTicketValidation(open))).toBe('genericError');
  });
});

describe('the open ticket', () => {
  const NOW = '2026-07-10T12:00:00.000Z';
  beforeEach(() => clock.setForTests(NOW));
  afterEach(() => clock.setForTests());

  // At 12:00 a ticket from 10:00 is exactly 7,200,000 ms old, which still counts as open; one
  // millisecond more is too old.
  it.each([
    ['stays for two hours', {}, '2026-07-10T10:00:00.000Z', true],
    ['goes after them', {}, '2026-07-10T09:59:59.999Z', false],
    ['goes when a part of it is missing', { ceco: undefined }, NOW, false],
  ])('%s', async (_, fields, createdOn, stays) => {
    // `fields` is spread last, so that an undefined `ceco` wins over the one in `open`.
    await save('currentTicket', { ...open, createdOn, ...fields });
    const getRestaurantById = jest.fn().mockResolvedValue({ nombre: 'Kiro Centro' });
    const { result } = renderHookIn(() => ({ ...useBill(), ...usePayAndGo() }), {
      services: { restaurants: { getRestaurantById } },
    });
    await act(() => result.current.checkTicket());
    expect(!!(await load('currentTicket'))).toBe(stays);
    // No ticket is read here: for one that stays, `checkTicket` itself lifts the doom, and for one
    // that goes the reset brings it back.
    expect(result.current.ticketIsDoomed).toBe(!stays);
    expect(result.current.restaurant?.name).toBe(stays ? 'Kiro Centro' : undefined);
  });

  it('is forgotten once its diner is no longer on it', async () => {
    await save('currentTicket', { ...open, createdOn: NOW });
    // The bill's `Socios` is an empty list, which does say that the diner has gone. Without the
    // list the outcome would be `genericError`, and the ticket would stay stored.
    const result = withTickets({ getTicket: jest.fn().mockResolvedValue(bill) }, { member: ana });
    expect(await act(() => result.current.checkTicketLinked(open))).toEqual({ is: 'unlinked' });
    expect(await load('currentTicket')).toBeNull();
    expect(result.current.ticket).toBeUndefined();
  });
});

describe('a charged payment', () => {
  const charged = { order: 'Vl22-a', bill: open };
  // `orderOf` takes what follows the last "#", so '1111#X#Vl22-a' belongs to the order 'Vl22-a'.
  const paidUnder = (order: string) => ({
    ...bill,
    FormasPago: [{ Importe: 15, Referencia: `1111#X#${order}` }],
  });
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // The async form lets promises settle between timers. The loop needs that, as it sets its next
  // delay only after a read has ended.
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  // `wasPayed` starts as true, so finding it undefined later shows that the retry cleared it.
  const state = { tickets: { orderID: 'Vl22-a', wasPayed: true } };

  it('is found through failing reads', async () => {
    const getTicket = jest
      .fn()
      .mockResolvedValueOnce(paidUnder('Vl22-b'))
      .mockRejectedValueOnce(new Error('down'))
      .mockResolvedValue(paidUnder('Vl22-a'));
    const result = withTickets({ getTicket }, { state });
    // Not awaited: the promise settles only once the timers are moved on, which happens below.
    act(() => void result.current.retryPay(charged));
    await wait(2900);
    // Neither an earlier payment nor a lost answer decides.
    expect(result.current).toMatchObject({ wasPayed: undefined, error: false, loading: true });
    // The third read falls at 3000 ms, between the 2900 before this step and the 3100 after it.
    await wait(200);
    expect(result.current).toMatchObject({ wasPayed: true, orderId: 'Vl22-a', loading: false });
    expect(result.current.ticketPayed).toEqual(paidUnder('Vl22-a'));
  });

  it('that never shows can be looked for again', async () => {
    const getTicket = jest.fn().mockResolvedValue(bill);
    const result = withTickets({ getTicket }, { state });
    act(() => void result.current.retryPay(charged));
    // Six reads, one second apart, are over after 6 seconds, so by now the search has given up.
    await wait(10_000);
    expect(getTicket).toHaveBeenCalledTimes(6);
    expect(result.current).toMatchObject({ wasPayed: undefined, error: true });

    getTicket.mockResolvedValue(paidUnder('Vl22-a'));
    // A new search starts with `error` cleared and its full number of reads; the first one, after
    // a second, is enough.
    act(() => void result.current.retryPay(charged));
    await wait(1100);
    expect(result.current).toMatchObject({ wasPayed: true, error: false });
  });
});
