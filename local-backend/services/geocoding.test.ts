/** @jest-environment node */
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

/**
 * The key comes before the spread, so a case can bring its own, as the denied one below does.
 */
const ask = async (query: Record<string, string>) => {
  const search = new URLSearchParams({ key: 'local-only', ...query });
  return (await server.call(`/geocoding/maps/api/geocode/json?${search}`)).json();
};

it.each([
  [{ address: 'Plaza de Santa Ana 7' }, 'Plaza de Santa Ana, 7, 28012 Madrid, España'],
  // As the app asks for a member's home.
  [{ address: 'Mayor 28013' }, 'Calle Mayor, 1, 28013 Madrid, España'],
  [{ latlng: '37.4,-5.99' }, 'Alameda de Hércules, 58, 41002 Sevilla, España'],
])('knows %j', async (query, address) => {
  // The address asked for may leave out the house number or the town; the answer is a full one
  // either way, and coordinates give an address too.
  const { status, results } = await ask(query);
  expect(status).toBe('OK');
  expect(results[0].formatted_address).toBe(address);
});

// Finding nothing, coordinates that can't be read and a wrong key differ only in `status`;
// `results` is an empty list in each case.
it.each([
  [{ address: 'Baker Street 221' }, 'ZERO_RESULTS'],
  [{ latlng: '0,0' }, 'ZERO_RESULTS'],
  [{ latlng: 'here' }, 'INVALID_REQUEST'],
  [{ address: 'Calle Mayor 1', key: 'another' }, 'REQUEST_DENIED'],
])('has no answer to %j', async (query, status) => {
  expect(await ask(query)).toMatchObject({ status, results: [] });
});
