/** @jest-environment node */
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());

it('writes the receipt of a bill once it has been paid', async () => {
  const change = (fields: object) => server.call('/control/tickets/892', 'PATCH', fields);
  const path = '/tickets/3001/892.pdf';
  // Only 30.00 of the bill's 31.60 is covered, so the receipt must still be missing.
  await change({ FormasPago: [{ Importe: 30, Referencia: '1111#X#Vl22-a' }] });
  expect((await server.call(path, 'HEAD')).status).toBe(404);

  await change({
    FormasPago: [
      { Importe: 30, Referencia: '1111#X#Vl22-a' },
      { Importe: 1.6, Referencia: '4444#X#Vl22-b' },
    ],
  });
  expect((await server.call(path, 'HEAD')).status).toBe(200);
  // Latin-1 makes one character of each byte, so positions in this string are byte offsets in the
  // PDF. The euro sign shows up as the single byte \x80.
  const file = Buffer.from(await (await server.call(path)).arrayBuffer()).toString('latin1');
  for (const text of ['Pellini Plaza', 'curado', /\*\*\*\* 1111 +30,00 \x80/, /TOTAL.* 31,60 \x80/])
    expect(file).toMatch(text);
  // A reader finds each object by its place in the file.
  const places = file.match(/^\d{10}(?= 00000 n)/gm)?.map(Number) ?? [];
  // The entry at index i must point at object i + 1, so objects have to be listed in the order of
  // their numbers.
  expect(places.map(place => file.slice(place, place + 7))).toEqual(
    places.map((_, i) => `${i + 1} 0 obj`),
  );
  // The number after startxref must be the offset of the cross-reference table itself.
  expect(file.slice(Number(/startxref\n(\d+)/.exec(file)?.[1])).startsWith('xref')).toBe(true);
});
