import { isAxiosError } from 'axios';

import { config } from '@/core/config';
import type { AppError } from '@/core/errors';
import {
  anything,
  HttpService,
  number,
  readAs,
  type Reader,
  recently,
  record,
  sinceOwnAction,
  table,
  text,
  TokenType,
} from '@/core/http';

import {
  cancelReservationResult,
  type CreatedReservation,
  type DayAvailability,
  RESERVATION_STATUS,
  type ReservationRecord,
  reservationRecord,
  type ReservationRequest,
  reservationRestaurantInfo,
  type ReservationUpdateRequest,
  reservationZones,
  type TableRequest,
} from './records';

const paths = {
  CALENDAR_AVAILABILITY: '/reserv/availability_calendar',
  DAY_AVAILABILITY: '/reserv/availability',
  IS_RESERVABLE: '/reserv/is_reservable',
  CREATE_RESERVATION: '/reserv/reserv',
  UPDATE_RESERVATION: '/reserv/update_reserv',
  CANCEL_RESERVATION: '/reserv/cancel_client',
  GET_RESERVATION: '/restaurant/get_reserv/apikey',
  GET_ZONES: '/reserv/get_zones',
  GET_RESTAURANT_CM_INFO: '/restaurant/slug/apikey',
  GET_RESTAURANTS: '/reserv/get_restaurants',
};

/** The request may have reached the platform, and its answer got lost: the table may be booked. */
export const UNANSWERED = 'UNANSWERED';

/** How a request went. */
const outcome = record({ resp: number, error: text, status: text, code: number, id_reserv: text });
const hoursByPeople = record({ availability: record({ people: table(table(anything)) }) });
const found = record({ reserv: reservationRecord }, 'reserv');
const days = record({ calendar: table(anything) });

const failure = (code: string, message = 'Something went wrong'): AppError => ({ code, message });

/** Whether a request without a usable answer may have been carried out all the same. */
const hasLeft = (reason: AppError) =>
  isAxiosError(reason)
    ? !(Number(reason.response?.status) < 500)
    : // Anything else, a missing token say, keeps the request from leaving.
      reason.code === 'UNEXPECTED_ANSWER';

/** The platform refuses with a status of 200, and tells why in the body. */
function accepted<Answer>(reader: Reader<Answer>, body: unknown): Answer {
  const { resp, error } = readAs(outcome, body);
  if (resp !== 1) throw failure('ERROR', error);
  return readAs(reader, body);
}

/** The platform on which tables are booked. */
export class ReserveService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('COVERMANAGER_BASE_URL'));
  }

  async getAvailability(
    restaurant: string,
    date: string,
    signal?: AbortSignal,
  ): Promise<DayAvailability[]> {
    const { data } = await this.post(paths.DAY_AVAILABILITY, { restaurant, date }, { signal });
    const { availability } = accepted(hoursByPeople, data);
    return Object.entries(availability?.people ?? {}).map(([people, hours]) => ({
      people,
      hours: Object.keys(hours),
    }));
  }

  /** The days on which so many can come. */
  async getCalendarAvailability(
    restaurant: string,
    people: string,
    signal?: AbortSignal,
  ): Promise<string[]> {
    const body = { restaurant, people };
    const { data } = await this.post(paths.CALENDAR_AVAILABILITY, body, { signal });
    return Object.keys(accepted(days, data).calendar ?? {});
  }

  async getRestaurants(signal?: AbortSignal) {
    const { data } = await this.post(paths.GET_RESTAURANTS, {}, { signal });
    return accepted(reservationRestaurantInfo, data).restaurants ?? [];
  }

  async isReservable(request: TableRequest, signal?: AbortSignal): Promise<object> {
    return accepted(outcome, (await this.post(paths.IS_RESERVABLE, request, { signal })).data);
  }

  async getRestaurantCMInfo(slug: string, signal?: AbortSignal) {
    const path = `${paths.GET_RESTAURANT_CM_INFO}/${encodeURIComponent(slug)}`;
    return recently(path, async () =>
      accepted(reservationRestaurantInfo, (await this.get(path, { signal })).data),
    );
  }

  /** Fails with the code `UNANSWERED` when nobody can tell whether the table is booked. */
  async createReservation(
    request: ReservationRequest,
    signal?: AbortSignal,
  ): Promise<CreatedReservation> {
    const { resp, id_reserv, status, error } = await this.post(paths.CREATE_RESERVATION, request, {
      signal,
    })
      .then(({ data }) => readAs(outcome, data))
      .catch((reason: AppError) => {
        throw hasLeft(reason) ? failure(UNANSWERED, reason.message) : reason;
      });
    if (resp === 1 && id_reserv) return { resp, id_reserv, status };
    const refusal = status ?? error;
    if (resp === 0 || (resp !== 1 && refusal)) throw failure('ERROR', refusal);
    throw failure(UNANSWERED);
  }

  async getZones(request: TableRequest, signal?: AbortSignal) {
    const { data } = await this.post(paths.GET_ZONES, request, { signal });
    return accepted(reservationZones, data);
  }

  async updateReservation(
    request: ReservationUpdateRequest,
    signal?: AbortSignal,
  ): Promise<CreatedReservation> {
    const { data } = await this.post(paths.UPDATE_RESERVATION, request, { signal });
    const { id_reserv = request.id_reserv, status } = accepted(outcome, data);
    return { resp: 1, id_reserv, status };
  }

  async cancelReservation(code: string, signal?: AbortSignal) {
    const body = { id_reserv: code };
    const { data } = await this.post(paths.CANCEL_RESERVATION, body, { signal });
    const result = readAs(cancelReservationResult, data);
    const { resp, message, error } = result;
    const isDone = (resp === 1 && message === 'Ok') || (await this.isCancelled(code, signal));
    if (!isDone) throw failure('ERROR', error ?? message);
    return result;
  }

  /** The platform refuses a second time, after an answer that got lost or another phone's request. */
  private isCancelled(code: string, signal?: AbortSignal) {
    return this.getReservation(code, signal).then(
      () => false,
      (reason: AppError) => reason.code === 'CANCELLED',
    );
  }

  /** Fails with "UNKNOWN" for a code of no booking, "CANCELLED" for one that doesn't stand. */
  async getReservation(code: string, signal?: AbortSignal): Promise<ReservationRecord> {
    const path = `${paths.GET_RESERVATION}/${encodeURIComponent(code)}`;
    return sinceOwnAction(path, async () => {
      const { data } = await this.get(path, { signal });
      if (readAs(outcome, data).code === 404) throw failure('UNKNOWN');
      const { reserv: booking } = accepted(found, data);
      if (booking.status !== RESERVATION_STATUS.Confirmed) throw failure('CANCELLED');
      return booking;
    });
  }
}
