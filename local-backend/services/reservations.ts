/*
 * Plays the booking platform: it offers days, hours and zones and keeps the bookings in
 * state.bookings. Free tables are not stored but worked out for each question, by taking the
 * active bookings of a moment from the tables of the room. To compare times, a date and an hour
 * are turned into one number, which makes "24:30" and the next day's "00:30" equal. A new booking
 * passes the same check of hours as the offer, so what was taken in the meantime is refused.
 */
import { type Service } from '../backend';
import { type Body, bodyOf, textIn } from '../body';
import { day } from '../days';
import { type Booking, roomOf } from '../seeds/reservations';
import { type State } from '../state';

const DAYS = 40;
const LARGEST_PARTY = 8;

/**
 * Both ends are included, hence the + 1: from 13 to 15.5 gives 2.5 × 2 + 1 = 6 entries, "13:00" to
 * "15:30". Hours above 24 are kept as they are.
 */
const halfHours = (from: number, to: number) =>
  Array.from({ length: (to - from) * 2 + 1 }, (_, i) => {
    const hours = from + i / 2;
    return `${Math.floor(hours)}:${hours % 1 ? '30' : '00'}`;
  });
const LUNCH = halfHours(13, 15.5);
const DINNER = halfHours(20, 23);
/** Fridays and Saturdays go on past midnight. */
const LATE = halfHours(23.5, 24.5);

/**
 * A bare date is read as midnight UTC, so the weekday must be taken in UTC too.
 */
const isLate = (date: string) => [5, 6].includes(new Date(date).getUTCDay());
const hoursOn = (date: string) => [...LUNCH, ...DINNER, ...(isLate(date) ? LATE : [])];

/**
 * Cuts from the right, so the hour may have one or two digits: "24:30" gives 24 × 60 + 30 = 1470.
 */
const minutesOf = (hour: string) => Number(hour.slice(0, -3)) * 60 + Number(hour.slice(-2));
/** A moment on the calendar, so that "24:30" is "00:30" of the next day. */
const momentOf = (date: string, hour: string) => Date.parse(date) + minutesOf(hour) * 60_000;

const madridClock = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/Madrid',
  hour: '2-digit',
  minute: '2-digit',
});
/**
 * Madrid's wall clock placed on the scale of momentOf, which reads dates as UTC. The result is for
 * comparing with momentOf only; Date.now() would be off by the offset of the time zone.
 */
const now = () => momentOf(day(0), madridClock.format(new Date()));

const refused = (error: string) => ({ resp: 0, error });
const UNKNOWN_RESTAURANT = refused('No restaurant found');

function freeZones({ bookings }: State, slug: string, at: number): string[] {
  // Moments are compared rather than texts, so a booking counts in either spelling of an hour past
  // midnight. A booking with a status other than 1 gives its table back.
  const taken = bookings.filter(
    ({ id_restaurant, status, date, time }) =>
      id_restaurant === slug && status === 1 && momentOf(date, time) === at,
  );
  // One entry per table, named by its zone: one table in zone 1 and two in zone 2 give ["1", "2",
  // "2"].
  const tables = Object.entries(roomOf(slug).tables).flatMap(([zone, count]) =>
    Array.from({ length: count }, () => zone),
  );
  // Each booking removes one table of its zone. Without a zone, or with none left there, indexOf
  // gives -1 and Math.max turns that into 0, so the first remaining table goes. Otherwise
  // splice(-1) would take the last one.
  for (const { id_zone } of taken) tables.splice(Math.max(0, tables.indexOf(id_zone)), 1);
  return [...new Set(tables)];
}

const freeHours = (state: State, slug: string, date: string) =>
  hoursOn(date).filter(hour => {
    const at = momentOf(date, hour);
    // An hour that has just begun is no longer offered.
    return at > now() && freeZones(state, slug, at).length > 0;
  });

/**
 * Starts with today, so the last day is DAYS - 1 days ahead.
 */
const offeredDays = () => Array.from({ length: DAYS }, (_, i) => day(i));

/** The moment that a request names, if the restaurant takes guests then. */
function offeredMoment(state: State, slug: string, { date, hour }: Record<string, string>) {
  const at = momentOf(`${date}`, `${hour}`);
  // Goes through the offered days instead of the requested date alone, because Saturday's "00:30"
  // is found only as Friday's "24:30".
  const isOffered = offeredDays().some(offered =>
    freeHours(state, slug, offered).some(free => momentOf(offered, free) === at),
  );
  return isOffered ? at : undefined;
}

/**
 * The texts must have the exact form: two digits for the hour, and 1 to 8 people, in line with
 * LARGEST_PARTY.
 */
const tableIn = (body: Body) => ({
  restaurant: textIn(body, 'restaurant'),
  date: textIn(body, 'date', /^\d{4}-\d\d-\d\d$/),
  hour: textIn(body, 'hour', /^\d\d:\d\d$/),
  people: textIn(body, 'people', /^[1-8]$/),
});

/**
 * An empty text is accepted as no wish; any other value, also a missing one, goes to textIn.
 */
const optional = (body: Body, name: string) => (body[name] === '' ? '' : textIn(body, name));

/** The platform on which tables are booked. It refuses with a status of 200. */
export const reservations: Service = (app, { state, only }) => {
  const isKnown = (slug: string) => state.stores.some(({ codReserva }) => codReserva === slug);
  // Strict comparison: bookings made here have their number as text, so a numeric code does not
  // match.
  const bookingOf = (code: unknown) => state.bookings.find(({ id_reserv }) => id_reserv === code);
  // Lets the routes below be plain functions from body to answer, behind the app's check. A
  // refusal is an ordinary return value and so keeps the status 200.
  const post = (path: string, answer: (body: Body) => object) =>
    app.post(path, { preHandler: only.app }, async request => answer(bodyOf(request)));

  post('/reserv/availability_calendar', body => {
    const slug = textIn(body, 'restaurant');
    // Checked for its form only; the size of the party does not change the days.
    textIn(body, 'people', /^[1-8]$/);
    if (!isKnown(slug)) return UNKNOWN_RESTAURANT;
    const days = offeredDays().filter(date => freeHours(state, slug, date).length > 0);
    return { resp: 1, calendar: Object.fromEntries(days.map(date => [date, {}])) };
  });

  post('/reserv/availability', body => {
    const slug = textIn(body, 'restaurant');
    if (!isKnown(slug)) return UNKNOWN_RESTAURANT;
    const hours = freeHours(state, slug, textIn(body, 'date', /^\d{4}-\d\d-\d\d$/));
    // With no free hour the offer is null, not an empty object, and callers have to expect that.
    const offer = hours.length ? Object.fromEntries(hours.map(hour => [hour, {}])) : null;
    // The parties "1" to "8" share the same offer, since a table takes any of these sizes.
    const parties = Array.from({ length: LARGEST_PARTY }, (_, i) => [`${i + 1}`, offer]);
    return { resp: 1, availability: { people: Object.fromEntries(parties) } };
  });

  post('/reserv/get_zones', body => {
    const { restaurant, date, hour } = tableIn(body);
    const { zones } = roomOf(restaurant);
    // Zones without a name in the room are dropped, so zones can be null although tables are free.
    const free = freeZones(state, restaurant, momentOf(date, hour))
      .filter(id => zones[id])
      .map(id => [id, zones[id]]);
    return { resp: 1, extra_zone: 1, zones: free.length ? Object.fromEntries(free) : null };
  });

  post('/reserv/is_reservable', body => {
    const table = tableIn(body);
    const at = offeredMoment(state, table.restaurant, table);
    return at === undefined ? refused('No availability') : { resp: 1 };
  });

  post('/reserv/reserv', body => {
    const table = tableIn(body);
    const { restaurant, date, hour, people } = table;
    const zone = optional(body, 'extra_zone');
    if (!isKnown(restaurant)) return UNKNOWN_RESTAURANT;
    const { refusal, zones } = roomOf(restaurant);
    // Comes before the check of the hour, so a restaurant that refuses by itself answers with its
    // own status even for an hour it does not offer.
    if (refusal) return { resp: 0, status: refusal };
    const at = offeredMoment(state, restaurant, table);
    if (at === undefined) return refused('No availability');
    // An empty zone skips this check: any free table will do, and offeredMoment has found that
    // there is one.
    if (zone && !freeZones(state, restaurant, at).includes(zone)) return refused('No zone found');

    // The remaining fields are read while the object is built, before the push, so a refused field
    // leaves no booking behind. The number counts on from the length of the list; cancelling does
    // not shorten it, so a cancelled booking's place is not counted twice.
    const booking: Booking = {
      id_reserv: String(700_101 + state.bookings.length),
      id_restaurant: restaurant,
      date,
      time: hour,
      for: Number(people),
      first_name: textIn(body, 'first_name'),
      last_name: textIn(body, 'last_name'),
      email: textIn(body, 'email', /@/),
      user_phone: textIn(body, 'phone', /^\d{9}$/),
      commentary_client: `${zones[zone] ?? ''}\n${optional(body, 'commentary')}`,
      id_zone: zone,
      status: 1,
    };
    state.bookings.push(booking);
    return { resp: 1, id_reserv: booking.id_reserv };
  });

  post('/reserv/update_reserv', body => {
    const booking = bookingOf(body.id_reserv);
    // Also covers a code that was not found, as undefined is not 1 either.
    if (booking?.status !== 1) return refused('No reservation found');
    const { date, hour, people } = tableIn(body);
    Object.assign(booking, { date, time: hour, for: Number(people) });
    return { resp: 1, id_reserv: booking.id_reserv };
  });

  post('/reserv/cancel_client', body => {
    const booking = bookingOf(textIn(body, 'id_reserv'));
    if (booking?.status !== 1) return refused('No reservation found');
    // The booking stays in the list, so it can still be looked up; freeZones passes over it from
    // now on.
    booking.status = -2;
    return { resp: 1, message: 'Ok' };
  });

  app.get<{ Params: { code: string } }>(
    '/restaurant/get_reserv/apikey/:code',
    { preHandler: only.app },
    async ({ params }) => {
      const reserv = bookingOf(params.code);
      return reserv ? { resp: 1, reserv } : { resp: 0, code: 404 };
    },
  );

  app.get<{ Params: { slug: string } }>(
    '/restaurant/slug/apikey/:slug',
    { preHandler: only.app },
    async ({ params }) => {
      // Translates the platform's slug into the centroCostosSap by which the other services know
      // the store.
      const store = state.stores.find(({ codReserva }) => codReserva === params.slug);
      if (!store) return UNKNOWN_RESTAURANT;
      return { resp: 1, restaurants: [{ id_external: store.centroCostosSap }] };
    },
  );
};
