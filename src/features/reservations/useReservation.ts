import { createSelector } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import {
  type AppDispatch,
  type AppThunk,
  type RootState,
  useAppDispatch,
  useValues,
} from '@/core/store';
import { SPAIN_CODE } from '@/core/text';

import type {
  ReservationDraft,
  ReservationRestaurantData,
  ReservationStatus,
  TableRequest,
} from './records';
import { momentOf, summaryOf } from './rules';
import {
  createReservation,
  getAvailability,
  getCalendarAvailability,
  getCancelReservationM,
  getReservationThunk,
  getRestaurantCMInfoThunk,
  getZones,
  hoursAvailabilitySelector,
  type ReservationState,
  reservationSlice,
  type StepValue,
  updateReservation,
} from './slice';

const { actions } = reservationSlice;

/** The table that has been chosen. */
const tableOf = ({ data, restaurantData }: ReservationState): TableRequest => ({
  restaurant: restaurantData.slug,
  ...momentOf(data),
  people: String(data.assistants),
});

const create =
  (replaced?: string): AppThunk<ReturnType<ReturnType<typeof createReservation>>> =>
  (dispatch, getState) => {
    const { reservation } = getState();
    const guest = reservation.data.reservationData;
    return dispatch(
      createReservation({
        ...tableOf(reservation),
        first_name: guest.name,
        last_name: guest.lastName,
        email: guest.email,
        int_call_code: SPAIN_CODE,
        phone: guest.phone,
        source: 'AppMobile',
        commentary: guest.comment,
        extra_zone: guest.idZone,
        replaced,
      }),
    );
  };

const update =
  (): AppThunk<ReturnType<ReturnType<typeof updateReservation>>> => (dispatch, getState) => {
    const { reservation } = getState();
    return dispatch(
      updateReservation({
        ...tableOf(reservation),
        id_reserv: reservation.restaurantData.reservationCode,
        commentary: reservation.data.reservationData.comment,
      }),
    );
  };

const operations = (dispatch: AppDispatch) => ({
  initReservationWith: (restaurant: ReservationRestaurantData) =>
    void dispatch(actions.setRestaurantData(restaurant)),
  addStep: <Step extends keyof ReservationDraft>(step: Step, value: ReservationDraft[Step]) =>
    void dispatch(actions.addReservationStep({ step, value } as StepValue)),
  clearStep: (step: keyof ReservationDraft) => void dispatch(actions.clearReservationStep(step)),
  clearSteps: () => void dispatch(actions.clearReservationSteps()),
  clearModifyReservation: () => void dispatch(actions.cancelModifyReservation()),
  setAvailabilityModal: () =>
    dispatch((_, getState) => {
      dispatch(actions.handleAvaliabilityModal(!getState().reservation.availabilityModal));
    }),
  getCalendarAvailability: (people: string) =>
    dispatch((_, getState) => {
      const restaurant = getState().reservation.restaurantData.slug;
      return dispatch(getCalendarAvailability({ restaurant, people }));
    }),
  getAvailability: (date: string, restaurant: string) =>
    dispatch(getAvailability({ date, restaurant })),
  getZones: () => dispatch((_, getState) => dispatch(getZones(tableOf(getState().reservation)))),
  /** With the code of the booking that the new one takes the place of, if there is one. */
  createReservation: (replaced?: string) => dispatch(create(replaced)),
  updateReservation: () => dispatch(update()),
  getReservation: (code: string) => dispatch(getReservationThunk({ code })),
  getCancelReservationM: (code: string) => dispatch(getCancelReservationM({ code })),
  getRestaurantCMInfo: (slug: string) => dispatch(getRestaurantCMInfoThunk({ slug })),
  changeReservationStatusAndId: (reservationStatus: ReservationStatus, reservationId?: string) =>
    void dispatch(actions.changeReservationStatus({ reservationStatus, reservationId })),
  clearReservationStatus: () => void dispatch(actions.clearReservationStatusAction()),
  clearError: () => void dispatch(actions.clearError()),
  clearCreatedReservation: () => void dispatch(actions.clearCreatedReservation()),
});

const values = {
  isLoading: ({ reservation }: RootState) => reservation.isLoading,
  isLoadingCreate: ({ reservation }: RootState) => reservation.isLoadingCreate,
  isLoadingZones: ({ reservation }: RootState) => reservation.isLoadingZones,
  currentReservation: createSelector(({ reservation }: RootState) => reservation.data, summaryOf),
  reservationData: ({ reservation }: RootState) => reservation.data,
  date: ({ reservation }: RootState) => reservation.data.date,
  reservationPrevData: ({ reservation }: RootState) => reservation.prevData,
  availabilityModal: ({ reservation }: RootState) => reservation.availabilityModal,
  restaurantData: ({ reservation }: RootState) => reservation.restaurantData,
  calendarAvailability: ({ reservation }: RootState) => reservation.calendarAvailability,
  availableHoursList: hoursAvailabilitySelector,
  createdReservation: ({ reservation }: RootState) => reservation.createdReservation,
  reservationStatus: ({ reservation }: RootState) => reservation.reservationStatus,
  reservationId: ({ reservation }: RootState) => reservation.reservationId,
  error: ({ reservation }: RootState) => reservation.error,
  zones: ({ reservation }: RootState) => reservation.zoneData,
  /** Code of the booking that this one has replaced, where that one could not be cancelled. */
  stillStanding: ({ reservation }: RootState) => reservation.stillStanding,
};

/** All that can be done with the booking in the making, and what a screen names of it. */
export function useReservation<Name extends keyof typeof values = never>(...names: Name[]) {
  const dispatch = useAppDispatch();
  const offered = useMemo(() => operations(dispatch), [dispatch]);
  return { ...offered, ...useValues(values, names) };
}
