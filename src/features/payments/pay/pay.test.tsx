/*
 * Runs the payment screens against stubbed services: looking for a charge on the bill, choosing
 * and confirming an amount, and the success screen. The fixtures share one order, bill number and
 * member, so that the stored charge, the synced ticket and the bill match unless a test breaks the
 * match. Storage is cleared and a current ticket saved before each test, and time is faked, so
 * waits pass only when a test advances the clock.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { CHARGES, clear, save } from '@/core/storage';
import { renderScreen } from '@/testing/renderScreen';

import type { PosTicket } from '../bills/records';
import { agreeToCharge, takeCharge } from '../cards/charges';
import { PayChoiceMethod, Payment, SuccessPayment } from '.';

jest.mock('@/platform/deviceId', () => ({ deviceId: async () => 'abc' }));

const ana = { numeroSocio: 1001, email: 'ana@example.com', nombre: 'Ana', apellido1: 'Ruiz' };
const ORDER = 'Vl22-a';
/**
 * The pending amount is in euros and varies alone: the price stays at 30, which is the 3 units at
 * 10 on its single line.
 */
const billOf = (TotalPendientePago: number, FormasPago: PosTicket['FormasPago'] = []) => ({
  Ceco: '1001',
  IdTicket: '890',
  IdTienda: '101',
  Precio: 30,
  TotalPendientePago,
  TicketDetallePrint: [{ Descripcion: 'Pizza', Unidades: 3, Precio: 10 }],
  Socios: [{ Tarjeta: '1001' }],
  FormasPago,
});
/**
 * The reference ends in ORDER, which lets this payment be matched with the charge that sendCharge
 * stores.
 */
const paid = billOf(0, [{ Importe: 30, Referencia: `1111#X#${ORDER}` }]);
const down = new Error('down');
const charged = { Response: 'OK', AmountEur: 30 };

const place = { brand: 'KR', unit: '101', ticket: '890', ceco: '1001' };
/**
 * Leaves a charge on record as if a card had just been sent: it is agreed to first, then taken.
 * Another member number makes it somebody else's.
 */
const sendCharge = async (member = '1001') => {
  const next = { name: 'PAYMENT', params: { order: ORDER } } as const;
  await agreeToCharge({ order: ORDER, member, next, bill: place });
  await takeCharge(ORDER);
};

/**
 * Names the same bill and unit as the saved ticket, so ORDER counts as tied to it; tests override
 * single fields to undo that.
 */
const ticketSync = {
  LineaDeNegocio: 'KR',
  OrderId: ORDER,
  IdSocio: '1001',
  CECO: '1001',
  IdFactura: '890',
  IdTienda: '101',
  Descripcion: '',
};

/** Answers one after the other; the last one from then on. */
const answers = (...all: (object | Error)[]) =>
  jest.fn(async () => {
    // Shifts until one answer is left, which then repeats. With down, down, paid the first two
    // calls fail, and the third and later ones get the paid bill.
    const answer = all.length > 1 ? all.shift() : all[0];
    // An Error in the list stands for a failed request: thrown inside an async function, it
    // becomes a rejection.
    if (answer instanceof Error) throw answer;
    return answer as never;
  });

// The order matters: clearing after the save would wipe the ticket that the screens read.
beforeEach(async () => {
  jest.useFakeTimers();
  await clear();
  const open = { brand: 'KR', ticket: '890', unit: '101', ceco: '1001', isLinked: true };
  await save('currentTicket', { ...open, createdOn: new Date().toISOString() });
});
afterEach(() => jest.useRealTimers());
/**
 * The async variant lets promises settle between timers, and act applies the state updates that
 * follow from them.
 */
const later = (ms = 1000) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string | RegExp) => {
  // User events wait on timers between steps; without this option they would hang while the clock
  // is faked.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getAllByRole('button', { name })[0]!);
  await later();
};

describe('a charge', () => {
  beforeEach(() => sendCharge());
  // The first argument is what the back office says of the charge; the rest are the successive
  // reads of the bill.
  const open = async (details: object | Error, ...reads: (object | Error)[]) => {
    const getTicket = answers(...reads);
    const { route } = await renderScreen<'PAYMENT'>(<Payment />, {
      route: 'PAYMENT',
      params: { order: ORDER },
      member: ana,
      // An earlier payment was confirmed, and another operation has failed.
      state: { tickets: { orderID: ORDER, ticketSync, wasPayed: true, error: true } },
      services: {
        payments: { getDetails: answers(details) },
        cardGateway: { getPaymentInfo: async () => ({}) },
        tickets: { getTicket },
        restaurants: { getRestaurantById: async () => ({}) },
      },
    });
    return { getTicket, route };
  };

  it.each([
    ['at the third read, two of which fail', { Response: 'OK' }, [down, down, paid], 3],
    ['though the back office tells nothing', down, [paid], 1],
  ])('is found on the bill %s', async (_, details, reads, times) => {
    const { getTicket, route } = await open(details, ...reads);
    expect(route()?.name).toBe('PAYMENT');
    await later(8000);
    // The exact count also shows that reading stops once the payment is found, although 8 seconds
    // leave time for more.
    expect(getTicket).toHaveBeenCalledTimes(times);
    expect(route()).toMatchObject({
      name: 'SUCCESS_PAYMENT',
      params: { order: paid, payment: paid.FormasPago[0] },
    });
  });

  it('that does not show is looked for again, before anybody pays twice', async () => {
    // Six reads without the payment use up the first search; the seventh answer, the paid bill, is
    // reached only by pressing the button.
    const never = Array.from({ length: 6 }, () => billOf(30));
    const { getTicket, route } = await open({ Response: 'OK' }, ...never, paid);
    await later(8000);
    expect(getTicket).toHaveBeenCalledTimes(6);
    expect(screen.getByText('Aún no podemos confirmar tu pago')).toBeOnTheScreen();
    await press('Comprobar de nuevo');
    await later(2000);
    expect(route()?.name).toBe('SUCCESS_PAYMENT');
  });

  // The bill still owes 30, but the back office reports the charge as made, so its word is enough
  // to say that it was paid.
  it('that the back office knows leads to no second one', async () => {
    await open(charged, billOf(30));
    await later(8000);
    expect(screen.getByText('Ya has pagado')).toBeOnTheScreen();
  });

  it('is not denied when something has broken', async () => {
    // Stored charges in an unexpected shape: the screen has to admit that it can't tell, not claim
    // that there was no payment.
    await save(CHARGES, { of: 'another kind' });
    const place = { route: 'PAYMENT', params: { order: 'Vl22-a' } } as const;
    await renderScreen<'PAYMENT'>(<Payment />, place);
    await later();
    expect(screen.getByText('Aún no podemos confirmar tu pago')).toBeOnTheScreen();
  });

  it('that was refused says why', async () => {
    const { getTicket, route } = await open({ Response: 'KO', ErrorID: 123 }, paid);
    await later();
    expect(screen.getByText(/Código de error: 123$/)).toBeOnTheScreen();
    // A refusal settles the matter, so the bill is not read, even though this one would have shown
    // a payment.
    expect(getTicket).not.toHaveBeenCalled();
    await press('Entendido');
    expect(route()?.name).toBe('PAYMENT_METHOD');
  });
});

describe('the bill', () => {
  const card = { cardNumber: 'XXXX1111', idUser: 'u1', tokenUser: 't1', cardBrand: 'VISA' };
  // The first read serves the opening screen, the second the check before charging. The second
  // argument overrides fields of the synced ticket.
  const open = async (
    reads: (object | Error)[],
    tied: object = ticketSync,
    details: object | Error = {},
  ) => {
    const syncTicket = jest.fn(async (record: object) => record);
    const { route } = await renderScreen(<PayChoiceMethod />, {
      member: ana,
      state: {
        tickets: { orderID: ORDER, ticketSync: { ...ticketSync, ...tied } },
        payment: { paymentMethodSelected: card },
      },
      services: {
        payments: { getTPV: async () => ({ terminal: '1' }), getDetails: answers(details) },
        savedCards: { findPaymentMethods: async () => [card] },
        tickets: { getTicket: answers(...reads), syncTicket },
        promotions: { getPromotions: async () => [] },
      } as never,
    });
    await later();
    return { syncTicket, route };
  };
  const payAll = async () => {
    await press('Pago total 30,00 €');
    await press('Continuar');
    await press('Sí, continuar');
  };

  it('is charged in the amount that was agreed to', async () => {
    // Somebody has ordered a coffee meanwhile.
    const { syncTicket, route } = await open([billOf(30), billOf(32)]);
    await payAll();
    // The bill has grown to 32 €, yet the charge is 3000 cents, the 30 € that were confirmed.
    expect(route()).toMatchObject({
      name: 'VALIDATE_CARD',
      params: { order: ORDER, operation: 109, amount: 3000, idUser: 'u1', tokenUser: 't1' },
    });
    expect(syncTicket).not.toHaveBeenCalled();
  });

  // With 12 € left, 30 € would be too much, and the new amount is offered. A failed read leaves
  // the earlier 30 € on offer.
  it.each([
    ['when less is left', billOf(12), 'El importe pendiente ha cambiado', 'Pago total 12,00 €'],
    ['when it can’t be read', down, 'Ha ocurrido un error', 'Pago total 30,00 €'],
  ])('is not charged %s', async (_, last, message, option) => {
    const { route } = await open([billOf(30), last]);
    await payAll();
    expect(screen.getByText(message)).toBeOnTheScreen();
    await press('Entendido');
    expect(screen.getByRole('button', { name: option })).toBeOnTheScreen();
    expect(route()?.name).toBe('HOME');
  });

  it('is not charged in place of the one that was on screen', async () => {
    // The second bill owes 45 €, more than the 30 € chosen, so comparing amounts would not stop
    // the charge; only the changed ticket number does.
    const { route } = await open([billOf(30), billOf(45)]);
    await press('Pago total 30,00 €');
    // In another window.
    const next = { brand: 'KR', ticket: '891', unit: '102', ceco: '1001', isLinked: true };
    await save('currentTicket', { ...next, createdOn: new Date().toISOString() });
    await press('Continuar');
    await press('Sí, continuar');
    expect(screen.getByText('Tu cuenta es ahora la de otra mesa')).toBeOnTheScreen();
    await press('Entendido');
    expect(screen.getByRole('button', { name: 'Pago total 45,00 €' })).toBeOnTheScreen();
    expect(route()?.name).toBe('HOME');
  });

  // Several of these answers carry a pending amount of 0 and would pass for a closed bill if that
  // were read alone. They have to lead to an error that can be retried.
  it.each([
    ['without what is left to pay', { ...billOf(0), TotalPendientePago: undefined }],
    ['without lines', { ...billOf(0), TicketDetallePrint: undefined }],
    ['that is a refusal', { ...billOf(0), Result: 'KO' }],
    ['that leaves out the diners', { ...billOf(30), Socios: undefined }],
  ])('is neither closed nor given up for an answer %s', async (_, answer) => {
    await open([answer, billOf(30)]);
    expect(screen.getByText('Ha ocurrido un error')).toBeOnTheScreen();
    await press('Volver a intentar');
    expect(screen.getByRole('button', { name: 'Pago total 30,00 €' })).toBeOnTheScreen();
  });

  it('is not paid again while somebody else’s payment is on its way', async () => {
    // The charge belongs to member 1002 while 1001 is looking: the screen asks for patience and
    // does not move to the payment, as it would for one's own charge.
    await sendCharge('1002');
    const { route } = await open([billOf(30)], ticketSync, charged);
    expect(screen.getByText('Espera un momento')).toBeOnTheScreen();
    expect(route()?.name).toBe('HOME');
  });

  it('is charged only under an order of its own', async () => {
    // The synced order belongs to bill 777, not 890, so a new order has to be synced, and the card
    // is sent under that one.
    const { syncTicket, route } = await open([billOf(30)], { IdFactura: '777' });
    await payAll();
    const { OrderId } = syncTicket.mock.calls[0]![0] as { OrderId: string };
    expect(OrderId).not.toBe(ORDER);
    expect(route()?.params).toMatchObject({ order: OrderId });
  });

  describe('whose charge nobody has heard of since', () => {
    beforeEach(() => sendCharge());

    // Each row gives the bill, the back office's answer and the resulting route. A payment on the
    // bill is enough even when the back office is down, and a refusal frees the bill for a new
    // charge.
    it.each([
      ['shows the payment that is on it', paid, down, 'SUCCESS_PAYMENT'],
      ['waits for one that the back office knows', billOf(30), charged, 'PAYMENT'],
      ['can be paid when there was none', billOf(30), { Response: 'KO' }, 'HOME'],
    ])('%s', async (_, bill, details, name) => {
      const { route } = await open([bill], ticketSync, details);
      expect(route()?.name).toBe(name);
      expect(screen.queryByText('Ha ocurrido un error')).toBeNull();
    });

    it('is not paid while nobody can tell', async () => {
      await open([billOf(30)], ticketSync, down);
      expect(screen.getByText('Ha ocurrido un error')).toBeOnTheScreen();
    });

    it('is charged only under the same order, which pays once', async () => {
      // The synced ticket names another order, but a charge under ORDER is still unresolved, so
      // ORDER is used again.
      const { route } = await open([billOf(30)], { OrderId: 'Vl22-b' });
      await payAll();
      expect(route()?.params).toMatchObject({ order: ORDER });
    });
  });
});

describe('a payment that was made', () => {
  // The charge has to be stored first: without one to settle, the screen would go back to the top
  // instead of showing the bill.
  const open = async (fields: Partial<PosTicket>) => {
    await sendCharge();
    await renderScreen(<SuccessPayment />, {
      route: 'SUCCESS_PAYMENT',
      params: {
        order: { ...paid, ...fields },
        payment: (fields.FormasPago ?? paid.FormasPago)[0],
      },
      member: ana,
      services: { members: { findMember: async () => ({}) } } as never,
    });
    await later();
    await press('Entendido');
  };

  it('says that too much was paid', async () => {
    await open({ TotalPendientePago: -30 });
    expect(screen.queryByText('Pendiente por pagar:')).toBeNull();
    expect(screen.getByText('Pagado de más:')).toBeOnTheScreen();
    expect(screen.getByText(/El restaurante devolverá/)).toBeOnTheScreen();
  });

  it('tells no amounts that nobody knows', async () => {
    await open({
      TotalPendientePago: undefined,
      Precio: undefined,
      FormasPago: [{ Referencia: `1111#X#${ORDER}` }],
    });
    expect(screen.getByText('Pago realizado con éxito')).toBeOnTheScreen();
    // Looks for a digit before a euro sign as well as NaN, so an unknown amount may not appear as
    // an invented zero either.
    expect(screen.queryByText(/\d €|NaN/)).toBeNull();
  });
});
