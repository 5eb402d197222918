/** @jest-environment node */
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
// One server is enough without a reset in between, because these tests only read.
beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

/**
 * The query is spread after the default key, so a test can pass a key of its own.
 */
const ask = async (path: string, query: Record<string, string>) => {
  const search = new URLSearchParams({ key: 'local-only', ...query });
  return (await server.call(`/places/maps/api/place/${path}/json?${search}`)).json();
};

// The cases cover a beginning of a word, words with the start of a postal code, and a street that
// no record knows. The last one needs a number before anything is suggested, and then appears in
// both towns unless more is typed: "Ter" leaves Teruel alone.
it.each([
  ['alber', ['Calle de Alberto Aguilera, 62, 28015 Madrid, España']],
  ['mayor 1 28', ['Calle Mayor, 1, 28013 Madrid, España']],
  ['calle luna 8', ['Calle luna, 8, 28013 Madrid, España', 'Calle luna, 8, 44001 Teruel, España']],
  ['Calle Luna, 8, Ter', ['Calle Luna, 8, 44001 Teruel, España']],
  ['calle luna', []],
])('suggests addresses for %p, and knows where they are', async (input, expected) => {
  const { status, predictions } = await ask('autocomplete', { input });
  expect(status).toBe(expected.length ? 'OK' : 'ZERO_RESULTS');
  const found = predictions.map(({ description }: { description: string }) => description);
  // Further suggestions may follow the expected ones, so just the beginning is compared. For the
  // case without any, the status above does the checking.
  expect(found.slice(0, expected.length)).toEqual(expected);
  for (const { place_id, description } of predictions) {
    // Whatever is suggested has to be found again by its place_id, with the same address and a
    // position.
    const { result } = await ask('details', { place_id });
    expect(result).toMatchObject({
      formatted_address: description,
      geometry: { location: { lat: expect.any(Number) } },
    });
  }
});

it('refuses another key and a place that it never suggested', async () => {
  expect(await ask('autocomplete', { input: 'mayor', key: 'other' })).toMatchObject({
    status: 'REQUEST_DENIED',
  });
  expect(await ask('details', { place_id: 'nowhere' })).toEqual({ status: 'NOT_FOUND' });
});
