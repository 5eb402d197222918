/*
 * Runs useReservation and the booking thunks against faked services and checks what ends up in the
 * store and in the phone's record of sent bookings. Most of it is about answers that are lost or
 * late: a booking goes out, no answer comes, and a later lookup or booking has to settle what
 * became of it. The record is read through sentTo, under the restaurant's slug 'kiro', and carries
 * over from one call to the next, so the order of calls within a test matters. The clock is set to
 * the morning of the booking's own day wherever a record is expected.
 */
import { act } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { type MemberRecord, userSlice } from '@/features/account';
import { isConnected } from '@/platform/network';
import { renderHookIn } from '@/testing/renderScreen';

import type { NewBooking, ReservationRecord } from './records';
import { sentTo } from './sentBookings';
import { UNANSWERED } from './service';
import { cancelReservation, emptyDraft } from './slice';
import { useReservation } from './useReservation';

// A bare jest.fn() returns undefined, and createReservation calls .catch on what isConnected
// returns. A test that gets as far as sending therefore sets an answer first.
jest.mock('@/platform/network', () => ({ isConnected: jest.fn() }));

const booking: ReservationRecord = {
  id_reserv: '482913',
  id_restaurant: 'kiro',
  date: '2024-05-10',
  time: '21:00',
  for: 4,
  first_name: 'Ana',
  commentary_client: 'Terraza\nCon trona',
  status: 1,
};
const restaurant = { name: 'Kiro', slug: 'kiro', phone: '', reservationCode: '', address: '' };
/**
 * The draft is complete, and the empty reservationCode makes it a new booking instead of a change
 * to one.
 */
const table = (changes: Partial<NewBooking> = {}): NewBooking => ({
  draft: { ...emptyDraft, date: booking.date, hour: booking.time },
  restaurantData: restaurant,
  ...changes,
});
/** The same table in place of an earlier booking. */
const changedTable = table({
  restaurantData: { ...restaurant, reservationCode: booking.id_reserv },
});
/**
 * Fails with the code that createReservation takes for "no answer", which leaves open whether the
 * booking arrived.
 */
const lost = async () => Promise.reject({ code: UNANSWERED, message: 'Network Error' });

/**
 * The services given here override the defaults, so a test names just what it cares about. The
 * defaults are what a lookup needs: the booking, its restaurant's id and then the restaurant.
 */
const start = (reservations: object) => {
  const { result } = renderHookIn(() => useReservation('stillStanding'), {
    services: {
      reservations: {
        getReservation: async () => booking,
        getRestaurantCMInfo: async () => ({ resp: 1, restaurants: [{ id_external: '1001' }] }),
        ...reservations,
      },
      restaurants: { getRestaurantById: async () => ({ nombre: 'Kiro' }) },
    },
  });
  // A function, because result.current is replaced with every render; a value taken once would
  // keep showing an old stillStanding.
  return () => result.current;
};

// Every row spoils one field of an otherwise complete draft, so that field alone accounts for the
// refusal. It comes from the thunk's condition, before the connection is even asked about.
it.each([{ date: '' }, { hour: '' }, { assistants: 0 }])('sends no booking with %j', async lack => {
  const createReservation = jest.fn();
  const now = start({ createReservation });
  const { draft } = table();
  await act(() => now().createReservation(table({ draft: { ...draft, ...lack } })));
  expect(createReservation).not.toHaveBeenCalled();
});

it('remembers a booking without an answer until it is found, unless it never left', async () => {
  clock.setForTests('2024-05-10T10:00:00Z');
  const now = start({ createReservation: lost });
  // Tells whether the phone still remembers the booking after the answer is lost.
  const book = async (online: boolean) => {
    jest.mocked(isConnected).mockResolvedValue(online);
    await act(() => now().createReservation(table()));
    return !!(await sentTo('kiro'));
  };
  // Offline comes first, as the attempt online leaves a record behind that would make this check
  // fail.
  expect(await book(false)).toBe(false);
  expect(await book(true)).toBe(true);
  // The booking found is for 2024-05-10, the date in the record, and the record names no replaced
  // booking, so it counts as the one that was sent and the record goes.
  await act(() => now().getReservation('482913'));
  expect(await sentTo('kiro')).toBeUndefined();
  clock.setForTests();
});

describe('a changed booking whose answer is lost', () => {
  // The booking that the platform did make, though its answer never came: 700103 takes the place
  // of 482913.
  const changed = { ...booking, id_reserv: '700103' };
  // Leaves the phone with a record for 'kiro' that says 482913 was to be replaced. With cancelled
  // set, 482913 is then cancelled, which takes it out of that record.
  const change = async (cancelled = false) => {
    clock.setForTests('2024-05-10T10:00:00Z');
    jest.mocked(isConnected).mockResolvedValue(true);
    const createReservation = jest.fn(lost);
    const now = start({
      createReservation,
      getReservation: async (code: string) => (code === changed.id_reserv ? changed : booking),
      cancelReservation: async () => ({ resp: 1 }),
    });
    await act(() => now().createReservation(changedTable));
    // Which booking is replaced stays on the phone; the request to the platform has no such field.
    expect(createReservation).toHaveBeenCalledWith(
      expect.not.objectContaining({ replaced: expect.anything() }),
    );
    if (cancelled) await act(() => now().getCancelReservationM(booking.id_reserv));
    return { now, createReservation };
  };
  afterEach(() => clock.setForTests());

  // Finding 482913 proves nothing, since it existed before the change. Finding 700103 on the same
  // date proves that the change arrived, and so that both bookings stand.
  it('tells, once it is found, that the former one still stands', async () => {
    const { now } = await change();
    await act(() => now().getReservation(booking.id_reserv));
    expect(now().stillStanding).toBeUndefined();
    await act(() => now().getReservation(changed.id_reserv));
    expect(now().stillStanding).toBe(booking.id_reserv);
  });

  it.each([
    [false, booking.id_reserv],
    [true, undefined],
  ])('tells so beside a new booking, too, unless cancelled: %s', async (cancelled, standing) => {
    const { now, createReservation } = await change(cancelled);
    // From here on the platform answers, so the second booking takes the path where
    // createReservation compares the earlier record with the new booking.
    createReservation.mockImplementation(async () => ({ resp: 1, id_reserv: '7' }) as never);
    await act(() => now().createReservation(table()));
    expect(now().stillStanding).toBe(standing);
  });
});

describe('what comes late', () => {
  /** Answers when told to, whatever it is asked. */
  const held = <Answer>(answer: Answer) => {
    // Does nothing until the call is made, and from then on it settles the latest call. Release
    // therefore has to come after the request.
    let release = () => {};
    const call = jest.fn(() => new Promise<Answer>(resolve => (release = () => resolve(answer))));
    return { call, release: () => act(async () => release()) };
  };
  // The operations are taken from the first render and stay usable, whereas the state is read from
  // the store anew at every call.
  const setUp = (reservations: object, member?: MemberRecord) => {
    const { store, result } = renderHookIn(() => useReservation(), {
      member,
      services: { reservations },
    });
    return { store, now: result.current, reservation: () => store.getState().reservation };
  };

  it('of a cancellation that is called off leaves nothing waiting', async () => {
    const cancelling = held({ resp: 1, message: 'Ok' });
    const { store, reservation } = setUp({ cancelReservation: cancelling.call });
    const before = reservation();
    // Dispatched directly instead of through the hook, to have the running thunk at hand for
    // abort.
    const running = store.dispatch(cancelReservation('482913'));
    expect(reservation()).toMatchObject({ isLoading: true, reservationStatus: 'LOADING' });
    running.abort();
    await cancelling.release();
    // Neither the loading flag nor the LOADING status may stay behind, and the late 'Ok' must not
    // mark anything as cancelled.
    expect(reservation()).toEqual(before);
  });

  it('of a member’s booking is nothing to who comes after them, on the phone either', async () => {
    clock.setForTests('2024-05-10T10:00:00Z');
    jest.mocked(isConnected).mockResolvedValue(true);
    const createReservation = held({ resp: 1, id_reserv: '7' });
    const { store, now, reservation } = setUp({ createReservation: createReservation.call }, {
      numeroSocio: 1001,
    } as MemberRecord);
    // The promise is dropped with void on purpose: its answer is held back, so waiting for it here
    // would never end.
    await act(async () => void now.createReservation(table()));
    // The record is written before the request is answered. That is what the change of member
    // below has to clear away.
    expect(await sentTo('kiro')).toBeDefined();
    await act(async () => void store.dispatch(userSlice.actions.clearProfile()));
    await createReservation.release();
    expect(await sentTo('kiro')).toBeUndefined();
    expect(reservation().createdReservation).toBeUndefined();
    clock.setForTests();
  });
});
