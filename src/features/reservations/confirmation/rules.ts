/*
 * Shapes a stored booking for showing, sharing and saving. confirmationOf comes first and yields
 * ConfirmationData; shareTextOf and calendarEventOf both work from that and share one description.
 * All of it is computed from the arguments, and the current time is passed in, so results can be
 * tested without a clock.
 */
import { DATE_FORMAT, readMadrid } from '@/core/dates';
import { checkPeople } from '@/core/text';
import { addressOf } from '@/features/restaurants';
import type { CalendarEvent } from '@/platform/calendar';
import type { Place } from '@/platform/directions/types';

import type { Booking, ReservationDraft } from '../records';
import { shownDate } from '../rules';

export interface ConfirmationData {
  reserveCode: string;
  restaurantData: { name: string; fullAddress: string; location?: Place; phone: string };
  reservationData: {
    /** "D/M/YYYY" */
    date: string;
    hour: string;
    assistants: number;
    zone: string;
    comments: string;
  };
}

/** The platform gives a booking's zone back as the first line of its comment. */
export function checkZone({ reservationData: { zone, comment } }: ReservationDraft) {
  // A zone known by name is trusted over the comment, which then stays whole.
  if (zone) return { zone, comments: comment };
  // "Terraza\nCon carrito\ny trona" gives the zone "Terraza" and the comments "Con carrito\ny
  // trona". A comment of one line is taken wholly as the zone and leaves no comments.
  const [first = '', ...rest] = comment.split('\n');
  return { zone: first, comments: rest.join('\n') };
}

/**
 * What was read of the restaurant goes before what the booking stored. Name and phone fall back
 * when undefined or null, the address also when it is empty.
 */
export function confirmationOf({ code, draft, restaurantData, detail }: Booking): ConfirmationData {
  // A location needs both coordinates. They are compared with undefined because 0 is a valid
  // latitude or longitude.
  const { latitud: latitude, longitud: longitude } = detail;
  return {
    reserveCode: code,
    restaurantData: {
      name: detail.nombre ?? restaurantData.name,
      fullAddress: addressOf(detail) || restaurantData.address,
      location:
        latitude === undefined || longitude === undefined ? undefined : { latitude, longitude },
      phone: detail.telefono ?? restaurantData.phone,
    },
    reservationData: {
      date: shownDate(draft.date),
      hour: draft.hour,
      assistants: draft.assistants,
      ...checkZone(draft),
    },
  };
}

/**
 * The wording of the people line is left to the caller: "1 persona" for sharing, the bare "1" in
 * the calendar notes.
 */
const describe = (
  { reserveCode, restaurantData, reservationData }: ConfirmationData,
  people: string,
) =>
  [
    `Nombre del restaurante: ${restaurantData.name}`,
    `Código de reserva: ${reserveCode}`,
    `Dirección del restaurante: ${restaurantData.fullAddress}`,
    `Fecha de la reserva: ${reservationData.date}`,
    `Hora de la reserva: ${reservationData.hour}`,
    `Cantidad de personas: ${people}`,
    `Comentario: ${reservationData.comments}`,
  ].join('\n');

export const peopleText = (count: number) => `${count} ${checkPeople(count)}`;

/** What people send to those who come along. */
export const shareTextOf = (data: ConfirmationData) =>
  describe(data, peopleText(data.reservationData.assistants));

const STAY_MINUTES = 90;

/** Nothing for a booking whose day or hour is not known. */
export function calendarEventOf(data: ConfirmationData, now: Date): CalendarEvent | undefined {
  const { date, hour, assistants } = data.reservationData;
  // The date has already been through shownDate, so it is parsed as D/M/YYYY, for instance
  // "10/7/2024 14:00". Changing how shownDate writes it would break this. The hour is read as
  // Madrid time, whatever zone the device is in.
  const start = readMadrid(`${date} ${hour}`, `${DATE_FORMAT['D/M/YYYY']} HH:mm`);
  if (!start.isValid()) return undefined;
  // The id depends on the code alone, so saving the same booking again gives the same id, with a
  // later writtenAt.
  return {
    id: `reserva-${data.reserveCode}`,
    title: `Reserva en ${data.restaurantData.name}`,
    start: start.toISOString(),
    end: start.add(STAY_MINUTES, 'minute').toISOString(),
    writtenAt: now.toISOString(),
    notes: describe(data, String(assistants)),
  };
}
