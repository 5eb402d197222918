/*
 * Calls service methods directly and checks the request that each sends: its method, the end of
 * its address and its JSON body. A recording adapter takes the place of the axios default in each
 * case and answers at once, so these requests never reach a network. The member session and the
 * service token are fixed texts.
 */
import axios, { type InternalAxiosRequestConfig } from 'axios';

import { registerMemberSession } from '@/core/http';
import { FlowType } from '@/core/ordering/flowType';
import { MenusService } from '@/features/menu/service';
import { type MiddlewareOrder, PaymentTADService } from '@/features/ordering/store/pointOfSale';
import { EcommerceBasketService } from '@/features/ordering/commerce';
import { MenuTADService } from '@/features/ordering/store/service';
import { PaymentMethodsService } from '@/features/payments/cards/services';
import { ReserveService } from '@/features/reservations/service';

// Jest lifts this above the imports, so the services already load with the fake token.
jest.mock('@/core/http/serviceToken', () => ({ serviceToken: async () => 'Bearer app' }));

registerMemberSession({
  current: async () => ({ accessToken: 'of-ana', isValid: true }),
  renew: async () => ({ accessToken: 'of-ana' }),
});

const guest = { brand: 'KR', isLoggedIn: false };
const order = { Ceco: 'K1' } as MiddlewareOrder;
const payment = {
  orderId: '7',
  orderTotal: 12.5,
  paymentInstrumentId: 'p1',
  paymentMethodId: 'CREDIT_CARD',
};
const table = { restaurant: 'kiro', date: '2024-05-10', hour: '21:00', people: '2' };
const change = { ...table, id_reserv: '9', commentary: '' };

/** Calls that no screen makes. */
it.each<[string, () => Promise<unknown>, unknown]>([
  [
    'patch /details/KR/order/7/payment/p1',
    () => new EcommerceBasketService().editPaymentToOrder(guest, payment),
    { amount: 12.5, payment_method_id: 'CREDIT_CARD', payment_card: { card_type: 'Visa' } },
  ],
  ['post /api/v1/payment/pedido', () => new PaymentTADService().createOrder(order), order],
  [
    'get /menu/brand/66/channel/Take_Away',
    () => new MenuTADService().getMenuByBrandId('66', FlowType.TAKE_AWAY),
    undefined,
  ],
  ['get /cms/getnews/KR', () => new MenusService().getNews('KR'), undefined],
  [
    'get /loyaltypayment/details/Vl22-a',
    () => new PaymentMethodsService().getDetails('Vl22-a'),
    undefined,
  ],
  ['post /reserv/get_restaurants', () => new ReserveService().getRestaurants(), {}],
  ['post /reserv/is_reservable', () => new ReserveService().isReservable(table), table],
  ['post /reserv/update_reserv', () => new ReserveService().updateReservation(change), change],
])('sends %s', async (call, send, body) => {
  const sent: InternalAxiosRequestConfig[] = [];
  // Set anew for each case, so that it writes to that case's own `sent`.
  axios.defaults.adapter = async config => {
    sent.push(config);
    const data = { resp: 1, token: 'guest' };
    return { status: 200, data, headers: {}, statusText: '', config };
  };
  await send();
  // A call may send other requests on its way; the last one is compared.
  const last = sent.at(-1)!;
  const [method, path] = call.split(' ');
  // axios puts the method in lower case before the adapter sees it, hence the lower case in the
  // table.
  expect(last.method).toBe(method);
  // The base address is left open, but `getUri` adds query parameters at the end, so an unexpected
  // one fails here.
  expect(axios.getUri(last).endsWith(path!)).toBe(true);
  // axios has already turned the body into text. A request without one keeps `undefined`, which is
  // what the get rows expect.
  expect(last.data && JSON.parse(last.data)).toEqual(body);
});
