/*
 * Runs the real service against a replaced axios adapter, so that paths, readers and error codes
 * are tested together without a network. `answerWith` sets the answer for the requests that
 * follow, and `sent` collects those that reach the adapter. Much of it concerns telling a refusal
 * from a booking that may have been made.
 */
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { forgetAnswers } from '@/core/http';

import type { ReservationRequest } from './records';
import { ReserveService, UNANSWERED } from './service';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockToken: string | undefined;
jest.mock('@/core/http/serviceToken', () => ({
  serviceToken: async () => {
    if (!mockToken) throw { code: 'ERR_NETWORK', message: 'No token' };
    return mockToken;
  },
}));

const platform = new ReserveService();
let sent: InternalAxiosRequestConfig[];
/**
 * Status 0 stands for a lost connection, an error without a response; from 300 on the error
 * carries the response.
 */
const answerWith = (data: unknown, status = 200) => {
  platform.client.defaults.adapter = async config => {
    sent.push(config);
    if (!status) throw new AxiosError('Network Error', 'ERR_NETWORK', config);
    const response = { status, data, headers: {}, statusText: '', config } as AxiosResponse;
    if (status < 300) return response;
    throw new AxiosError('refused', 'ERR_BAD', config, undefined, response);
  };
};
const booking = { id_reserv: 1, id_restaurant: 'kiro', date: '2024-05-10', time: '21:00' };
const create = () => platform.createReservation({} as ReservationRequest);

beforeEach(() => {
  // The rows that look for a booking all ask for the same path, so an answer kept from one must
  // not serve the next.
  forgetAnswers();
  mockToken = 'Bearer app';
  sent = [];
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});

it('reads days and hours', async () => {
  // A party size without hours, like 3 here, is left out of the offer.
  const people = { 2: { '13:00': 1, '24:30': 1 }, 3: null };
  answerWith({ resp: 1, availability: { people } });
  const offer = await platform.getAvailability('kiro', '2024-05-10');
  expect(offer).toEqual([{ people: '2', hours: ['13:00', '24:30'] }]);
  answerWith({ resp: 1, calendar: { '2024-05-10': 1, '2024-05-12': {} } });
  expect(await platform.getCalendarAvailability('kiro', '2')).toEqual(['2024-05-10', '2024-05-12']);
  answerWith({ resp: 0, error: 'No restaurant found' });
  await expect(platform.getCalendarAvailability('x', '2')).rejects.toMatchObject({
    message: 'No restaurant found',
  });
});

// A 400 keeps its own error, since the platform has turned the request down. A 500 or no response
// at all becomes `UNANSWERED`, as does a body that neither confirms nor refuses.
it.each([
  ['is booked', { resp: 1, id_reserv: '700101' }, 200, undefined],
  ['is refused', { resp: 0, status: 'Completo', error: 'Otro' }, 200, 'ERROR'],
  ['is refused in other words', { resp: -3, error: 'Cerrado' }, 200, 'ERROR'],
  ['was asked for wrongly', { resp: 0 }, 400, 'ERR_BAD'],
  ['may be booked when the answer is lost', undefined, 0, UNANSWERED],
  ['may be booked when the platform breaks down', undefined, 500, UNANSWERED],
  ['may be booked when a network answers in its place', '<html></html>', 200, UNANSWERED],
  ['may be booked when the answer makes no sense', {}, 200, UNANSWERED],
])('tells that a table %s', async (_what, data, status, code) => {
  answerWith(data, status);
  if (code) await expect(create()).rejects.toMatchObject({ code });
  else await expect(create()).resolves.toEqual(data);
});

// The code equals that of a lost connection, but this is no axios error, so it isn't turned into
// `UNANSWERED`.
it('knows that a request without a token never left', async () => {
  mockToken = undefined;
  await expect(create()).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  expect(sent).toEqual([]);
});

// The status may come as text, "1" being read as 1. A 404 in the body counts before `resp` does,
// and so gives "UNKNOWN" although `resp` is 1.
it.each([
  [{ resp: 1, reserv: { ...booking, status: '1' } }, undefined],
  [{ resp: 1, reserv: { ...booking, status: 2 } }, 'CANCELLED'],
  [{ resp: 1, code: 404 }, 'UNKNOWN'],
  [{ resp: 0, error: 'Down' }, 'ERROR'],
])('finds the booking of a code in %j, or says %s', async (data, code) => {
  answerWith(data);
  const found = platform.getReservation('../12');
  if (code) await expect(found).rejects.toMatchObject({ code });
  else await expect(found).resolves.toMatchObject({ id_reserv: '1' });
  // The slash is encoded, so the code stays a single segment of the path.
  expect(sent[0]?.url).toBe('/restaurant/get_reserv/apikey/..%2F12');
});

it('cancels nothing on any word but "Ok", unless it is cancelled already', async () => {
  const cancel = () => platform.cancelReservation('1');
  answerWith({ resp: 1, message: 'Ok' });
  await expect(cancel()).resolves.toBeTruthy();
  answerWith({ resp: 1, message: 'Later' });
  await expect(cancel()).rejects.toMatchObject({ message: 'Later' });
  const refusal = { resp: 0, error: 'No reservation found' };
  answerWith({ ...refusal, reserv: { ...booking, status: 1 } });
  await expect(cancel()).rejects.toMatchObject({ message: 'No reservation found' });
  // A refused cancellation is followed by a look at the booking, so the two methods need different
  // answers: status -2 makes the lookup fail with "CANCELLED", which counts as done.
  platform.client.defaults.adapter = async config => {
    const found = { resp: 1, reserv: { ...booking, status: -2 } };
    const data = config.method === 'get' ? found : refusal;
    return { status: 200, data, headers: {}, statusText: '', config } as AxiosResponse;
  };
  await expect(cancel()).resolves.toBeTruthy();
});
