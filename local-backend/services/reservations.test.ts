/** @jest-environment node */
import { day } from '../days';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let headers: Record<string, string>;

beforeAll(async () => {
  server = await startForTests();
  const login = { username: 'velari-app', password: 'local-only' };
  // The booking routes want the app's token, so it is fetched once and sent with each ask.
  const { token } = await (await server.call('/auth/token', 'POST', login)).json();
  headers = { authorization: token };
});
afterAll(() => server.close());
// Bookings stay in the server's state, so without a reset the tables taken by one test would be
// missing in the next.
beforeEach(() => server.call('/control/reset', 'POST'));

/**
 * A body makes it a POST, no body a GET. The status is not looked at, because refusals are told
 * from the JSON.
 */
const ask = async (path: string, body?: object) =>
  (await server.call(`/reservations${path}`, body ? 'POST' : 'GET', body, headers)).json();

/** The next Friday but tomorrow at the earliest: its evening goes on past midnight. */
const friday = [1, 2, 3, 4, 5, 6, 7].map(day).find(date => new Date(date).getUTCDay() === 5)!;
/**
 * 86,400,000 milliseconds are one day, so a Friday of "2030-03-01" gives "2030-03-02".
 */
const nextDay = new Date(Date.parse(friday) + 86_400_000).toISOString().slice(0, 10);

const table = { restaurant: 'kiro-alcala', date: friday, hour: '21:00', people: '2' };
/**
 * Without changes this books for two people on Friday at 21:00 with no zone wished for.
 */
const book = (changes: object = {}) =>
  ask('/reserv/reserv', {
    ...table,
    first_name: 'Íñigo',
    last_name: 'Peña',
    email: 'inigo@example.com',
    phone: '600000000',
    commentary: '',
    extra_zone: '',
    ...changes,
  });
/**
 * The offer for two people is null once no hour is left, hence the empty object in its place.
 */
const hoursFor = async (restaurant: string, date = friday) => {
  const { availability } = await ask('/reserv/availability', { restaurant, date });
  return Object.keys(availability.people['2'] ?? {});
};
const zonesOf = async (changes: object = {}) =>
  (await ask('/reserv/get_zones', { ...table, ...changes })).zones;

it('runs out of zones, then of the hour, until a booking is cancelled', async () => {
  expect(await zonesOf()).toEqual({ 1: 'Terraza', 2: 'Salón' });
  // This takes the only table of the terrace, so zone 1 goes while zone 2 stays.
  const first = await book({ extra_zone: '1', commentary: 'Con trona' });
  expect(await zonesOf()).toEqual({ 2: 'Salón' });
  expect(await book({ extra_zone: '1' })).toEqual({ resp: 0, error: 'No zone found' });

  // A booking without a zone uses up a table as well. Together with the first one and the next, it
  // fills the three tables of the hour.
  await book();
  await book({ extra_zone: '2' });
  expect(await hoursFor('kiro-alcala')).not.toContain('21:00');
  expect(await book()).toEqual({ resp: 0, error: 'No availability' });

  const { reserv } = await ask(`/restaurant/get_reserv/apikey/${first.id_reserv}`);
  // The zone's name stands on the first line of the comment and the guest's own words on the
  // second.
  expect(reserv).toMatchObject({ time: '21:00', commentary_client: 'Terraza\nCon trona' });
  // A function, because it is called twice: the second call must be refused, as the booking is no
  // longer active.
  const cancel = () => ask('/reserv/cancel_client', { id_reserv: first.id_reserv });
  expect(await cancel()).toEqual({ resp: 1, message: 'Ok' });
  expect(await cancel()).toMatchObject({ resp: 0 });
  expect(await hoursFor('kiro-alcala')).toContain('21:00');
});

it('takes the hours past midnight as the next day’s', async () => {
  expect((await hoursFor('kiro-alcala')).slice(-4)).toEqual(['23:00', '23:30', '24:00', '24:30']);
  // The same moment as Friday's "24:30", but written with the date of the next day.
  const late = { date: nextDay, hour: '00:30' };
  // Three bookings fill the hour in this spelling too; they must then be missing from Friday's
  // list.
  for (let i = 0; i < 3; i++) expect(await book(late)).toMatchObject({ resp: 1 });
  expect(await hoursFor('kiro-alcala')).not.toContain('24:30');
  expect(await book(late)).toMatchObject({ resp: 0 });
});

it('has a restaurant for each case', async () => {
  const calendar = (restaurant: string) =>
    ask('/reserv/availability_calendar', { restaurant, people: '2' });
  // A known restaurant with nothing free gives an empty calendar, which differs from the error for
  // an unknown one.
  expect(await calendar('kiro-chamberi')).toEqual({ resp: 1, calendar: {} });
  expect(await calendar('nowhere')).toEqual({ resp: 0, error: 'No restaurant found' });
  // No zones to choose from does not mean no tables: the booking on the next line goes through.
  expect(await zonesOf({ restaurant: 'pellini-plaza' })).toBeNull();
  expect(await book({ restaurant: 'pellini-plaza' })).toMatchObject({ resp: 1 });
  // This restaurant refuses bookings by itself, however the hour looks.
  expect(await book({ restaurant: 'dorrel-sol' })).toMatchObject({ resp: 0 });
  expect(await ask('/restaurant/get_reserv/apikey/999999')).toMatchObject({ code: 404 });
  expect(await ask('/restaurant/slug/apikey/kiro-alcala')).toEqual({
    resp: 1,
    restaurants: [{ id_external: '1004' }],
  });
});
