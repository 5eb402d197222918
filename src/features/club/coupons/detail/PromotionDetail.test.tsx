/*
 * Tests the coupon sheet on a store filled by hand, with a fake code service whose answers each
 * test releases itself. Together with fake timers this lets a test stop between request and answer
 * and jump over the renewal interval. The cases cover the life of a code, the leisure variant and
 * a link with an odd tab name.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { type Coupon, type FilteredTab } from '../types';
import { PromotionDetail } from './PromotionDetail';

// Must come before rendering, so that the renewal interval is set on the fake clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const coupon = (numeroDeCupon: string, more?: Partial<Coupon>): Coupon => ({
  numeroDeCupon,
  nombrePromocion: `Cupón ${numeroDeCupon}`,
  marca: 'KIRO',
  ...more,
});

/** Answers wait until the test gives them. */
async function open(id: string, coupons: Coupon[], tabName: FilteredTab = 'promos') {
  // One entry per request, in order of asking: answers[0] belongs to the first code, answers[1] to
  // the first renewal.
  const answers: { resolve: (chain: string) => void; reject: () => void }[] = [];
  const generatePromoQr = jest.fn(
    (_: { partnerId: number; promoId: string | number }) =>
      new Promise<{ chain: string; requestId: string }>((resolve, reject) =>
        answers.push({ resolve: chain => resolve({ chain, requestId: chain }), reject }),
      ),
  );
  const { store, route } = await renderScreen(<PromotionDetail />, {
    member: { numeroSocio: 1001, email: 'ana@example.com' },
    state: {
      promotions: {
        isLoaded: true,
        promotionsList: { promos: [], ocio: [], canjeadas: [], [tabName]: coupons },
      },
    },
    services: { qr: { generatePromoQr } },
    route: 'PROMOTION_DETAIL',
    params: { tabName, id },
  });
  return { store, route, generatePromoQr, answers };
}

const code = () => screen.queryByLabelText('Código QR');

it('renews the code every 15 minutes, and offers another try when there is none', async () => {
  const { answers, generatePromoQr } = await open('1', [coupon('1')]);
  expect(generatePromoQr).toHaveBeenCalledWith({ partnerId: 1001, promoId: '1' });
  expect(code()).toBeNull();
  // The async act lets the promise settle and the store's update reach the screen before the next
  // check.
  await act(async () => answers[0]?.resolve('first'));
  expect(code()).toBeOnTheScreen();

  await act(async () => jest.advanceTimersByTime(15 * 60_000));
  expect(generatePromoQr).toHaveBeenCalledTimes(2);
  // A failed renewal also takes away the first code, since useCouponQr gives no chain while there
  // is an error.
  await act(async () => answers[1]?.reject());
  expect(code()).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Volver a intentar' }));
  await act(async () => answers[2]?.resolve('third'));
  expect(code()).toBeOnTheScreen();

  screen.unmount();
  // Two further renewals would fall in these 30 minutes if unmounting had not cleared the
  // interval; the count stays at three: the first request, one renewal and one retry.
  jest.advanceTimersByTime(30 * 60_000);
  expect(generatePromoQr).toHaveBeenCalledTimes(3);
});

it('asks for no code of a leisure coupon, and says only what it knows', async () => {
  // "pronto" is no date, so the line about availability must be left out rather than print an
  // invalid day. The place is given too, but leisure coupons do not show it.
  const leisure = { fechaHasta: 'pronto', consumoMinimo: 1500, aplicaEn: 'Restaurante' };
  const item = coupon('1', { ...leisure, condicionesLegales: '<p>No acumulable</p>' });
  const { generatePromoQr } = await open('1', [item], 'ocio');
  expect(generatePromoQr).not.toHaveBeenCalled();
  expect(screen.getByText('Consumo mínimo 1500 €')).toBeOnTheScreen();
  expect(screen.getByText('Condiciones de uso')).toBeOnTheScreen();
  expect(screen.queryByText(/Disponible|Invalid|Restaurante|Ampliar/)).toBeNull();
});

// "Promos" differs from the known tab by its capital, and the cast gets it past the type. The
// lookup falls back to promotions for whatever is not the leisure tab.
it('finds a promotion by a link that names no known tab', async () => {
  await renderScreen(<PromotionDetail />, {
    member: { numeroSocio: 1001, email: 'ana@example.com' },
    state: {
      promotions: {
        isLoaded: true,
        promotionsList: { promos: [coupon('1')], ocio: [], canjeadas: [] },
      },
    },
    route: 'PROMOTION_DETAIL',
    params: { tabName: 'Promos' as FilteredTab, id: '1' },
  });
  expect(screen.getByText('Cupón 1')).toBeOnTheScreen();
});
