import { act } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { type MemberRecord, userSlice } from '@/features/account';
import { isConnected } from '@/platform/network';
import { renderHookIn } from '@/testing/renderScreen';

import type { ReservationRecord } from './records';
import { sentTo } from './sentBookings';
import { UNANSWERED } from './service';
import { useReservation } from './useReservation';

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
const lost = async () => Promise.reject({ code: UNANSWERED, message: 'Network Error' });

const shown = ['reservationData', 'restaurantData', 'stillStanding', 'availableHoursList'] as const;
const start = (reservations: object) => {
  const { result } = renderHookIn(() => useReservation(...shown), {
    services: {
      reservations: {
        getReservation: async () => booking,
        getRestaurantCMInfo: async () => ({ resp: 1, restaurants: [{ id_external: '1001' }] }),
        ...reservations,
      },
      restaurants: { getRestaurantById: async () => ({ nombre: 'Kiro' }) },
    },
  });
  return () => result.current;
};

it('gives a booking back when its change is given up', async () => {
  jest.mocked(isConnected).mockResolvedValue(true);
  const now = start({ createReservation: async () => ({ resp: 1, id_reserv: '482913' }) });
  act(() => {
    now().initReservationWith(restaurant);
    now().addStep('assistants', 4);
    now().addStep('hour', '21:00');
  });
  await act(() => now().createReservation());
  const held = now().reservationData;
  expect(held).toMatchObject({ assistants: 4, hour: '21:00' });

  act(() => {
    now().clearStep('hour');
    now().initReservationWith(restaurant);
  });
  act(() => {
    now().clearSteps();
    now().clearModifyReservation();
  });
  expect(now().reservationData).toEqual(held);
  expect(now().restaurantData.reservationCode).toBe('482913');
});

it('remembers a booking without an answer until it is found, unless it never left', async () => {
  clock.setForTests('2024-05-10T10:00:00Z');
  const now = start({ createReservation: lost });
  const book = async (online: boolean) => {
    jest.mocked(isConnected).mockResolvedValue(online);
    await act(() => now().createReservation());
    return !!(await sentTo('kiro'));
  };
  act(() => {
    now().initReservationWith(restaurant);
    now().addStep('date', booking.date);
  });
  expect(await book(false)).toBe(false);
  expect(await book(true)).toBe(true);
  await act(() => now().getReservation('482913'));
  expect(await sentTo('kiro')).toBeUndefined();
  clock.setForTests();
});

describe('a changed booking whose answer is lost', () => {
  const changed = { ...booking, id_reserv: '700103' };
  const change = async (cancelled = false) => {
    clock.setForTests('2024-05-10T10:00:00Z');
    jest.mocked(isConnected).mockResolvedValue(true);
    const createReservation = jest.fn(lost);
    const now = start({
      createReservation,
      getReservation: async (code: string) => (code === changed.id_reserv ? changed : booking),
      cancelReservation: async () => ({ resp: 1 }),
    });
    act(() => {
      now().initReservationWith(restaurant);
      now().addStep('date', booking.date);
    });
    await act(() => now().createReservation(booking.id_reserv));
    expect(createReservation).toHaveBeenCalledWith(
      expect.not.objectContaining({ replaced: expect.anything() }),
    );
    if (cancelled) await act(() => now().getCancelReservationM(booking.id_reserv));
    return { now, createReservation };
  };
  afterEach(() => clock.setForTests());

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
    createReservation.mockImplementation(async () => ({ resp: 1, id_reserv: '7' }) as never);
    await act(() => now().createReservation());
    expect(now().stillStanding).toBe(standing);
  });
});

it('offers the hours of the chosen day and party only', async () => {
  const now = start({ getAvailability: async () => [{ people: '2', hours: ['13:00'] }] });
  act(() => {
    now().addStep('date', '2024-05-10');
    now().addStep('assistants', 2);
  });
  await act(() => now().getAvailability('2024-05-10', 'kiro'));
  expect(now().availableHoursList).toEqual(['13:00']);
  act(() => now().addStep('assistants', 3));
  expect(now().availableHoursList).toEqual([]);
  act(() => now().addStep('date', '2024-05-11'));
  expect(now().availableHoursList).toBeUndefined();
});

describe('what comes late', () => {
  const norte = { ...restaurant, name: 'Kiro Norte', slug: 'norte' };
  /** Answers when told to, whatever it is asked. */
  const held = <Answer>(answer: Answer) => {
    let release = () => {};
    const call = jest.fn(() => new Promise<Answer>(resolve => (release = () => resolve(answer))));
    return { call, release: () => act(async () => release()) };
  };
  const setUp = (reservations: object, member?: MemberRecord) => {
    const { store, result } = renderHookIn(() => useReservation(), {
      member,
      services: { reservations },
    });
    return { store, now: result.current, reservation: () => store.getState().reservation };
  };

  it('of a booking looked up by its code leaves the one in the making as it is', async () => {
    const getReservation = held(booking);
    const { now, reservation } = setUp({
      getReservation: getReservation.call,
      getRestaurantCMInfo: async () => ({ resp: 1, restaurants: [{ id_external: '1001' }] }),
    });
    act(() => void now.getReservation('482913'));
    act(() => {
      now.initReservationWith(norte);
      now.addStep('assistants', 2);
    });
    const before = reservation();
    await getReservation.release();
    expect(reservation()).toEqual(before);
  });

  it.each([
    ['getCalendarAvailability', ['2'], ['2024-05-10']],
    ['getAvailability', ['2024-05-10', 'kiro'], [{ people: '1', hours: ['13:00'] }]],
    ['getZones', [], { resp: 1, zones: { 1: 'Terraza' } }],
  ] as const)('of %s at another restaurant isn’t offered here', async (name, given, answer) => {
    const asked = held(answer);
    const { now, reservation } = setUp({ [name]: asked.call });
    act(() => {
      now.initReservationWith(restaurant);
      void (now[name] as (...given: unknown[]) => unknown)(...given);
      now.initReservationWith(norte);
    });
    await asked.release();
    expect(asked.call).toHaveBeenCalled();
    expect(reservation()).toMatchObject({ isLoading: false, isLoadingZones: false, error: null });
    expect(reservation().zoneData.zones).toBeUndefined();
    expect(reservation().calendarAvailability).toBeUndefined();
    expect(reservation().horusAvailability).toBeUndefined();
  });

  it('of a member’s booking is nothing to who comes after them, on the phone either', async () => {
    clock.setForTests('2024-05-10T10:00:00Z');
    jest.mocked(isConnected).mockResolvedValue(true);
    const createReservation = held({ resp: 1, id_reserv: '7' });
    const { store, now, reservation } = setUp({ createReservation: createReservation.call }, {
      numeroSocio: 1001,
    } as MemberRecord);
    act(() => {
      now.initReservationWith(restaurant);
      now.addStep('date', booking.date);
    });
    await act(async () => void now.createReservation());
    expect(await sentTo('kiro')).toBeDefined();
    await act(async () => void store.dispatch(userSlice.actions.clearProfile()));
    await createReservation.release();
    expect(await sentTo('kiro')).toBeUndefined();
    expect(reservation().createdReservation).toBeUndefined();
    clock.setForTests();
  });
});
