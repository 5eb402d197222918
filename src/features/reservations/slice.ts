import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import {
  addServices,
  addToState,
  createAppThunk,
  isOver,
  latestOnly,
  ofMember,
  type RootState,
  type ThunkTypes,
  whileSame,
} from '@/core/store';
import { NO_CONNECTION } from '@/core/text';
import { isConnected } from '@/platform/network';

import {
  type Booking,
  type CreatedReservation,
  type DayAvailability,
  type GuestData,
  type ReservationDraft,
  type ReservationRecord,
  type ReservationRequest,
  type ReservationRestaurantData,
  ReservationStatus,
  type ReservationUpdateRequest,
  type ReservationZones,
  type TableRequest,
} from './records';
import { bookedAt } from './rules';
import { forgetReplaced, rememberSent, sentTo } from './sentBookings';
import { ReserveService, UNANSWERED } from './service';

export interface ReservationState {
  /** The booking in the making. */
  data: ReservationDraft;
  /** The booking that was made last. A change that is given up goes back to it. */
  prevData?: ReservationDraft;
  /** Where it is. */
  prevRestaurantData?: ReservationRestaurantData;
  isLoading: boolean;
  isLoadingCreate: boolean;
  isLoadingZones: boolean;
  availabilityModal: boolean;
  restaurantData: ReservationRestaurantData;
  reservationStatus: ReservationStatus;
  /** Code of the booking that was made. */
  reservationId: string;
  /** `resp` is 1 once the platform has told the zones. */
  zoneData: ReservationZones;
  calendarAvailability?: string[];
  horusAvailability?: DayAvailability[];
  /** The day that those hours are of. */
  availabilityDate?: string;
  isReservable?: object;
  createdReservation?: CreatedReservation;
  /** Code of a booking that has been replaced but isn't cancelled: it still stands. */
  stillStanding?: string;
  error: AppError | null;
}

declare module '@/core/store' {
  interface RootState {
    reservation: ReservationState;
  }
  interface Services {
    reservations: ReserveService;
  }
}

/** The restaurant that the platform knows by the slug. */
export const getRestaurantCMInfoThunk = createAppThunk(
  'reserve/getRestaurantCMInfo',
  async ({ slug }: { slug: string }, { extra }) => {
    const info = await extra.reservations.getRestaurantCMInfo(slug);
    const id = info.restaurants?.[0]?.id_external;
    if (!id) throw new Error('The booking is at a restaurant without a record');
    return extra.restaurants.getRestaurantById(id);
  },
);

/** Finds a booking for whoever asks. The one in the making stays as it is. */
export const getReservationThunk = createAppThunk(
  'reserve/getReservationThunk',
  async ({ code }: { code: string }, { extra, dispatch }): Promise<Booking> => {
    const booking = await extra.reservations.getReservation(code);
    const { id_restaurant: slug, date } = booking;
    const detail = await dispatch(getRestaurantCMInfoThunk({ slug })).unwrap();
    const sent = await sentTo(slug);
    if (sent?.date === date && sent.replaced !== code) {
      await rememberSent(slug);
      if (sent.replaced) dispatch(stillStands(sent.replaced));
    }
    const restaurantData = { ...bookedAt(detail), slug, reservationCode: code };
    return { code, draft: draftOf(booking), restaurantData, detail };
  },
);

/** What a restaurant offers, for as long as a table is being chosen there. */
const whileBookingThere = <T extends { typePrefix: string }>(thunk: T) =>
  latestOnly(whileSame(({ reservation }) => reservation.restaurantData.slug, thunk));

export const getAvailability = whileBookingThere(
  createAppThunk(
    'reserve/getAvailability',
    ({ restaurant, date }: { restaurant: string; date: string }, { extra }) =>
      extra.reservations.getAvailability(restaurant, date),
  ),
);

export const getCalendarAvailability = whileBookingThere(
  createAppThunk(
    'reserve/getCalendarAvailability',
    ({ restaurant, people }: { restaurant: string; people: string }, { extra }) =>
      extra.reservations.getCalendarAvailability(restaurant, people),
  ),
);

export const isReservable = createAppThunk(
  'reserve/isReservable',
  (request: TableRequest, { extra }) => extra.reservations.isReservable(request),
);

export const getZones = whileBookingThere(
  createAppThunk('reserve/getZones', (request: TableRequest, { extra }) =>
    extra.reservations.getZones(request),
  ),
);

interface BookingRequest extends ReservationRequest {
  /** Code of the booking that this one takes the place of. */
  replaced?: string;
}

export const createReservation = createAppThunk(
  'reserve/createReservation',
  async ({ replaced, ...request }: BookingRequest, { dispatch, extra }) => {
    const { restaurant, date } = request;
    const couldLeave = await isConnected().catch(() => true);
    const earlier = await sentTo(restaurant);
    await rememberSent(restaurant, { date, replaced: replaced ?? earlier?.replaced });
    try {
      const created = await extra.reservations.createReservation(request);
      await rememberSent(restaurant);
      const former = earlier?.replaced;
      if (former && former !== replaced) dispatch(stillStands(former));
      return created;
    } catch (failure) {
      // Whoever has left takes along what the phone remembered of them.
      if (isOver(failure)) throw failure;
      const isLost = (failure as AppError).code === UNANSWERED;
      if (isLost && couldLeave) throw failure;
      await rememberSent(restaurant, earlier);
      throw isLost ? { code: 'OFFLINE', message: NO_CONNECTION } : failure;
    }
  },
  { condition: (_, { getState }) => !getState().reservation.isLoadingCreate },
);

export const updateReservation = createAppThunk(
  'reserve/updateReservation',
  (request: ReservationUpdateRequest, { extra }) => extra.reservations.updateReservation(request),
);

const cancel = async (code: string, { extra }: Pick<ThunkTypes, 'extra'>) => {
  const result = await extra.reservations.cancelReservation(code);
  await forgetReplaced(code);
  return result;
};

/** Cancels the booking that another one has replaced. */
export const getCancelReservationM = createAppThunk(
  'reserve/cancelReservationM',
  ({ code }: { code: string }, api) => cancel(code, api),
);

/** Cancels the booking on screen. */
export const cancelReservation = createAppThunk('reservation/cancelReservation', cancel);

const noGuest: GuestData = {
  name: '',
  lastName: '',
  email: '',
  phone: '',
  comment: '',
  terms: false,
  idZone: '',
  zone: '',
};
const emptyDraft: ReservationDraft = {
  brand: '',
  assistants: 1,
  date: '',
  hour: '',
  reservationData: noGuest,
};

const initialState: ReservationState = {
  data: emptyDraft,
  isLoading: false,
  isLoadingCreate: false,
  isLoadingZones: false,
  availabilityModal: false,
  restaurantData: { name: '', slug: '', phone: '', reservationCode: '', address: '' },
  reservationStatus: ReservationStatus.initial,
  reservationId: '',
  zoneData: { resp: 0 },
  error: null,
};

const draftOf = (booking: ReservationRecord): ReservationDraft => ({
  brand: '',
  date: booking.date,
  assistants: booking.for ?? emptyDraft.assistants,
  hour: booking.time,
  reservationData: {
    name: booking.first_name ?? '',
    lastName: booking.last_name ?? '',
    email: booking.email ?? '',
    phone: booking.user_phone ?? '',
    comment: booking.commentary_client ?? '',
    terms: true,
    idZone: booking.id_zone ?? '',
    zone: '',
  },
});

type Step = keyof ReservationDraft;
export type StepValue = { [Name in Step]: { step: Name; value: ReservationDraft[Name] } }[Step];

export const reservationSlice = createSlice({
  name: 'reservation',
  initialState,
  reducers: {
    addReservationStep: (state, { payload }: PayloadAction<StepValue>) => {
      Object.assign(state.data, { [payload.step]: payload.value });
    },
    cancelModifyReservation: state => {
      if (!state.prevData) return;
      state.data = state.prevData;
      state.restaurantData.reservationCode = state.reservationId;
    },
    clearReservationSteps: state => {
      state.data = emptyDraft;
    },
    clearReservationStep: (state, { payload: step }: PayloadAction<Step>) => {
      Object.assign(state.data, { [step]: emptyDraft[step] });
    },
    handleAvaliabilityModal: (state, { payload }: PayloadAction<boolean>) => {
      state.availabilityModal = payload;
    },
    changeReservationStatus: (
      state,
      { payload }: PayloadAction<{ reservationStatus: ReservationStatus; reservationId?: string }>,
    ) => {
      state.reservationStatus = payload.reservationStatus;
      state.reservationId = payload.reservationId ?? state.reservationId;
    },
    clearReservationStatusAction: state => {
      state.reservationStatus = ReservationStatus.initial;
      state.reservationId = '';
    },
    stillStands: (state, { payload: code }: PayloadAction<string>) => {
      state.stillStanding = code;
    },
    clearError: state => {
      state.error = null;
    },
    clearCreatedReservation: state => {
      state.createdReservation = undefined;
      state.stillStanding = undefined;
    },
    setRestaurantData: (state, { payload }: PayloadAction<ReservationRestaurantData>) => {
      state.restaurantData = payload;
      state.data.brand = payload.name;
    },
  },
  extraReducers: on => {
    const shared = { loading: 'isLoading', error: 'error' } as const;
    // What is on offer belongs to one question: the last one's answer must not pass for this one's.
    follow(on, getCalendarAvailability, {
      ...shared,
      started: state => {
        state.calendarAvailability = undefined;
      },
      done: (state, days) => {
        state.calendarAvailability = days;
      },
    });
    follow(on, getAvailability, {
      ...shared,
      started: (state, { date }) => {
        state.horusAvailability = undefined;
        state.availabilityDate = date;
      },
      done: (state, hours) => {
        state.horusAvailability = hours;
      },
    });
    follow(on, getZones, {
      loading: 'isLoadingZones',
      error: 'error',
      started: state => {
        state.zoneData = initialState.zoneData;
      },
      done: (state, { resp, extra_zone, zones }) => {
        state.zoneData = { resp, extra_zone, zones };
      },
    });
    follow(on, isReservable, {
      ...shared,
      done: (state, answer) => {
        state.isReservable = answer;
      },
    });
    follow(on, createReservation, {
      loading: 'isLoadingCreate',
      error: 'error',
      started: state => {
        state.stillStanding = undefined;
      },
      done: (state, created, { date, hour }) => {
        state.createdReservation = created;
        state.reservationId = created.id_reserv;
        state.restaurantData.reservationCode = created.id_reserv;
        Object.assign(state.data, { date, hour });
        state.prevData = state.data;
        state.prevRestaurantData = state.restaurantData;
      },
    });
    follow(on, updateReservation, {
      ...shared,
      done: (state, { id_reserv }) => {
        state.reservationStatus = ReservationStatus.completed;
        state.createdReservation = { id_reserv, resp: 1, status: ReservationStatus.completed };
      },
    });
    const isGone = (state: ReservationState, code: string) => {
      if (state.stillStanding === code) state.stillStanding = undefined;
      if (state.createdReservation?.id_reserv === code) state.createdReservation = undefined;
    };
    follow(on, getCancelReservationM, {
      done: (state, _, { code }) => isGone(state, code),
      failed: (state, _, { code }) => {
        state.stillStanding = code;
      },
    });
    follow(on, cancelReservation, {
      ...shared,
      started: state => {
        state.reservationStatus = ReservationStatus.loading;
      },
      done: (state, _, code) => {
        state.reservationStatus = ReservationStatus.canceled;
        state.reservationId = '';
        isGone(state, code);
      },
      failed: state => {
        state.reservationStatus = ReservationStatus.error;
      },
    });
  },
});
const { stillStands } = reservationSlice.actions;
addToState({ reservation: ofMember(reservationSlice.reducer) });
addServices({ reservations: () => new ReserveService() });

/** The booking that was made last, if it has the code. The platform may not know it yet. */
export function bookingMade(
  { createdReservation, prevData, prevRestaurantData }: ReservationState,
  code: string,
): Omit<Booking, 'detail'> | undefined {
  if (createdReservation?.id_reserv !== code || !prevData || !prevRestaurantData) return undefined;
  return { code, draft: prevData, restaurantData: prevRestaurantData };
}

/** The hours of the chosen day for as many as come; nothing until they are known. */
export const hoursAvailabilitySelector = ({ reservation }: RootState): string[] | undefined => {
  const { horusAvailability, availabilityDate, data } = reservation;
  if (!horusAvailability || availabilityDate !== data.date) return undefined;
  return horusAvailability.find(({ people }) => Number(people) === data.assistants)?.hours ?? NONE;
};
const NONE: string[] = [];
