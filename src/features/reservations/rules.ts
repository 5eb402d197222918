import { dayjs, inMadrid } from '@/core/dates';
import { getFormattedLeadingNumber, tryParseInt } from '@/core/text';
import { phoneOf, type RestaurantRecord } from '@/features/restaurants';

import type {
  DayAvailability,
  NewBooking,
  ReservationDraft,
  ReservationRestaurantData,
  TableRequest,
} from './records';

const DAY = 'YYYY-MM-DD';

/** What a new booking knows of its restaurant. */
export const bookedAt = (restaurant: RestaurantRecord): ReservationRestaurantData => ({
  id: restaurant.centroCostosSap,
  slug: restaurant.codReserva ?? '',
  name: restaurant.nombre ?? '',
  reservationCode: '',
  phone: phoneOf(restaurant),
  address: restaurant.direccionUbicacion ?? '',
  brandId: restaurant.marca,
});

export const shownDate = (day: string) => (day ? dayjs.utc(day).format('D/M/YYYY') : '');

/**
 * Day and hour as clocks and calendars tell them. A restaurant's evening goes on past midnight:
 * its "24:30" is "00:30" of the next day.
 */
export function momentOf({ date, hour }: Pick<ReservationDraft, 'date' | 'hour'>) {
  const hours = tryParseInt(hour);
  if (hours < 24) return { date, hour };
  return {
    date: dayjs
      .utc(date)
      .add(Math.floor(hours / 24), 'day')
      .format(DAY),
    hour: `${getFormattedLeadingNumber(hours % 24)}:${hour.split(':')[1] ?? '00'}`,
  };
}

/** The table that has been chosen, as the platform is asked for it. */
export const tableOf = ({ draft, restaurantData }: NewBooking): TableRequest => ({
  restaurant: restaurantData.slug,
  ...momentOf(draft),
  people: String(draft.assistants),
});

/** Whether all is known that makes a table: the day, the hour and for how many. */
export const isTable = ({ date, hour, assistants }: ReservationDraft) =>
  !!date && !!hour && assistants > 0;

/** The hours of a day for as many as come. */
export const hoursFor = (assistants: number, day: DayAvailability[]) =>
  day.find(({ people }) => Number(people) === assistants)?.hours ?? [];

/** Whether the chosen hour has gone by or, without one, the chosen day. */
export function isPast(chosen: Pick<ReservationDraft, 'date' | 'hour'>, now: Date) {
  const { date, hour } = momentOf(chosen);
  const last = `${date} ${(hour || '24:00').padStart(5, '0')}`;
  return !!date && last < inMadrid(now).format(`${DAY} HH:mm`);
}

export interface ReservationSummaryRow {
  id: 'brand' | 'assistants' | 'date' | 'hour';
  value: string | number;
  icon: string;
  label: string;
}

/** What has been chosen so far, in the order in which it is asked. */
export function summaryOf(draft: ReservationDraft): ReservationSummaryRow[] {
  const { date, hour } = momentOf(draft);
  const rows: ReservationSummaryRow[] = [
    { id: 'brand', value: draft.brand, icon: 'shop', label: '' },
    { id: 'assistants', value: draft.assistants, icon: 'users', label: 'Personas' },
    { id: 'date', value: shownDate(date), icon: 'calendar', label: 'Fecha' },
    { id: 'hour', value: hour, icon: 'clock', label: 'Hora' },
  ];
  return rows.filter(({ value }) => value !== '');
}
