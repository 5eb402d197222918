/*
 * Tests the coupon slice through a store whose services answer only when a test says so. `start`
 * replaces the coupon and code requests with promises whose handles it collects in `answers`, so a
 * test can act while a request is under way and settle requests in the order it likes. The
 * assertions then read the slice's state, partly through `listed` and `chosen`.
 */
import { clock } from '@/core/clock';
import { signOutThunk } from '@/features/account';
import { storeIn } from '@/testing/renderScreen';

import {
  generatepromoQRThunk,
  getFilters,
  getPromotionsThunk,
  setFilters,
  sortAnew,
} from './slice';
import type { Coupon } from './types';

const coupon = (numeroDeCupon: number, marca: string): Coupon => ({ numeroDeCupon, marca });
const cupones = [coupon(1, 'KIRO'), coupon(2, 'PELLINI')];

function start() {
  const answers: { resolve: (answer: unknown) => void; reject: (failure: unknown) => void }[] = [];
  const later = () =>
    new Promise<never>((resolve, reject) => {
      // Each request adds its handles at the end, so `answers[0]` is the first one made.
      answers.push({ resolve: resolve as never, reject });
    });
  const { dispatch, getState } = storeIn({
    member: { numeroSocio: 5, email: 'a@b.es' },
    services: { promotions: { getPromotions: later }, qr: { generatePromoQr: later } },
  });
  const state = () => getState().promotions;
  return {
    dispatch,
    answers,
    state,
    listed: () => state().promos.map(({ numeroDeCupon }) => numeroDeCupon),
    chosen: () =>
      state().filters.promos.segments.flatMap(({ options }) =>
        options.filter(({ isSelected }) => isSelected).map(({ label }) => label),
      ),
  };
}

const choose = (id: number, label: string) =>
  setFilters({
    tabName: 'promos',
    params: [{ id: 'marca', options: [{ id, label, isSelected: true, query: 'marca' }] }],
  });

it('keeps list and chosen filters in step before, during and after loading', async () => {
  const { dispatch, answers, state, listed, chosen } = start();
  const load = async () => {
    const loading = dispatch(getPromotionsThunk({ idSocio: 5 }));
    // In the first round no filters exist yet, so this choice also makes the slice build them.
    dispatch(choose(1, 'Todas'));
    expect(state().isLoading).toBe(true);
    expect(chosen()).toEqual(['Todas']);
    dispatch(choose(11, 'KIRO'));
    // `pop` removes the settled request, so the next round finds its own.
    answers.pop()?.resolve({ cupones });
    await loading;
  };
  await load();
  expect([listed(), chosen()]).toEqual([[1], ['KIRO']]);
  // This round starts with filters already built and a list that the new load has emptied.
  await load();
  expect([listed(), chosen()]).toEqual([[1], ['KIRO']]);
  // Building the filters anew drops the choice, and the hidden coupon 2 returns.
  dispatch(getFilters({ tabName: 'promos' }));
  expect([listed(), chosen()]).toEqual([[1, 2], ['Todas']]);
});

it('marks a coupon as expired once its last day is over, loaded or not', async () => {
  // In July Madrid is two hours ahead of UTC, so this is 23:59 there on the coupon's last day.
  clock.setForTests('2026-07-10T21:59:00Z');
  const { dispatch, answers, state } = start();
  const loading = dispatch(getPromotionsThunk({ idSocio: 5 }));
  const last = { ...coupon(1, 'multimarca'), fechaHasta: '2026-07-10' };
  answers.pop()?.resolve({ cupones: [last, coupon(2, 'KIRO')] });
  await loading;
  const expired = () => state().promos.map(({ disabled }) => disabled);
  // Still the day on which the answer was sorted, so nothing changes.
  dispatch(sortAnew());
  expect(expired()).toEqual([false, false]);
  // Now 00:00:01 on the 11th in Madrid, though still the 10th in UTC.
  clock.setForTests('2026-07-10T22:00:01Z');
  dispatch(sortAnew());
  expect(expired()).toEqual([true, false]);
  clock.setForTests();
});

it('holds the code of the coupon last asked for', async () => {
  const { dispatch, answers, state } = start();
  const ask = (promoId: number) => dispatch(generatepromoQRThunk({ partnerId: 5, promoId }));
  const first = ask(1);
  const second = ask(2);
  // Answered in reverse order: the late answer for coupon 1 must not replace the code of coupon 2.
  answers[1]?.resolve({ chain: 'second' });
  answers[0]?.resolve({ chain: 'first' });
  await Promise.all([first, second]);
  expect(state().QR.chain).toBe('second');

  // The same coupon again, so its code outlives both the wait and the failure.
  const renewal = ask(2);
  expect(state().QR.chain).toBe('second');
  answers[2]?.reject({ code: 'X', message: 'no' });
  await renewal;
  expect(state()).toMatchObject({ QR: { chain: 'second' }, errorQR: { code: 'X' } });

  // Another coupon empties the code before any answer arrives, and the new request also clears the
  // old error.
  ask(1);
  expect(state()).toMatchObject({ QR: { chain: '' }, errorQR: null });
});

it('forgets a member’s coupons at sign-out, also those still on their way', async () => {
  const { dispatch, answers, state } = start();
  const loading = dispatch(getPromotionsThunk({ idSocio: 5 }));
  // The request is still open at this point; its answer arrives when the member has gone.
  dispatch(signOutThunk.fulfilled(undefined, 'r'));
  answers[0]?.resolve({ cupones });
  await loading;
  expect(state()).toMatchObject({ promos: [], isLoading: false });
});
