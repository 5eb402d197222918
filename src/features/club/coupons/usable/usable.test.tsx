/*
 * Checks which coupons are usable, how an order's discounts become one line, and how a refusal is
 * reported. The matching and the discount line are tested as plain functions, the hook is rendered
 * with a mocked promotions service, and the real point of sale service runs over a replaced axios
 * adapter. The clock stands still during each test and is released after it.
 */
import { act } from '@testing-library/react-native';
import axios from 'axios';

import { clock } from '@/core/clock';
import { save } from '@/core/storage';
import { setUserProfile, userSlice } from '@/features/account';
import { renderHookIn } from '@/testing/renderScreen';

import { setFilters } from '../slice';
import type { Coupon } from '../types';
import { getDiscountLine } from './discountLine';
import { orderAnswer } from './requests';
import { ValidatePromoService } from './services';
import { usableCoupons } from './usableCoupons';
import { usePromos } from './usePromos';

/**
 * Usable as it stands for Kiro at the POS: no limit of uses and no dates. Each case below changes
 * only what it tests.
 */
const coupon = (fields: Partial<Coupon>): Coupon => ({
  numeroDeCupon: 7,
  codPromocion: 'P',
  marca: 'KIRO',
  canal: 'pos;Take-Away',
  vecesRedimido: 0,
  ...fields,
});

// 00:30 of 11 July in Madrid, still the 10th in UTC.
const NOW = '2026-07-10T22:30:00Z';
beforeEach(() => clock.setForTests(NOW));
afterEach(() => clock.setForTests());

describe('usable coupons', () => {
  // Its own brand isn't that of the theme it is tried with, so `isMultimarca` alone lets it
  // through.
  const multi = { marca: 'Velari', isMultimarca: true };
  // Each case gives the coupon's changes, the order's changes and the brand expected. The dates
  // allow under a day on either side: at 00:30 on the 11th, 24 h 30 min have passed since the
  // start of the 10th, which is too long, but 30 min since that of the 11th. The 12th is 23 h 30
  // min ahead and counts; the 13th is 47 h 30 min ahead and doesn't.
  it.each<[string, Partial<Coupon>, Partial<Parameters<typeof usableCoupons>[1]>, string]>([
    ['its channel in other letters', {}, {}, 'kiro'],
    ['another channel', {}, { channel: 'Delivery' }, 'none'],
    ['no channel', { canal: undefined }, {}, 'none'],
    ['another brand', {}, { themeName: 'Pellini' }, 'none'],
    ['the fourth brand', { marca: "Quenta's" }, { themeName: 'Dizerev' }, 'dizerev'],
    [
      'the brand with an apostrophe',
      { marca: "Dorrel's Sandera" },
      { themeName: 'Dorrels' },
      'dorrels',
    ],
    ['every brand', multi, { themeName: 'Dizerev' }, 'club'],
    ['used up', { vecesRedimible: 2, vecesRedimido: 2 }, {}, 'none'],
    ['used in part', { vecesRedimible: 2, vecesRedimido: 1 }, {}, 'kiro'],
    ['its last day over', { fechaHasta: '2026-07-10' }, {}, 'none'],
    ['its last day', { fechaHasta: '2026-07-11' }, {}, 'kiro'],
    ['the day before its first', { fechaDesde: '2026-07-12' }, {}, 'kiro'],
    ['two days before its first', { fechaDesde: '2026-07-13' }, {}, 'none'],
  ])('%s', (_case, fields, order, brand) => {
    const where = { channel: 'POS', themeName: 'Kiro', now: new Date(NOW), ...order } as const;
    expect(usableCoupons([coupon(fields)], where)[0]?.brand ?? 'none').toBe(brand);
  });

  it('come from the open ticket’s brand, whatever the theme and the filters', async () => {
    const getPromotions = jest.fn().mockResolvedValue({
      cupones: [coupon({}), coupon({ marca: "Dorrel's Sandera" }), coupon({ marca: 'multimarca' })],
    });
    // Saved before the hook is rendered, because the hook reads the open ticket when it mounts.
    await save('currentTicket', { brand: 'DM' });
    const option = { id: 11, label: 'KIRO', isSelected: true, query: 'marca' };
    // If this filter counted, only the KIRO coupon would be left, which the ticket's brand rules
    // out, and the list would be empty.
    const kiroOnly = setFilters({
      tabName: 'promos',
      params: [{ id: 'marca', options: [option] }],
    });
    // Two uses of the hook share one store, to show that the coupons are still requested once.
    const { result, store } = renderHookIn(() => [usePromos('POS'), usePromos('POS')] as const, {
      services: { promotions: { getPromotions } },
    });
    await act(async () => store.dispatch(kiroOnly));
    expect(getPromotions).not.toHaveBeenCalled();

    // Both are needed: the hook waits for the session, and `getPromotions` asks for nothing
    // without a member number.
    await act(async () => {
      store.dispatch(setUserProfile({ numeroSocio: 12, email: 'a@b.es' }));
      store.dispatch(userSlice.actions.setSessionAction());
    });
    expect(getPromotions).toHaveBeenCalledTimes(1);
    expect(result.current[0].havePromo).toBe(true);
    // The ids count places after the filtering: the KIRO coupon came first but is dropped, so they
    // start at P-0. The coupon for every brand takes on the ticket's `marca`.
    expect(result.current[0].promotions).toMatchObject([
      { marca: "Dorrel's Sandera", brand: 'dorrels', id: 'P-0', tabName: 'promos' },
      { marca: "Dorrel's Sandera", brand: 'club', id: 'P-1' },
    ]);
  });
});

describe('the discount line of an order', () => {
  const line = (IdArticulo: string, Precio: number | string) => ({
    IdArticulo,
    Precio,
    Unidades: 3,
  });
  // In the first case article 12 is no discount, so 2.5 + 1.5 gives -4, with the other fields from
  // the first discount, 400. The second adds 10 and 20 cents, as euros in floating point would
  // give -0.30000000000000004. Without discounts the price must be 0, which `toEqual` tells from
  // -0.
  it.each([
    [[line('12', 9), line('400', '2.5'), line('900', 1.5)], { IdArticulo: '400', Precio: -4 }],
    [[line('500', -0.1), line('500', -0.2)], { IdArticulo: '500', Precio: -0.3 }],
    [[line('12', 9)], { Precio: 0 }],
  ])('adds up %j', (PedidoDetalle, expected) => {
    expect(getDiscountLine(orderAnswer({ Pedido: { PedidoDetalle, IdOferta: 'O' } })!)).toEqual({
      ...expected,
      Unidades: 1,
      IdOferta: 'O',
    });
  });

  // The first two have no order lines; in the last a discount's price is no number.
  it.each([{}, { Pedido: {} }, { Pedido: { PedidoDetalle: [line('400', 'gratis')] } }])(
    'is refused for %j',
    answer => expect(() => getDiscountLine(orderAnswer(answer)!)).toThrow(),
  );
});

it('reports a coupon refused in a successful answer', async () => {
  // Used up in this order, one for each call. The second gives the order's refusal to a ticket
  // check, which takes it for another error and passes on its own code and message.
  const answers = [
    { error: 'Incompatible Coupon', statusCode: 409 },
    { error: 'Incompatible Coupon TAD', statusCode: 409, code: 'X', message: 'other' },
    { error: 'Incompatible Coupon TAD', statusCode: 409 },
  ];
  axios.defaults.adapter = async request => {
    // The token request is answered apart, so that it doesn't use up one of the answers.
    const data = request.url?.endsWith('/token') ? { token: 'Bearer a.e30.c' } : answers.shift();
    return { status: 200, data, headers: {}, statusText: '', config: request };
  };
  const service = new ValidatePromoService();
  const ticket = {} as Parameters<typeof service.validatePromo>[0];
  await expect(service.validatePromo(ticket)).rejects.toMatchObject({
    code: '409',
    message: 'Incompatible Coupon',
  });
  await expect(service.validatePromo(ticket)).rejects.toMatchObject({
    code: 'X',
    message: 'other',
  });
  await expect(service.validatePromoTAD({})).rejects.toMatchObject({
    code: '409',
    message: 'Incompatible Coupon TAD',
  });
});
