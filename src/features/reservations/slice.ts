/*
 * Keeps the state of bookings and asks the platform to find, make, change and cancel them.
 * createReservation writes a record on the phone, one per restaurant, before it sends, and clears
 * it once an answer comes. If the answer is lost, the record stays until getReservationThunk finds
 * a booking there for the same date or a later booking there is answered. At that point the code
 * of a booking that was to be replaced goes into stillStanding, unless it has been cancelled. The
 * reducer follows the thunks that change shared state; the other lookups hand their result to the
 * caller.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { AppError } from '@/core/errors';
import { follow } from '@/core/loading';
import {
  addServices,
  addToState,
  createAppThunk,
  isOver,
  ofMember,
  type ThunkTypes,
} from '@/core/store';
import { NO_CONNECTION, SPAIN_CODE } from '@/core/text';
import { isConnected } from '@/platform/network';

import {
  type Booking,
  type CreatedReservation,
  type GuestData,
  type NewBooking,
  type ReservationDraft,
  type ReservationRecord,
  type ReservationRestaurantData,
  ReservationStatus,
  type ReservationUpdateRequest,
  type TableRequest,
} from './records';
import { bookedAt, isTable, momentOf, tableOf } from './rules';
import { forgetReplaced, rememberSent, sentTo } from './sentBookings';
import { ReserveService, UNANSWERED } from './service';

/** What has been booked, and what the next booking begins with. One in the making is its sheet's own. */
export interface ReservationState {
  /** Who booked last, for the next booking. */
  data: ReservationDraft;
  /** The booking that was made last. */
  prevData?: ReservationDraft;
  /** Where it is. */
  prevRestaurantData?: ReservationRestaurantData;
  /**
   * Shared by isReservable, updateReservation and cancelReservation. Making a booking has a flag
   * of its own below.
   */
  isLoading: boolean;
  isLoadingCreate: boolean;
  availabilityModal: boolean;
  /** The restaurant that was chosen last. */
  restaurantData: ReservationRestaurantData;
  /**
   * Follows cancelling and updating, and whatever changeReservationStatus sets. Making a booking
   * leaves it as it was.
   */
  reservationStatus: ReservationStatus;
  /** Code of the booking that was made. */
  reservationId: string;
  isReservable?: object;
  /**
   * The platform's answer after a booking is made, or a record put together by the reducer after
   * an update.
   */
  createdReservation?: CreatedReservation;
  /** Code of a booking that has been replaced but isn't cancelled: it still stands. */
  stillStanding?: string;
  /**
   * Filled by isReservable, createReservation, updateReservation and cancelReservation. A failed
   * getCancelReservationM shows in stillStanding instead.
   */
  error: AppError | null;
}

/**
 * Adds to the types alone. The reducer and the service themselves are registered at the end, when
 * this module is loaded.
 */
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
    // The first restaurant counts: [{ id_external: '1001' }] gives '1001'. An empty or absent list
    // gives undefined and ends in the error below, which also fails a getReservationThunk that is
    // waiting for it.
    const id = info.restaurants?.[0]?.id_external;
    if (!id) throw new Error('The booking is at a restaurant without a record');
    return extra.restaurants.getRestaurantById(id);
  },
);

/** Finds a booking for whoever asks. */
export const getReservationThunk = createAppThunk(
  'reserve/getReservationThunk',
  async ({ code }: { code: string }, { extra, dispatch }): Promise<Booking> => {
    const booking = await extra.reservations.getReservation(code);
    const { id_restaurant: slug, date } = booking;
    const detail = await dispatch(getRestaurantCMInfoThunk({ slug })).unwrap();
    const sent = await sentTo(slug);
    // Settles a booking whose answer was lost. With { date: '2024-05-10', replaced: '482913' } on
    // the phone, finding 482913 changes nothing, as it is the former booking. Finding 700103 for
    // that date shows that the new one arrived: the record goes and 482913 is reported as still
    // standing.
    if (sent?.date === date && sent.replaced !== code) {
      await rememberSent(slug);
      if (sent.replaced) dispatch(stillStands(sent.replaced));
    }
    // The code has to be in restaurantData, because createReservation reads it there as the
    // booking to replace, and an update as the booking to change.
    const restaurantData = { ...bookedAt(detail), slug, reservationCode: code };
    return { code, draft: draftOf(booking), restaurantData, detail };
  },
);

// What a restaurant offers is told to the sheet that asks.
export const getAvailability = createAppThunk(
  'reserve/getAvailability',
  ({ restaurant, date }: { restaurant: string; date: string }, { extra }) =>
    extra.reservations.getAvailability(restaurant, date),
);

export const getCalendarAvailability = createAppThunk(
  'reserve/getCalendarAvailability',
  ({ restaurant, people }: { restaurant: string; people: string }, { extra }) =>
    extra.reservations.getCalendarAvailability(restaurant, people),
);

export const getZones = createAppThunk('reserve/getZones', (request: TableRequest, { extra }) =>
  extra.reservations.getZones(request),
);

/**
 * Unlike the three lookups above, its answer is also kept in the state.
 */
export const isReservable = createAppThunk(
  'reserve/isReservable',
  (request: TableRequest, { extra }) => extra.reservations.isReservable(request),
);

/**
 * Joins the guest's details to what tableOf draws from the booking, including the restaurant and
 * the date under which createReservation keeps its record.
 */
const requestOf = (booking: NewBooking) => {
  const guest = booking.draft.reservationData;
  return {
    ...tableOf(booking),
    first_name: guest.name,
    last_name: guest.lastName,
    email: guest.email,
    int_call_code: SPAIN_CODE,
    phone: guest.phone,
    source: 'AppMobile',
    commentary: guest.comment,
    extra_zone: guest.idZone,
  };
};

/**
 * Does not start unless isTable accepts the draft. The record on the phone goes through three
 * steps: read the earlier one, write the new one, then clear, keep or restore it depending on how
 * the request ends.
 */
export const createReservation = createAppThunk(
  'reserve/createReservation',
  async (booking: NewBooking, { dispatch, extra }) => {
    const request = requestOf(booking);
    const { restaurant, date } = request;
    // An empty code has to become undefined. Otherwise ?? below would keep the '' and drop the
    // code that the earlier record still carries.
    const replaced = booking.restaurantData.reservationCode || undefined;
    // Asked before sending, since it decides what a missing answer means. If the connection can't
    // be told, the booking is taken to have possibly left, so its record is kept.
    const couldLeave = await isConnected().catch(() => true);
    // Must be read before the next line overwrites it: it is needed to report a former booking and
    // to restore the record.
    const earlier = await sentTo(restaurant);
    // Written before the request, so that a trace remains even if the app ends while waiting. A
    // booking that replaces nothing passes on the earlier code: after a lost change of 482913, a
    // new table there still carries 482913.
    await rememberSent(restaurant, { date, replaced: replaced ?? earlier?.replaced });
    try {
      const created = await extra.reservations.createReservation(request);
      await rememberSent(restaurant);
      const former = earlier?.replaced;
      // The earlier change never got its answer, so its former booking may stand beside this one.
      // If this booking replaces that same code, it is not reported here.
      if (former && former !== replaced) dispatch(stillStands(former));
      return created;
    } catch (failure) {
      // Whoever has left takes along what the phone remembered of them.
      if (isOver(failure)) throw failure;
      const isLost = (failure as AppError).code === UNANSWERED;
      // The booking may have arrived, so the record stays for a later lookup or booking to settle.
      if (isLost && couldLeave) throw failure;
      // Refused, or never sent: the new record is withdrawn and the earlier one put back, or none
      // if there was none.
      await rememberSent(restaurant, earlier);
      // Without a connection the failure is reported as being offline; a refusal by the platform
      // is passed on as it came.
      throw isLost ? { code: 'OFFLINE', message: NO_CONNECTION } : failure;
    }
  },
  { condition: ({ draft }) => isTable(draft) },
);

export const updateReservation = createAppThunk(
  'reserve/updateReservation',
  (request: ReservationUpdateRequest, { extra }) => extra.reservations.updateReservation(request),
);

/**
 * Shared by the two thunks below, which differ in what the reducer makes of them. The record is
 * touched after the platform has agreed; if the call fails, the code stays remembered as still
 * standing.
 */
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
/**
 * Not bookable as it is, for want of a date and an hour. It also supplies the values that
 * clearReservationStep puts back and the number of people for a record without one.
 */
export const emptyDraft: ReservationDraft = {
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
  availabilityModal: false,
  restaurantData: { name: '', slug: '', phone: '', reservationCode: '', address: '' },
  reservationStatus: ReservationStatus.initial,
  reservationId: '',
  error: null,
};

/**
 * Turns the platform's record into a draft, with '' for missing texts. A missing number of people
 * becomes 1, but a 0 stays 0, as ?? replaces just null and undefined.
 */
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

export const reservationSlice = createSlice({
  name: 'reservation',
  initialState,
  reducers: {
    clearReservationSteps: state => {
      state.data = emptyDraft;
    },
    clearReservationStep: (state, { payload: step }: PayloadAction<keyof ReservationDraft>) => {
      // Puts back one field and leaves the others: 'assistants' becomes 1 again, 'reservationData'
      // loses all the guest's details. Object.assign is used because TypeScript can't match the
      // two sides of a plain assignment when the key is a union.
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
      // Without an id the former one is kept; an empty string does replace it.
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
    // Both go together, because stillStanding is told beside the booking just made.
    clearCreatedReservation: state => {
      state.createdReservation = undefined;
      state.stillStanding = undefined;
    },
    setRestaurantData: (state, { payload }: PayloadAction<ReservationRestaurantData>) => {
      state.restaurantData = payload;
      // The draft's brand is the restaurant's name, so emptying the draft loses it until a
      // restaurant is set again.
      state.data.brand = payload.name;
    },
  },
  extraReducers: on => {
    // Without as const the two names would widen to string and no longer count as keys of the
    // state.
    const shared = { loading: 'isLoading', error: 'error' } as const;
    follow(on, isReservable, {
      ...shared,
      done: (state, answer) => {
        state.isReservable = answer;
      },
    });
    follow(on, createReservation, {
      loading: 'isLoadingCreate',
      error: 'error',
      // Cleared at the start and not in done: the thunk may dispatch stillStands shortly before it
      // ends, and done would wipe that out.
      started: state => {
        state.stillStanding = undefined;
      },
      // An answer with id_reserv '7' puts '7' into reservationId and into the restaurant's
      // reservationCode. The copies in prevData and prevRestaurantData keep the booking for
      // bookingMade when the draft is emptied or another restaurant is chosen.
      done: (state, created, { draft, restaurantData }) => {
        state.createdReservation = created;
        state.reservationId = created.id_reserv;
        state.data = { ...draft, ...momentOf(draft) };
        state.restaurantData = { ...restaurantData, reservationCode: created.id_reserv };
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
    // Compares codes, so that cancelling one booking leaves the other: with 482913 still standing
    // beside 700103, cancelling 482913 clears stillStanding and keeps 700103.
    const isGone = (state: ReservationState, code: string) => {
      if (state.stillStanding === code) state.stillStanding = undefined;
      if (state.createdReservation?.id_reserv === code) state.createdReservation = undefined;
    };
    follow(on, getCancelReservationM, {
      done: (state, _, { code }) => isGone(state, code),
      // The replaced booking could not be cancelled, so it is named as still standing. This
      // outcome takes the place of an error and a loading flag.
      failed: (state, _, { code }) => {
        state.stillStanding = code;
      },
    });
    follow(on, cancelReservation, {
      error: 'error',
      // The end of loading puts the status back to initial, so done and failed have to run after
      // it for theirs to last. A cancellation that is called off reaches neither and stays at
      // initial.
      loading: (state, isLoading) => {
        state.isLoading = isLoading;
        state.reservationStatus = isLoading ? ReservationStatus.loading : ReservationStatus.initial;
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
/**
 * Used by thunks further up. That works because they run after the whole module has been loaded.
 */
const { stillStands } = reservationSlice.actions;
addToState({ reservation: ofMember(reservationSlice.reducer) });
addServices({ reservations: () => new ReserveService() });

/** The booking that was made last, if it has the code. The platform may not know it yet. */
export function bookingMade(
  { createdReservation, prevData, prevRestaurantData }: ReservationState,
  code: string,
): Omit<Booking, 'detail'> | undefined {
  // The code alone is not enough: updateReservation also fills createdReservation, and may do so
  // when no booking has been made that would have filled the other two.
  if (createdReservation?.id_reserv !== code || !prevData || !prevRestaurantData) return undefined;
  return { code, draft: prevData, restaurantData: prevRestaurantData };
}
