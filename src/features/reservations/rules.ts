import { dayjs, inMadrid } from '@/core/dates';
import { getFormattedLeadingNumber, tryParseInt } from '@/core/text';
import { phoneOf, type RestaurantRecord } from '@/features/restaurants';

import type { ReservationDraft, ReservationRestaurantData } from './records';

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
