/*
 * Runs the analytics thunks, the event hook and the marketing handlers, with the digest and the
 * marketing service mocked. The two thunk tests share one store at module level, so the second
 * starts from the records that the first left. The event test compares its log with the store that
 * `renderHookIn` returns. The marketing handlers return nothing, so their test reads the console
 * spy and the mock instead.
 */
import { marketing } from '@/platform/marketing';
import { renderHookIn, storeIn } from '@/testing/renderScreen';

import { clock } from '../clock';
import { FAVORITE_BRAND, saveString } from '../storage';
import {
  handleLoginUser,
  handleNewEvent,
  handleRegisterUser,
  scheduledTimeServicesThunk,
  updateAnalyticsThunk,
  useRegisterEvent,
} from '.';

jest.mock('@/platform/digest', () => ({ sha256: async (text: string) => `digest of ${text}` }));
jest.mock('@/platform/marketing', () => ({
  marketing: { login: jest.fn(), register: jest.fn(), trackEvent: jest.fn() },
}));

const store = storeIn();

it('describes a guest and a member', async () => {
  // A guest's favourite brand is read from storage, not from the identity, so it must be saved
  // before the thunk runs.
  await saveString(FAVORITE_BRAND, 'Dorrels');
  await store.dispatch(updateAnalyticsThunk({ isLoggedIn: false, points: '0' }));
  expect(store.getState().analytics).toMatchObject({
    transversal: { AppLoginStatus: 'no logado', brand: 'KR', appversion: '1.0.0 (1) - LOCAL' },
    member: {
      memberNumber: 'zorvo',
      memberTierLevel: 'zorvo',
      memberAccountID: 'zorvo',
      memberFavoriteBrand: 'DORRELS',
      memberBalancePoints: '0',
    },
  });

  // A signed-in member's brand comes from the theme id instead: '10' is found as 'Kiro' and
  // written 'KIRO', although 'Dorrels' is still stored.
  await store.dispatch(
    updateAnalyticsThunk({
      isLoggedIn: true,
      memberNumber: 77,
      favoriteBrandId: '10',
      birthDate: '1990-02-01',
      email: 'ana@velari.test',
      level: 'gold',
      points: '1200',
    }),
  );
  expect(store.getState().analytics).toMatchObject({
    transversal: { AppLoginStatus: 'logado' },
    member: {
      memberNumber: '77',
      memberTierLevel: 'gold',
      memberBirthDate: '01/02/1990',
      memberFavoriteBrand: 'KIRO',
      memberAccountID: 'digest of ana@velari.test',
    },
  });
});

it('hands the chosen time on without losing it meanwhile', async () => {
  await store.dispatch(scheduledTimeServicesThunk('14:30'));
  // Not awaited yet: the state changes when the thunk is fulfilled, so the earlier time must stay
  // readable until then.
  const change = store.dispatch(scheduledTimeServicesThunk('15:00'));
  expect(store.getState().analytics.scheduledTime).toBe('14:30');
  await change;
  expect(store.getState().analytics.scheduledTime).toBe('15:00');
});

it('writes events with the member only in development builds', () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const { result, store } = renderHookIn(useRegisterEvent);
  const { registerEvent } = result.current;
  // The passed `member` must lose, because the store's records are spread after the event's own
  // variables.
  registerEvent('view_cart', { value: 3, member: 'mine' });
  expect(log).toHaveBeenCalledWith(
    'eventName: view_cart, variables:',
    expect.objectContaining({ value: 3, member: store.getState().analytics.member }),
  );

  const held = globalThis.VELARI_CONFIG;
  // `registerEvent` was obtained before the switch, so a count that stays at 1 shows that the
  // build is checked at each call.
  globalThis.VELARI_CONFIG = { ...held, ENV: 'production' };
  registerEvent('view_cart');
  expect(log).toHaveBeenCalledTimes(1);
  globalThis.VELARI_CONFIG = held;
  log.mockRestore();
});

it('tells of basket lines and times', () => {
  const { getProductsEvent, getFormattedDateTime } = renderHookIn(useRegisterEvent).result.current;
  const items = [
    { id: '5', price: 1.5, quantity: 1, type: 'a' },
    { id: '32', price: 0.5, quantity: 1, type: 'b' },
  ];
  const title = { translations: { es: ' Bocadillo ' } };
  const line = {
    id: '1',
    title,
    price: 10,
    quantity: 2,
    c_ard_qualifiers: JSON.stringify([{ items }]),
  };
  // The total is 10 + 1.5 × 2 = 13. Id '32' is left out of the sum yet still listed, and `price`
  // is 0 because the line has no `base_price`.
  expect(getProductsEvent([line])).toEqual([
    {
      item_brand: 'KIRO',
      item_id: '1',
      item_name: 'Bocadillo',
      price: 0,
      quantity: 2,
      totalAmount: 13,
      additional: items,
    },
  ]);
  expect(getProductsEvent()).toEqual([]);

  // Madrid is an hour ahead of UTC in February, so 23:05 is already 00:05 on the next day. A given
  // hour is kept as it is, and the day still comes from the clock.
  clock.setForTests('2024-02-02T23:05:00Z');
  expect(getFormattedDateTime()).toEqual({ day: '03/02/2024', time: '00:05 hr' });
  expect(getFormattedDateTime('14:30')).toEqual({ day: '03/02/2024', time: '14:30 hr' });
  clock.setForTests();
});

it('does not let a failing marketing service through', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  const user = { userId: '77', email: 'ana@velari.test' };
  jest.mocked(marketing.login).mockImplementation(() => {
    throw new Error('down');
  });
  jest.mocked(marketing.register).mockReturnValue(Promise.reject(new Error('down')) as never);
  handleLoginUser(user);
  handleRegisterUser(user);
  handleNewEvent('token');
  // One call throws at once and the other rejects. The handlers give no promise to wait for, so
  // this lets the rejection reach its catch before the warnings are counted.
  await new Promise(process.nextTick);
  expect(warn).toHaveBeenCalledTimes(2);
  expect(marketing.trackEvent).toHaveBeenCalledWith({
    eventToken: 'token',
    eventAttributes: { ReactNative: 'true' },
  });
  warn.mockRestore();
});
