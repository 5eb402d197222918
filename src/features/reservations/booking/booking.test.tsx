import { act, screen, userEvent } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { registerNeighbours } from '@/Components/neighbours';
import { clock } from '@/core/clock';
import { renderScreen } from '@/testing/renderScreen';

import { useReservation } from '../useReservation';
import { ReservationBottomSheetScreen } from './ReservationBottomSheetScreen';

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => userEvent.press(button(name));

const state = jest.spyOn(AppState, 'addEventListener');
/** People come back to the app then. */
const comeBackAt = (moment: string) => {
  clock.setForTests(moment);
  const listeners = state.mock.calls.map(([, listener]) => listener);
  act(() => listeners.forEach(listener => listener('active')));
};

registerNeighbours({ useReservation });
afterEach(() => clock.setForTests());

it('offers neither hours nor days that have gone by, and books none', async () => {
  clock.setForTests('2024-05-10T18:50:00Z');
  await renderScreen(<ReservationBottomSheetScreen />, {
    route: 'RESERVATION_BOTTOM_SHEET',
    services: {
      reservations: {
        getCalendarAvailability: async () => ['2024-05-10', '2024-05-11'],
        getAvailability: async () => [{ people: '1', hours: ['21:00', '22:00', '24:30'] }],
        getZones: async () => ({ resp: 1 }),
      },
    },
  });
  await press('Continuar');
  await press('Hoy, Viernes 10 de Mayo');
  await press('Continuar');
  await press('21:00');
  await press('Continuar');
  const tooLate = /hora que elegiste ya ha pasado/;
  expect(screen.queryByText(tooLate)).toBeNull();

  comeBackAt('2024-05-10T19:40:00Z');
  expect(screen.getByText(tooLate)).toBeOnTheScreen();
  expect(button('CONFIRMAR')).toBeDisabled();
  await press('Volver');
  expect(screen.queryByRole('button', { name: '21:00' })).toBeNull();
  await press('22:00');

  // Past midnight the evening goes on.
  comeBackAt('2024-05-10T22:10:00Z');
  expect(screen.queryByRole('button', { name: '22:00' })).toBeNull();
  expect(button('24:30')).toBeEnabled();
  comeBackAt('2024-05-11T08:00:00Z');
  expect(screen.getByText(/Ya no quedan mesas para ese día/)).toBeOnTheScreen();
  expect(button('Continuar')).toBeDisabled();
  await press('Volver');
  expect(button('Viernes 10 de Mayo')).toBeDisabled();
  expect(button('Continuar')).toBeDisabled();
  await press('Hoy, Sábado 11 de Mayo');
  expect(button('Continuar')).toBeEnabled();
});
