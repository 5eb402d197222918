/*
 * Checks card payments at three depths. Requests are caught at the axios adapter, to compare the
 * exact body that the gateway would get. The hook is then run in a store with fake services, to
 * see how saved, chosen and entered cards affect each other and what a failed terminal lookup
 * leaves behind. Last comes the guest number, computed from a real hash.
 */
import { act } from '@testing-library/react-native';
import axios, { type InternalAxiosRequestConfig } from 'axios';

import { userSlice } from '@/features/account';
import { renderHookIn } from '@/testing/renderScreen';

import { PaycometService } from './services';
import { zorvoId } from './useDevice';
import { usePayment } from './usePayment';

// Node's own SHA-256 stands in for the platform's, in hexadecimal as `zorvoId` expects. A made-up
// digest would make the fixed number in the last test meaningless.
jest.mock('@/platform/digest', () => ({
  sha256: async (text: string) =>
    jest.requireActual('crypto').createHash('sha256').update(text).digest('hex'),
}));

const ana = { numeroSocio: 1001, email: 'ana@example.com' };
const visa = { cardNumber: 'XXXX1111', idUser: 'u1', tokenUser: 't1' };

describe('the gateway is told', () => {
  const sent: InternalAxiosRequestConfig[] = [];
  beforeEach(() => {
    sent.length = 0;
    // Takes the place of the network. By this point axios has set the headers and turned the body
    // into a JSON string, which is why `body` parses it.
    axios.defaults.adapter = async config => {
      sent.push(config);
      return { data: {}, status: 200, statusText: '', headers: {}, config };
    };
  });
  // Reads the first request alone, which works because the list is emptied before each test.
  const body = () => JSON.parse(sent[0]?.data as string);
  const about = { productDescription: 'x', order: 'Vl22-a', terminal: '9' };

  it.each([
    ['a saved card', { idUser: 'u1', tokenUser: 't1' }],
    ['no card', {}],
  ])('to charge %s', async (_, card) => {
    const charge = { ...about, ...card, amount: '250', originalIp: '10.0.0.1' };
    await new PaycometService().preauthPayment(charge);
    expect(sent[0]?.headers.get('PAYCOMET-API-TOKEN')).toBe('local-only');
    // The whole body is compared, so a field added to or dropped from the charge fails here.
    // Spreading `charge` serves both cases: with no card it has no token pair, and neither has the
    // parsed body.
    expect(body()).toEqual({
      payment: {
        ...charge,
        currency: 'EUR',
        methodId: '1',
        secure: 1,
        userInteraction: 1,
        merchantDescriptor: 'Velari',
        urlOk: 'http://127.0.0.1:4600/paycomet/result/ok',
        urlKo: 'http://127.0.0.1:4600/paycomet/result/ko',
        notifyDirectPayment: 1,
        tokenize: 1,
        scoring: 0,
        TRXType: '',
        scaException: '',
        deferred: 0,
      },
    });
  });

  it('to show its card form', async () => {
    await new PaycometService().getForm({ ...about, operationType: 107, amount: '0' });
    expect(body()).toMatchObject({
      operationType: 107,
      language: 'es',
      terminal: '9',
      payment: { order: 'Vl22-a', amount: '0', terminal: '9' },
    });
    // The service names the key with an undefined value, and JSON drops it.
    expect(body().payment).not.toHaveProperty('tokenUser');
  });
});

const useCards = () =>
  usePayment(
    'paymentMethods',
    'paymentMethodSelected',
    'temporalPaymentMethod',
    'error',
    'terminal',
    'loadingTerminal',
  );

describe('saved cards', () => {
  const savedCards = {
    findPaymentMethods: jest.fn(async () => [visa]),
    createPaymentMethod: jest.fn(async () => ({ message: 'OK', code: 200 })),
  };

  it('are read for members alone, each time under ids of their own', async () => {
    // Rendered without a member, so the hook must answer null and leave the service alone.
    const guest = renderHookIn(useCards, { services: { savedCards } });
    expect(await guest.result.current.getUserPaymentMethods()).toBeNull();
    expect(savedCards.findPaymentMethods).not.toHaveBeenCalled();

    const { result, store } = renderHookIn(useCards, { member: ana, services: { savedCards } });
    await act(() => result.current.getUserPaymentMethods());
    expect(savedCards.findPaymentMethods).toHaveBeenCalledWith(1001);
    const [first] = result.current.paymentMethods ?? [];
    await act(() => result.current.getUserPaymentMethods());
    // The second read replaces the list instead of adding to it: one card is still there, under
    // another id.
    expect(result.current.paymentMethods).toEqual([{ ...visa, id: expect.any(String) }]);
    expect(result.current.paymentMethods?.[0]?.id).not.toBe(first?.id);

    // Clearing the profile must also empty the payment state, which brings the configured terminal
    // back.
    act(() => void store.dispatch(userSlice.actions.clearProfile()));
    expect(result.current.paymentMethods).toBeUndefined();
    expect(result.current.terminal).toBe('1');
  });

  it('that are deleted on another phone are no longer chosen', async () => {
    const { result } = renderHookIn(useCards, { member: ana, services: { savedCards } });
    // The service returns only "t1". The chosen "t2" outlives the first read because it is also
    // the entered card, and is dropped by the second, after the entered one has been cleared.
    const other = { ...visa, tokenUser: 't2' };
    act(() => void result.current.setPaymentMethodSelected(other));
    act(() => void result.current.setTemporalPaymentMethod({ data: other }));
    await act(() => result.current.getUserPaymentMethods());
    expect(result.current.paymentMethodSelected).toEqual(other);
    act(() => void result.current.clearTemporalPaymentMethod());
    await act(() => result.current.getUserPaymentMethods());
    expect(result.current.paymentMethodSelected).toBeUndefined();
  });

  it('keep the one just entered until it is saved', async () => {
    // Applies to the first saving only; the second falls back to the "OK" above. So one run shows
    // the card kept with an error, then dropped with the error gone.
    savedCards.createPaymentMethod.mockResolvedValueOnce({ message: 'KO', code: 200 });
    const { result } = renderHookIn(useCards, { member: ana, services: { savedCards } });
    act(() => void result.current.setTemporalPaymentMethod({ data: visa }));
    await act(() => result.current.createUserPaymentMethod(visa));
    expect(result.current).toMatchObject({ error: true, temporalPaymentMethod: visa });
    await act(() => result.current.createUserPaymentMethod(visa));
    expect(result.current).toMatchObject({ error: false, temporalPaymentMethod: undefined });
  });
});

it('charges on no terminal rather than on that of another restaurant', async () => {
  // The lookup fails after the start has emptied the terminal, so the configured one must not come
  // back either.
  const payments = { getTPV: jest.fn().mockRejectedValue(new Error('down')) };
  const { result } = renderHookIn(useCards, { services: { payments } });
  await act(async () => result.current.getTerminal({ brand: 'KR', restaurant: '101' }));
  expect(result.current).toMatchObject({ terminal: undefined, loadingTerminal: false });
});

it('knows a guest by the number that back ends have for the device', async () => {
  // "9" followed by the remainder 469028438016. As a floating-point number the hash is rounded to
  // a multiple of a large power of two, so this remainder divides by 4096; the exact hash is odd
  // and would give another number.
  expect(await zorvoId('abc')).toBe('9469028438016');
});
