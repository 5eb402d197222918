import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { latestMiddleware } from '@/core/store/latest';
import { userSlice } from '@/features/account';
import { configurationReducer } from '@/theme';

import { promotionsSlice } from '../slice';
import type { Coupon, TabName } from '../types';
import { PromotionDetail } from './PromotionDetail';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const coupon = (numeroDeCupon: string, more?: Partial<Coupon>): Coupon => ({
  numeroDeCupon,
  nombrePromocion: `Cupón ${numeroDeCupon}`,
  marca: 'KIRO',
  ...more,
});

/** Answers wait until the test gives them. */
function phone() {
  const answers: ((chain: string) => void)[] = [];
  const generatePromoQr = jest.fn(
    () => new Promise(resolve => answers.push(chain => resolve({ chain, requestId: chain }))),
  );
  const user = userSlice.getInitialState();
  const store = configureStore({
    reducer: {
      user: userSlice.reducer,
      promotions: promotionsSlice.reducer,
      configuration: configurationReducer,
    },
    preloadedState: { user: { ...user, contact: { ...user.contact, partnerId: 1001 } } },
    middleware: defaults =>
      defaults({ thunk: { extraArgument: { qr: { generatePromoQr } } } }).concat(latestMiddleware),
  });
  const navigation = { goBack: jest.fn(), isFocused: () => true };
  const open = (item: Coupon, tabName: TabName = 'promos') => {
    const route = { key: item.numeroDeCupon, name: 'PROMOTION_DETAIL', params: { item, tabName } };
    return render(
      <Provider store={store}>
        <NavigationContext value={navigation as never}>
          <NavigationRouteContext value={route as never}>
            <PromotionDetail />
          </NavigationRouteContext>
        </NavigationContext>
      </Provider>,
    );
  };
  return {
    open,
    generatePromoQr,
    answer: (i: number, chain: string) => act(async () => answers[i]?.(chain)),
  };
}

const code = () => screen.queryByLabelText('Código QR');

it('shows only the code of the coupon on screen, whichever answer comes last', async () => {
  const { open, answer, generatePromoQr } = phone();
  open(coupon('1')).unmount();
  open(coupon('2'));
  expect(generatePromoQr.mock.calls).toEqual([
    [{ partnerId: 1001, promoId: '1' }],
    [{ partnerId: 1001, promoId: '2' }],
  ]);
  await answer(0, 'first');
  expect(code()).toBeNull();
  await answer(1, 'second');
  expect(code()).toBeOnTheScreen();

  screen.unmount();
  open(coupon('3'));
  expect(code()).toBeNull();
});

it('renews the code every 15 minutes while it is on screen', () => {
  const { open, generatePromoQr } = phone();
  const { unmount } = open(coupon('1'));
  act(() => jest.advanceTimersByTime(30 * 60_000));
  expect(generatePromoQr).toHaveBeenCalledTimes(3);
  unmount();
  jest.advanceTimersByTime(30 * 60_000);
  expect(generatePromoQr).toHaveBeenCalledTimes(3);
});

it('asks for no code of a leisure coupon, and says only what it knows', () => {
  const { open, generatePromoQr } = phone();
  const leisure = { fechaHasta: 'pronto', consumoMinimo: 1500, aplicaEn: 'Restaurante' };
  open(coupon('1', { ...leisure, condicionesLegales: '<p>No acumulable</p>' }), 'ocio');
  act(() => jest.advanceTimersByTime(15 * 60_000));
  expect(generatePromoQr).not.toHaveBeenCalled();
  expect(screen.getByText('Consumo mínimo 1500 €')).toBeOnTheScreen();
  expect(screen.getByText('Condiciones de uso')).toBeOnTheScreen();
  expect(screen.queryByText(/Disponible|Invalid|Restaurante|Ampliar/)).toBeNull();
});
