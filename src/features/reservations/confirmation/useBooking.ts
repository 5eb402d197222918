import { useCallback, useState } from 'react';

import { delay } from '@/core/dates';
import { useLoad } from '@/core/loading';
import { type AppThunk, useAppDispatch, useAppStore } from '@/core/store';
import type { RestaurantRecord } from '@/features/restaurants';

import type { Booking } from '../records';
import { bookingMade, getReservationThunk } from '../slice';

const COVER_MS = 1000;

/** The booking that was made a moment ago, or else the one that the platform has under the code. */
const readBooking =
  (code: string): AppThunk<Promise<Booking>> =>
  async (dispatch, getState, { restaurants }) => {
    const made = bookingMade(getState().reservation, code);
    if (!made) return dispatch(getReservationThunk({ code })).unwrap();
    let detail: RestaurantRecord = {};
    const { id } = made.restaurantData;
    if (id)
      restaurants.getRestaurantById(id).then(
        restaurant => {
          detail = restaurant;
        },
        () => undefined,
      );
    // A new booking is on its way back from the platform, but stands without it.
    await delay(COVER_MS);
    return { ...made, detail };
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
