import { useCallback, useState } from 'react';

import { delay } from '@/core/dates';
import { useLoad } from '@/core/loading';
import { type AppThunk, useAppDispatch, useAppStore } from '@/core/store';

import { getReservationThunk } from '../slice';
import type { Booking } from './rules';

const COVER_MS = 1000;

/** The booking that the app holds, or else the one that the platform has under the code. */
const readBooking =
  (code: string): AppThunk<Promise<Booking>> =>
  async (dispatch, getState) => {
    const isHeld = () => getState().reservation.createdReservation?.id_reserv === code;
    // A new booking is on its way back from the platform, but stands without it.
    if (isHeld()) await delay(COVER_MS);
    else await dispatch(getReservationThunk({ code })).unwrap();
    const { reservation, restaurants } = getState();
    return {
      code,
      draft: reservation.data,
      restaurantData: reservation.restaurantData,
      detail: restaurants.detail,
    };
  };

/**
 * The booking with the code, or the one just made. It is read once: what else is looked at or
 * booked while its screen lies open further down doesn't change it.
 */
export function useBooking(codeGiven?: string) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [codeHeld] = useState(() => store.getState().reservation.createdReservation?.id_reserv);
  const code = codeGiven ?? codeHeld;
  const read = useCallback(
    () => (code ? dispatch(readBooking(code)) : undefined),
    [code, dispatch],
  );
  return { code, ...useLoad(read, [read]) };
}
