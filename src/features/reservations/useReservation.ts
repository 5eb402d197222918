/*
 * Offers the booking operations and selected values of the booking state to components through one
 * hook. Operations either dispatch a reducer action or start a thunk from the slice, whose results
 * reach the state there or go back to the caller. Values are picked by name, so a component gets
 * the ones it asks for and no others.
 */
import { useMemo } from 'react';

import {
  type AppDispatch,
  type AppThunk,
  type RootState,
  useAppDispatch,
  useValues,
} from '@/core/store';

import type {
  NewBooking,
  ReservationDraft,
  ReservationRestaurantData,
  ReservationStatus,
  TableRequest,
} from './records';
import { tableOf } from './rules';
import {
  createReservation,
  getAvailability,
  getCalendarAvailability,
  getCancelReservationM,
  getReservationThunk,
  getRestaurantCMInfoThunk,
  getZones,
  reservationSlice,
  updateReservation,
} from './slice';

const { actions } = reservationSlice;

/**
 * Takes no arguments: the draft and the restaurant are read from the state at the moment of
 * dispatch. The restaurant's reservationCode must be that of the booking to change, as a finished
 * createReservation leaves it. Of the guest's details, the comment is what is added here.
 */
const update =
  (): AppThunk<ReturnType<ReturnType<typeof updateReservation>>> => (dispatch, getState) => {
    const { data: draft, restaurantData } = getState().reservation;
    return dispatch(
      updateReservation({
        ...tableOf({ draft, restaurantData }),
        id_reserv: restaurantData.reservationCode,
        commentary: draft.reservationData.comment,
      }),
    );
  };

/**
 * Plain actions are wrapped in void and return nothing. Those that start a thunk return what
 * dispatch gives, so a caller can await the end.
 */
const operations = (dispatch: AppDispatch) => ({
  initReservationWith: (restaurant: ReservationRestaurantData) =>
    void dispatch(actions.setRestaurantData(restaurant)),
  clearStep: (step: keyof ReservationDraft) => void dispatch(actions.clearReservationStep(step)),
  clearSteps: () => void dispatch(actions.clearReservationSteps()),
  // Toggles instead of setting: it reads the current value when called, so true becomes false and
  // two calls cancel out.
  setAvailabilityModal: () =>
    dispatch((_, getState) => {
      dispatch(actions.handleAvaliabilityModal(!getState().reservation.availabilityModal));
    }),
  // Here and in getAvailability the restaurant comes second. Both arguments are strings, so the
  // compiler won't notice if they are swapped.
  getCalendarAvailability: (people: string, restaurant: string) =>
    dispatch(getCalendarAvailability({ restaurant, people })),
  getAvailability: (date: string, restaurant: string) =>
    dispatch(getAvailability({ date, restaurant })),
  getZones: (table: TableRequest) => dispatch(getZones(table)),
  createReservation: (booking: NewBooking) => dispatch(createReservation(booking)),
  updateReservation: () => dispatch(update()),
  getReservation: (code: string) => dispatch(getReservationThunk({ code })),
  getCancelReservationM: (code: string) => dispatch(getCancelReservationM({ code })),
  getRestaurantCMInfo: (slug: string) => dispatch(getRestaurantCMInfoThunk({ slug })),
  // Leaving out the id keeps the one in the state.
  changeReservationStatusAndId: (reservationStatus: ReservationStatus, reservationId?: string) =>
    void dispatch(actions.changeReservationStatus({ reservationStatus, reservationId })),
  clearReservationStatus: () => void dispatch(actions.clearReservationStatusAction()),
  clearError: () => void dispatch(actions.clearError()),
  clearCreatedReservation: () => void dispatch(actions.clearCreatedReservation()),
});

/**
 * The keys are the names that useReservation accepts, so an entry added here can be asked for at
 * once.
 */
const values = {
  isLoading: ({ reservation }: RootState) => reservation.isLoading,
  isLoadingCreate: ({ reservation }: RootState) => reservation.isLoadingCreate,
  reservationData: ({ reservation }: RootState) => reservation.data,
  reservationPrevData: ({ reservation }: RootState) => reservation.prevData,
  availabilityModal: ({ reservation }: RootState) => reservation.availabilityModal,
  restaurantData: ({ reservation }: RootState) => reservation.restaurantData,
  createdReservation: ({ reservation }: RootState) => reservation.createdReservation,
  reservationStatus: ({ reservation }: RootState) => reservation.reservationStatus,
  reservationId: ({ reservation }: RootState) => reservation.reservationId,
  error: ({ reservation }: RootState) => reservation.error,
  /** Code of the booking that this one has replaced, where that one could not be cancelled. */
  stillStanding: ({ reservation }: RootState) => reservation.stillStanding,
};

/** What can be done about bookings, and what a screen names of those made. */
export function useReservation<Name extends keyof typeof values = never>(...names: Name[]) {
  const dispatch = useAppDispatch();
  // Keeps the functions the same from one render to the next, which lets effects and callbacks
  // depend on them.
  const offered = useMemo(() => operations(dispatch), [dispatch]);
  // The object around them is new at each render, so depend on its members and not on the whole.
  // Without names, no value is read or typed.
  return { ...offered, ...useValues(values, names) };
}
