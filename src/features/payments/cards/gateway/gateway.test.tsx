/*
 * Runs both card screens against mocked services and a mocked web page, whose captured props let a
 * test report addresses as the real page would. Charge tests first agree to the order in storage,
 * then open the screen and let fake time pass while it asks what became of the charge. New card
 * tests move the page to a result address and look at the payment state or at the message.
 * Storage, page and timers start afresh for each test, since an agreed charge or a captured page
 * would leak into the next.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { CHARGES, clear, save } from '@/core/storage';
import type { WebPageProps } from '@/platform/webPage';
import { renderScreen } from '@/testing/renderScreen';

import { agreeToCharge } from '../charges';
import { OPERATION_TYPE_ENUM } from '../types';
import { AddCard, ValidateCard } from '.';

/**
 * Props of the page rendered last; still undefined if no page was opened.
 */
let page: WebPageProps | undefined;
jest.mock('@/platform/webPage', () => ({
  WebPage: (props: WebPageProps) => {
    page = props;
    return null;
  },
}));
jest.mock('@/platform/deviceId', () => ({ deviceId: async () => 'abc' }));
jest.mock('@/platform/digest', () => ({ sha256: async () => 'ff' }));
jest.mock('@/platform/network', () => ({
  isConnected: async () => true,
  ipAddress: async () => '10.0.0.1',
}));

/**
 * `resultOf` compares with the configured addresses, so these two have to match the configuration
 * that tests run with.
 */
const OK = 'http://127.0.0.1:4600/paycomet/result/ok';
const KO = 'http://127.0.0.1:4600/paycomet/result/ko';
const FORM = 'https://bank.test/pages/1';
const ana = { numeroSocio: 1001, email: 'ana@example.com' };

/**
 * `canGoBack` makes a difference for KO alone, where it tells a cancellation from a refusal.
 */
const moveTo = (address: string, canGoBack = true) =>
  act(async () => page?.onPage({ address, canGoBack, hasFailed: false }));

beforeEach(async () => {
  page = undefined;
  await clear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());
/**
 * Five seconds cover the three reads of a lost charge, at 1, 2 and 3 seconds, and stay below the
 * 10 seconds after which the wait is cut off.
 */
const later = () => act(() => jest.advanceTimersByTimeAsync(5000));

describe('a charge', () => {
  const params = {
    order: 'Vl22-a',
    operation: OPERATION_TYPE_ENUM.EXECUTE_PURCHASE_TOKEN,
    amount: 2350,
    idUser: 'u1',
    tokenUser: 't1',
    next: { name: 'PAYMENT', params: { order: 'Vl22-a' } },
  } as const;
  // An Error makes the service reject, like a broken connection; anything else is its answer. The
  // order must be agreed to before the screen opens, or `takeCharge` gives nothing and no charge
  // is sent. Returns a function, so that the route is read when asked for and not as it was on
  // opening.
  const open = async (charged: object | Error, details: object | Error = {}) => {
    const answer = (value: object | Error) =>
      value instanceof Error ? jest.fn().mockRejectedValue(value) : jest.fn(async () => value);
    const preauthPayment = answer(charged);
    const services = { cardGateway: { preauthPayment }, payments: { getDetails: answer(details) } };
    await agreeToCharge({ order: params.order, next: params.next });
    const place = { route: 'VALIDATE_CARD', params, services } as const;
    const { route } = await renderScreen<'VALIDATE_CARD'>(<ValidateCard />, place);
    await later();
    expect(preauthPayment).toHaveBeenCalledTimes(1);
    expect(preauthPayment).toHaveBeenCalledWith(expect.objectContaining({ amount: '2350' }));
    return () => route()?.name;
  };
  const down = new Error('down');
  const paid = { Response: 'OK', AmountEur: '23.50' };
  // An OK with amount 0 is no payment: `isCharged` wants more than 0, so the reads go on and end
  // in not knowing.
  const entered = { Response: 'OK', AmountEur: 0, TransactionType: '107' };

  // The order of checks in `charge` decides these. Code 7 wins over the challenge address beside
  // it, code 0 counts as no error, and code 104 becomes an approval because the details show 23.50
  // paid. A plain http page on a foreign host is not opened and ends as failed.
  it.each([
    ['approved at once', { errorCode: 0, authCode: 'a1' }, {}, 'PAYMENT'],
    ['refused, whatever else it says', { errorCode: 7, challengeUrl: FORM }, {}, /error: 7$/],
    ['refused for having been paid already', { errorCode: 104 }, paid, 'PAYMENT'],
    ['lost, and made', down, paid, 'PAYMENT'],
    ['lost, and perhaps under way', down, entered, 'No sabemos si has pagado'],
    ['lost for good', down, down, 'No sabemos si has pagado'],
    [
      'to be confirmed on an open page',
      { challengeUrl: 'http://bank.test' },
      {},
      /No hemos podido/,
    ],
  ])('%s', async (_, charged, details, end) => {
    const route = await open(charged, details);
    if (end === 'PAYMENT') expect(route()).toBe(end);
    else {
      expect(screen.getByText(end)).toBeOnTheScreen();
      expect(route()).toBe('VALIDATE_CARD');
    }
    expect(page).toBeUndefined();
  });

  // Storage holds something other than charges. The screen must still reach a message, since
  // leaving is blocked for as long as it is charging.
  it('is waited for no longer once something has broken', async () => {
    await save(CHARGES, { of: 'another kind' });
    await renderScreen<'VALIDATE_CARD'>(<ValidateCard />, { route: 'VALIDATE_CARD', params });
    await later();
    expect(screen.getByText('No sabemos si has pagado')).toBeOnTheScreen();
  });

  // The columns are the result address, whether the page can go back, the expected end and what
  // the back office tells. In the last row the page says KO, yet the details show a payment, so
  // the approval wins.
  it.each<[string, string, boolean, string, object?]>([
    ['accepted', `${OK}?id=1`, true, 'PAYMENT'],
    ['refused', KO, false, 'Se ha producido un error'],
    ['cancelled', KO, true, 'Cancelación de pago'],
    ['refused, with an earlier try paid', KO, false, 'PAYMENT', paid],
  ])('that its holder has %s', async (_, result, canGoBack, end, details = {}) => {
    const route = await open({ challengeUrl: FORM }, details);
    // None of these is a result. The second merely ends like one on another host, and the third
    // starts with the OK address but goes on with a dot, where only a slash, `?`, `#`, `&` or the
    // end may follow.
    for (const address of [FORM, 'https://bank.test/token/ok', `${OK}.test`, 'https://koala.test'])
      await moveTo(address);
    expect(route()).toBe('VALIDATE_CARD');
    await moveTo(result, canGoBack);
    await later();
    if (end === 'PAYMENT') expect(route()).toBe(end);
    else expect(screen.getByText(end)).toBeOnTheScreen();
  });
});

describe('a new card', () => {
  const token = { Response: 'OK', IdUser: 'u1', TokenUser: 't1' };
  const cardGateway = {
    getForm: jest.fn(async () => ({ challengeUrl: FORM })),
    getPaymentInfo: async () => ({}),
    getCardInfo: async () => ({ pan: 'XXXX-1111', expiryDate: '12/40', cardBrand: 'VISA' }),
  };
  const params = { operation: OPERATION_TYPE_ENUM.ADD_USER, order: 'Vl22-a' } as const;
  const open = (details: object, situation: object = {}) =>
    renderScreen<'ADD_CARD'>(<AddCard />, {
      route: 'ADD_CARD',
      params,
      services: { cardGateway, payments: { getDetails: async () => details } },
      ...situation,
    });

  // The gateway's 'XXXX-1111' is expected without its hyphen, and the card carries a member number
  // for guests too.
  it.each([
    ['a guest', undefined, 9255],
    ['a member, who may save it', ana, 1001],
  ])('pays for %s', async (_, member, memberNumber) => {
    // There is no screen here to go back to.
    jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
    const { store } = await open(token, { member });
    await moveTo(OK);
    const card = { cardNumber: 'XXXX1111', idUser: 'u1', tokenUser: 't1', memberNumber };
    expect(store.getState().payment).toMatchObject({
      temporalPaymentMethod: card,
      paymentMethodSelected: card,
      askSaveCard: !!member,
    });
  });

  // Either side can stop the card: in the first row the page says OK but the details KO, in the
  // second the other way round.
  it.each([
    ['refused', { Response: 'KO', ErrorID: 123 }, OK, /error: 123$/],
    ['given up', token, KO, /no podemos agregar la tarjeta/],
  ])('%s pays nothing', async (_, details, result, message) => {
    const { store } = await open(details);
    await moveTo(result);
    expect(screen.getByText(message)).toBeOnTheScreen();
    expect(store.getState().payment.paymentMethodSelected).toBeUndefined();
  });

  it('that was saved before says so', async () => {
    // An answer did arrive, so the text is the one about a card saved before, not the one about an
    // unreachable service.
    const createPaymentMethod = jest.fn(async () => ({ message: 'KO', code: 200 }));
    await open(token, {
      member: ana,
      params: { ...params, fromMyPaymentMethods: true },
      services: {
        cardGateway,
        payments: { getDetails: async () => token },
        savedCards: { createPaymentMethod },
      },
    });
    await moveTo(OK);
    expect(createPaymentMethod).toHaveBeenCalledTimes(1);
    expect(screen.getByText(/haya sido guardada antes/)).toBeOnTheScreen();
  });

  it('has another try when its form does not come', async () => {
    // Only the first request fails, so the retry gets the form. User events need the fake clock
    // moved for them, or their own pauses would never end.
    cardGateway.getForm.mockRejectedValueOnce(new Error('down'));
    await open(token);
    await userEvent
      .setup({ advanceTimers: jest.advanceTimersByTime })
      .press(screen.getByRole('button', { name: 'Volver a intentar' }));
    await later();
    expect(page?.address).toBe(FORM);
  });
});
