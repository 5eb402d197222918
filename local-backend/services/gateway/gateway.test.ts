/** @jest-environment node */
import { startForTests } from '../../testing';
import { paymentsOf, record, seedGateway } from './operations';

let server: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  server = await startForTests();
});
afterAll(() => server.close());
// The tests that call the server pay under the same ORDER, so a charge left over from one would
// have the next answered with 104.
beforeEach(() => server.call('/control/reset', 'POST'));

const key = { 'paycomet-api-token': 'local-only' };
const ORDER = 'Vl22-a';
const way = () => ({
  order: ORDER,
  urlOk: `${server.url}/paycomet/result/ok`,
  urlKo: `${server.url}/paycomet/result/ko`,
});

/**
 * What the loyalty service tells of the order's latest operation; an empty object before there is
 * one. It logs in anew on each call, so no token has to outlive a reset.
 */
async function details() {
  const login = { username: 'velari-app', password: 'local-only' };
  const { token } = await (await server.call('/auth/token', 'POST', login)).json();
  const path = `/loyalty/loyaltypayment/details/${ORDER}`;
  return (await server.call(path, 'GET', undefined, { authorization: token })).json();
}

/**
 * Opens a form page and posts the card as a browser would. As fetch follows the redirect, the
 * `url` of the response tells the outcome: `urlOk`, `urlKo`, or still the form's own address when
 * the entry was turned down.
 */
async function enter(number: string, expiry = '12/40') {
  const asked = await server.call('/paycomet/form', 'POST', { payment: way() }, key);
  const { challengeUrl } = await asked.json();
  const body = new URLSearchParams({ number, expiry, cvv: '123' });
  return fetch(challengeUrl, { method: 'POST', body });
}

/**
 * The card's ids come from the latest operation, so a card has to be entered first. `fields` is
 * spread last and can replace any of the values.
 */
async function charge(fields: object = {}) {
  const { IdUser: idUser, TokenUser: tokenUser } = await details();
  const payment = { ...way(), originalIp: '1.1.1.1', amount: '2350', idUser, tokenUser, ...fields };
  return (await server.call('/paycomet/payments/preauth', 'POST', { payment }, key)).json();
}

it('charges a card that was entered, once', async () => {
  expect(await details()).toEqual({});
  // An unknown number and a card that expired in January 2020 both keep the visitor on the form.
  expect((await enter('1234')).url).not.toContain('/result/');
  expect((await enter('5555 5555 5555 4444', '01/20')).url).not.toContain('/result/');
  expect((await enter('5555 5555 5555 4444')).url).toBe(way().urlOk);
  expect(await details()).toMatchObject({ Response: 'OK', AmountEur: 0, TransactionType: '107' });
  expect(await charge()).toMatchObject({ errorCode: 0, authCode: expect.any(String) });
  expect(await details()).toMatchObject({ Response: 'OK', AmountEur: 23.5, TransactionType: '3' });
  expect(await charge()).toMatchObject({ errorCode: 104 });
});

it.each([
  ['accept', { Response: 'OK', AmountEur: 23.5 }],
  ['refuse', { Response: 'KO', ErrorID: 102 }],
  ['cancel', { Response: 'KO', ErrorID: 102 }],
])('asks the holder of a card, who may %s', async (answer, outcome) => {
  await enter('4111111111111111');
  // With a challenge pending there is no code yet and no charge on record, so the details still
  // show the card's entry, 107.
  const { challengeUrl, authCode } = await charge();
  expect(authCode).toBeNull();
  expect(await details()).toMatchObject({ TransactionType: '107' });
  expect(await (await fetch(challengeUrl)).text()).toContain('23,50 €');
  await fetch(challengeUrl, { method: 'POST', body: answer });
  expect(await details()).toMatchObject(outcome);
});

it('takes money once, though two pages ask for it', async () => {
  // Both challenges are opened before either is answered, so neither call finds the order paid.
  // The second charge has to be stopped when its page is answered.
  await enter('4111111111111111');
  const pages = [await charge(), await charge()];
  const answers = pages.map(async ({ challengeUrl }) =>
    (await fetch(challengeUrl, { method: 'POST', body: 'accept' })).json(),
  );
  expect((await Promise.all(answers)).filter(({ isPaid }) => isPaid)).toHaveLength(1);
  expect(await (await server.call('/control/charges')).json()).toEqual([
    { order: ORDER, cents: 2350 },
  ]);
});

it('refuses cards at the form and at the charge', async () => {
  expect((await enter('4000 0000 0000 0069')).url).toBe(way().urlKo);
  expect(await details()).toMatchObject({ Response: 'KO', ErrorID: 123 });
  await enter('4000 0000 0000 0002');
  expect(await charge()).toMatchObject({ errorCode: 101 });
  // The refused charge before this one doesn't make the order paid, so this call gets as far as
  // looking up the card: 103, not 104.
  expect(await charge({ tokenUser: 'guessed' })).toMatchObject({ errorCode: 103 });
});

it('lists what a ticket was paid with', () => {
  const gateway = seedGateway();
  const [card] = gateway.cards;
  // Of the three operations only the last is listed: the first is no charge and the second has an
  // error. Its 2350 cents become 23.5.
  record(gateway, ORDER, { type: 'card', cents: 0, card });
  record(gateway, ORDER, { type: 'charge', cents: 500, card, errorId: 101 });
  record(gateway, ORDER, { type: 'charge', cents: 2350, card });
  expect(paymentsOf(gateway, ORDER)).toEqual([{ Importe: 23.5, Referencia: `1111#X#${ORDER}` }]);
  expect(paymentsOf(gateway, 'another')).toEqual([]);
});
