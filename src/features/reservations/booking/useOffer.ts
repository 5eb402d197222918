/*
 * Loads what the step on screen has to offer, be it days, hours or zones, and tells whether the
 * step must wait for it.
 */
import { useLoad } from '@/core/loading';

import type { NewBooking } from '../records';
import { tableOf } from '../rules';
import { useReservation } from '../useReservation';

/**
 * The order is that of the screens: screenIndex 2 is the hour. Moving an entry changes what is
 * loaded on which screen.
 */
export const STEPS = ['people', 'day', 'hour', 'guest'] as const;

/** What the restaurant offers for the step on screen; each visit asks anew. */
export function useOffer(screenIndex: number, { draft, restaurantData }: NewBooking) {
  const { getCalendarAvailability, getAvailability, getZones } = useReservation();
  const step = STEPS[screenIndex];
  const { slug } = restaurantData;
  const { assistants, date } = draft;
  // At most one of them is true, and none on the people step, where all three loaders give
  // undefined.
  const asks = { days: step === 'day', hours: step === 'hour', zones: step === 'guest' };

  const days = useLoad(
    () => (asks.days ? getCalendarAvailability(String(assistants), slug).unwrap() : undefined),
    [asks.days, getCalendarAvailability, assistants, slug],
  );
  // The number of people isn't sent and so isn't among the dependencies. unwrap turns a failed
  // thunk into a rejection that useLoad can notice.
  const hours = useLoad(
    () => (asks.hours ? getAvailability(date, slug).unwrap() : undefined),
    [asks.hours, getAvailability, date, slug],
  );
  const zones = useLoad(
    () => (asks.zones ? getZones(tableOf({ draft, restaurantData })).unwrap() : undefined),
    [asks.zones, getZones, draft, restaurantData],
  );
  // Zones are left out: the guest step does not count as waiting while they load.
  const isAwaited =
    (asks.days && days.load.status === 'pending') ||
    (asks.hours && hours.load.status === 'pending');
  return { days, hours, zones, isAwaited };
}

export type Offer = ReturnType<typeof useOffer>;
