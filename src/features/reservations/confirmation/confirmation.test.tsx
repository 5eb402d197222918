/*
 * Renders the confirmation screen with mocked services and a chosen store state, then goes through
 * it as a user would. The cases cover reading with a retry, a booking known from the store alone,
 * an old booking left standing, and a cancellation.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import { bookedAt } from '../rules';
import { ConfirmationScreen } from './ConfirmationScreen';

/**
 * A booking as the service returns it. Its "for" of 4 is what the first test finds on screen as "4
 * personas".
 */
const record = {
  id_reserv: '482913',
  id_restaurant: 'kiro-centro',
  date: '2024-07-10',
  time: '21:00',
  for: 4,
  status: 1,
};
const noGuest = {
  name: '',
  lastName: '',
  email: '',
  phone: '',
  comment: '',
  terms: true,
  idZone: '',
  zone: '',
};
const restaurants = {
  getRestaurantById: jest
    .fn()
    .mockResolvedValue({ nombre: 'Kiro Centro', centroCostosSap: '1001' }),
};
/**
 * Its id_external is the same "1001" as centroCostosSap in the restaurant above, so the two
 * answers speak of one restaurant.
 */
const getRestaurantCMInfo = jest
  .fn()
  .mockResolvedValue({ resp: 1, restaurants: [{ id_external: '1001' }] });

/**
 * The test's own reservation services are spread last, so they can replace getRestaurantCMInfo.
 * The route asks for 482913 in all tests.
 */
const open = (reservations: object, state = {}) =>
  renderScreen(<ConfirmationScreen />, {
    route: 'RESERVE_CONFIRMATION',
    params: { code: '482913' },
    services: { reservations: { getRestaurantCMInfo, ...reservations }, restaurants },
    state: { reservation: state },
  });

/**
 * A string has to match the whole name, so "Cancelar" doesn't find "Sí, cancelar". getByRole also
 * throws unless exactly one button matches.
 */
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

it('reads the booking of its code, once more after a failure', async () => {
  const getReservation = jest
    .fn()
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue(record);
  // The first read is rejected, so the retry button is there to press; the second read gives the
  // record.
  await open({ getReservation });
  await press('Volver a intentar');
  expect(await screen.findByText('4 personas')).toBeOnTheScreen();
  expect(getReservation).toHaveBeenLastCalledWith('482913');
});

// No getReservation is given here at all: what appears has to come from the created reservation
// and the previous data in the store.
it('shows a new booking though the platform does not give it back', async () => {
  await open(
    {},
    {
      createdReservation: { resp: 1, id_reserv: '482913' },
      prevData: { brand: '', assistants: 2, date: '', hour: '', reservationData: noGuest },
      prevRestaurantData: { ...bookedAt({ nombre: 'Kiro Centro' }), reservationCode: '482913' },
    },
  );
  // Waits up to two seconds, longer than the library's default of one.
  expect(await screen.findByText('482913', {}, { timeout: 2000 })).toBeOnTheScreen();
});

it('tells that the old booking still stands, until it is cancelled', async () => {
  const cancelReservation = jest
    .fn()
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue({ resp: 1, message: 'Ok' });
  await open(
    { cancelReservation, getReservation: jest.fn().mockResolvedValue(record) },
    { stillStanding: '111222' },
  );
  expect(await screen.findByText(/la reserva con el código 111222/)).toBeOnTheScreen();
  await press('Cancelar la reserva anterior');
  // The first try was rejected, so the warning has to remain; the second succeeds and takes it
  // away.
  expect(screen.getByText(/111222/)).toBeOnTheScreen();
  await press('Cancelar la reserva anterior');
  expect(screen.queryByText(/111222/)).toBeNull();
  // Both tries carry the old code, and the booking on screen, 482913, is never sent.
  expect(cancelReservation.mock.calls).toEqual([['111222'], ['111222']]);
});

it('says of a cancelled booking that it is cancelled, also to who comes back to it', async () => {
  await open({
    cancelReservation: async () => ({ resp: 1, message: 'Ok' }),
    getReservation: async () => record,
  });
  await press('Gestionar tu reserva');
  await press('Cancelar');
  // Looked up with findByRole because the question comes up after the manage sheet has been told
  // to close, not at once.
  await userEvent.press(await screen.findByRole('button', { name: 'Sí, cancelar' }));
  expect(await screen.findByText('Esta reserva ha sido cancelada.')).toBeOnTheScreen();
  expect(screen.queryByText(/ha sido confirmada/)).toBeNull();
});
