import { anything, list, number, type ReadBy, record, table, text } from '@/core/http';
import type { RestaurantRecord } from '@/features/restaurants';

/** What the reservation platform says of a restaurant that it doesn't know. */
export const ReservationErrors = { NotFoundRestaurant: 'No restaurant found' } as const;

/** The platform's states of a booking. */
export const RESERVATION_STATUS = {
  'Not completed': -5,
  'To review': -4,
  'No Show': -3,
  'Canceled by the client': -2,
  'Canceled by the restaurant': -1,
  Pending: 0,
  Confirmed: 1,
  'Re-Confirmed': 2,
  Seated: 3,
  Arrival: 4,
  Released: 5,
  'Bill requested': 6,
} as const;

export enum ReservationStatus {
  initial = 'INITIAL',
  completed = 'COMPLETED',
  canceled = 'CANCELED',
  error = 'ERROR',
  loading = 'LOADING',
}

/** The hours at which a party can come. */
export interface DayAvailability {
  people: string;
  /** "HH:mm"; those after midnight go on as "24:30". */
  hours: string[];
}

/** A table: where, when and for how many. */
export interface TableRequest {
  /** The restaurant's slug. */
  restaurant: string;
  /** "YYYY-MM-DD" */
  date: string;
  /** "HH:mm" */
  hour: string;
  people: string;
}

export interface ReservationRequest extends TableRequest {
  first_name: string;
  last_name: string;
  email: string;
  int_call_code: string;
  phone: string;
  source: string;
  commentary: string;
  extra_zone: string;
}

export interface ReservationUpdateRequest extends TableRequest {
  id_reserv: string;
  commentary: string;
}

export interface CreatedReservation {
  resp: number;
  /** The booking's code. */
  id_reserv: string;
  status?: string;
}

export const reservationZones = record(
  {
    resp: number,
    extra_zone: anything,
    /** Names by id; absent where people can't choose. */
    zones: table(text),
  },
  'resp',
);
export type ReservationZones = ReadBy<typeof reservationZones>;

export const cancelReservationResult = record(
  {
    resp: number,
    /** "Ok" when the booking is cancelled. */
    message: text,
    error: text,
  },
  'resp',
);
export type CancelReservationResult = ReadBy<typeof cancelReservationResult>;

export const reservationRestaurantInfo = record(
  {
    resp: number,
    /** `id_external` is the restaurant's key in the catalogue of restaurants. */
    restaurants: list(record({ id_external: text })),
  },
  'resp',
);
export type ReservationRestaurantInfo = ReadBy<typeof reservationRestaurantInfo>;

/** A booking as the platform keeps it. */
export const reservationRecord = record(
  {
    id_reserv: text,
    /** The restaurant's slug. */
    id_restaurant: text,
    date: text,
    time: text,
    for: number,
    first_name: text,
    last_name: text,
    email: text,
    user_phone: text,
    commentary_client: text,
    id_zone: text,
    status: number,
  },
  'id_reserv',
  'id_restaurant',
  'date',
  'time',
);
export type ReservationRecord = ReadBy<typeof reservationRecord>;

/** Who books, and what they would like. */
export interface GuestData {
  name: string;
  lastName: string;
  email: string;
  phone: string;
  comment: string;
  terms: boolean;
  idZone: string;
  /** The zone's name. */
  zone: string;
}

/** What has been chosen of a booking, in the making or made. */
export interface ReservationDraft {
  /** The restaurant's name. */
  brand: string;
  /** How many come. */
  assistants: number;
  /** The day that was chosen, "YYYY-MM-DD". */
  date: string;
  /** The hour that was chosen: "24:30" is half past midnight at the end of that day. */
  hour: string;
  reservationData: GuestData;
}

export interface ReservationRestaurantData {
  /** Its `centroCostosSap`. */
  id?: string;
  name: string;
  slug: string;
  phone: string;
  /** The code of the booking there, if there is one. */
  reservationCode: string;
  address: string;
  /** Theme id of its brand. */
  brandId?: string;
}

/** A booking that is to be made. */
export interface NewBooking {
  draft: ReservationDraft;
  /** Its `reservationCode` names the booking that this one takes the place of, if there is one. */
  restaurantData: ReservationRestaurantData;
}

/** A booking that stands, and its restaurant. */
export interface Booking {
  code: string;
  draft: ReservationDraft;
  restaurantData: ReservationRestaurantData;
  /** Empty when its record could not be read. */
  detail: RestaurantRecord;
}
