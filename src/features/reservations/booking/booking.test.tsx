/*
 * Drives the whole booking sheet through its buttons, with a faked service, a fixed clock and a
 * real navigation state. Each test opens the sheet with open(), mostly walks to the last step with
 * chooseTable(), and then lets something happen meanwhile: time passes, a link leads elsewhere, or
 * the store changes. What counts is which hours and days are still offered, what is sent to the
 * service, and how people learn the outcome.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { clock } from '@/core/clock';
import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { type MemberRecord, setUserProfile } from '@/features/account';
import * as alerts from '@/platform/alert';
import { renderScreen } from '@/testing/renderScreen';

import type { ReservationRequest } from '../records';
import { bookedAt } from '../rules';
import { emptyDraft, reservationSlice } from '../slice';
import { ReservationBottomSheetScreen } from './ReservationBottomSheetScreen';

jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => userEvent.press(button(name));

/**
 * Keeps hold of the listeners that the app registers, so that comeBackAt can call them.
 */
const state = jest.spyOn(AppState, 'addEventListener');
/** People come back to the app then. */
const comeBackAt = (moment: string) => {
  // The clock moves before the listeners run, since they are what makes the screen look at the
  // time again.
  clock.setForTests(moment);
  const listeners = state.mock.calls.map(([, listener]) => listener);
  act(() => listeners.forEach(listener => listener('active')));
};

// With local time two hours ahead of UTC, this is 20:50 on 10 May, ten minutes before the earliest
// table offered.
beforeEach(() => clock.setForTests('2024-05-10T18:50:00Z'));
afterEach(() => clock.setForTests());

const centro = bookedAt({ nombre: 'Kiro Centro', codReserva: 'kiro-centro' });
const norte = bookedAt({ nombre: 'Kiro Norte', codReserva: 'kiro-norte' });
const { clearReservationSteps, setRestaurantData } = reservationSlice.actions;

const made = { resp: 1, id_reserv: '7' };
/**
 * Tests that care about the request or its timing pass their own createReservation; for the others
 * the booking succeeds at once. The store starts with a last guest who differs from the member, so
 * that a mix-up of the two would show.
 */
async function open(createReservation = async (_: ReservationRequest) => made) {
  const page = await renderScreen(<ReservationBottomSheetScreen />, {
    route: 'RESERVATION_BOTTOM_SHEET',
    member: ana,
    state: {
      reservation: {
        restaurantData: centro,
        data: { ...emptyDraft, reservationData: lastGuest },
      },
    },
    services: {
      reservations: {
        getCalendarAvailability: async () => ['2024-05-10', '2024-05-11'],
        // 24:30 is half past midnight, still counted to the evening of the day before.
        getAvailability: async () => [{ people: '1', hours: ['21:00', '22:00', '24:30'] }],
        getZones: async () => ({ resp: 1 }),
        createReservation,
      },
    },
  });
  // It opens over another screen.
  const routes = [{ name: SCREEN_NAMES.HOME }, { name: SCREEN_NAMES.RESERVATION_BOTTOM_SHEET }];
  // The home screen has to lie beneath the sheet, or there would be nothing to go back to.
  await act(async () => navigationRef.resetRoot({ index: 1, routes }));
  return page;
}

/**
 * Goes from the number of people, left as it stands, over day and hour to the guest step, where
 * CONFIRMAR awaits. It relies on the clock of beforeEach, as the label of the day begins with
 * "Hoy".
 */
async function chooseTable() {
  await press('Continuar');
  await press('Hoy, Viernes 10 de Mayo');
  await press('Continuar');
  await press('21:00');
  await press('Continuar');
}

const ana: MemberRecord = {
  numeroSocio: 1001,
  nombre: 'Ana',
  apellido1: 'Ruiz',
  email: 'ana@example.com',
  movil: '600111222',
};
const lastGuest = { ...emptyDraft.reservationData, name: 'Leo', phone: '699999999' };

it('offers neither hours nor days that have gone by, and books none', async () => {
  await open();
  await chooseTable();
  const tooLate = /hora que elegiste ya ha pasado/;
  expect(screen.queryByText(tooLate)).toBeNull();

  // 21:40 local time: the chosen 21:00 is over, while 22:00 can still be booked.
  comeBackAt('2024-05-10T19:40:00Z');
  expect(screen.getByText(tooLate)).toBeOnTheScreen();
  expect(button('CONFIRMAR')).toBeDisabled();
  await press('Volver');
  expect(screen.queryByRole('button', { name: '21:00' })).toBeNull();
  await press('22:00');

  // Past midnight the evening goes on.
  comeBackAt('2024-05-10T22:10:00Z');
  // 00:10 local time on 11 May: 22:00 has gone by, but 24:30 of 10 May is still twenty minutes
  // away.
  expect(screen.queryByRole('button', { name: '22:00' })).toBeNull();
  expect(button('24:30')).toBeEnabled();
  // At 10:00 the next morning no hour of 10 May is left, so the day itself must be closed and only
  // the new today lets people go on.
  comeBackAt('2024-05-11T08:00:00Z');
  expect(screen.getByText(/Ya no quedan mesas para ese día/)).toBeOnTheScreen();
  expect(button('Continuar')).toBeDisabled();
  await press('Volver');
  expect(button('Viernes 10 de Mayo')).toBeDisabled();
  expect(button('Continuar')).toBeDisabled();
  await press('Hoy, Sábado 11 de Mayo');
  expect(button('Continuar')).toBeEnabled();
});

it('books its own table, for whom the profile says, whatever is looked for meanwhile', async () => {
  const createReservation = jest.fn(async () => made);
  const { store } = await open(createReservation);
  await chooseTable();
  // While the sheet lies underneath, the store is emptied, pointed at another restaurant and given
  // a new phone number. Only the number may reach the request: the table belongs to the sheet's
  // own draft, the person to the profile.
  act(() => {
    navigate(SCREEN_NAMES.RESTAURANTS);
    store.dispatch(clearReservationSteps());
    store.dispatch(setRestaurantData(norte));
    store.dispatch(setUserProfile({ ...ana, movil: '600333444' }));
  });
  act(() => navigationRef.goBack());
  await press('CONFIRMAR');
  expect(createReservation).toHaveBeenCalledWith(
    expect.objectContaining({
      restaurant: 'kiro-centro',
      date: '2024-05-10',
      hour: '21:00',
      people: '1',
      first_name: 'Ana',
      phone: '600333444',
    }),
  );
});

it('begins anew when it is opened for another restaurant', async () => {
  const { store } = await open();
  await chooseTable();
  act(() => {
    store.dispatch(setRestaurantData(norte));
    navigate(SCREEN_NAMES.RESERVATION_BOTTOM_SHEET);
  });
  expect(screen.getByText('¿Cuántas personas vais a ser?')).toBeOnTheScreen();
  expect(screen.getByText('Kiro Norte')).toBeOnTheScreen();
  expect(screen.queryByText('Kiro Centro')).toBeNull();
});

it('shows what was booked on the way back to who has followed a link meanwhile', async () => {
  let answer = () => {};
  // The request stays open until answer() is called, which leaves time to follow a link in
  // between. The resolver is set only once the service is called, so CONFIRMAR has to come first.
  const { route } = await open(() => new Promise(resolve => (answer = () => resolve(made))));
  await chooseTable();
  await press('CONFIRMAR');
  act(() => navigate(SCREEN_NAMES.ABOUT));
  await act(async () => answer());
  expect(route()?.name).toBe('ABOUT');
  // The sheet was still mounted beneath, so it shows the confirmation as soon as it is in front
  // again.
  act(() => navigationRef.goBack());
  expect(route()).toMatchObject({ name: 'RESERVE_CONFIRMATION', params: { code: '7' } });
});

// Each row holds the expected title and how the held request ends. The error carries no code, so
// it counts as a refusal and not as an unanswered booking.
it.each([
  ['Tu mesa está reservada', async () => made],
  ['La mesa no está reservada', async () => Promise.reject(new Error('full'))],
])('tells people whom a link has led away from the sheet for good: %s', async (title, end) => {
  // The alert is only recorded, not shown.
  const shown = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
  let answer = () => {};
  const held = new Promise<void>(resolve => (answer = resolve));
  const { route } = await open(() => held.then(end));
  await chooseTable();
  await press('CONFIRMAR');
  act(() => navigate(SCREEN_NAMES.ABOUT));
  const routes = [{ name: SCREEN_NAMES.HOME }, { name: SCREEN_NAMES.ABOUT }];
  // Resetting the routes without the sheet unmounts it before the answer comes, so an alert is the
  // one way left to tell people.
  await act(async () => navigationRef.resetRoot({ index: 1, routes }));
  await act(async () => answer());
  expect(route()?.name).toBe('ABOUT');
  expect(shown).toHaveBeenCalledWith(expect.objectContaining({ title, message: 'Kiro Centro' }));
});
