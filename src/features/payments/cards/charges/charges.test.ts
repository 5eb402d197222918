/*
 * Checks the life of a charge against the real record in storage: agreed to, taken once, then
 * settled or kept. The last table tests outcomeOf alone, with made-up answers and a fixed time.
 */
import { clear } from '@/core/storage';

import { agreeToCharge, ownCharges, settleCharge, takeCharge } from '.';
import { type Charge, outcomeOf } from './rules';

beforeEach(clear);

const next = { name: 'HOME', params: undefined } as const;
const orders = (charges: Charge[]) => charges.map(({ order }) => order);

it('charges what was agreed to last, once, and forgets none that may have been made', async () => {
  // Both are noted in turn. Agreeing to "b" drops "a", which was never sent, so taking "a" gives
  // nothing; "b" is given once, and its second taking finds it already sent.
  await Promise.all(['a', 'b'].map(order => agreeToCharge({ order, next })));
  const taken = await Promise.all(['a', 'b', 'b'].map(takeCharge));
  expect(taken.map(charge => charge?.order)).toEqual([undefined, 'b', undefined]);

  // Agreed to once more, and the app closes before it is sent.
  await agreeToCharge({ order: 'b', next });
  // Agreeing to "c" keeps "b", since its earlier sending marks it as repeated. "c" itself isn't
  // listed, as it was never sent.
  await agreeToCharge({ order: 'c', next });
  expect(orders(await ownCharges())).toEqual(['b']);
  expect(await settleCharge('b')).toMatchObject({ order: 'b' });
  expect(await settleCharge('b')).toBeUndefined();
});

it('the refusal of a later try leaves one whose end nobody knows', async () => {
  const chargeAgain = async () => {
    await agreeToCharge({ order: 'a', next });
    await takeCharge('a');
  };
  await chargeAgain();
  // The second agreement finds the first one sent and marks the charge as repeated, which is why
  // the settling below leaves it in place.
  await chargeAgain();
  await settleCharge('a', { unlessRepeated: true });
  expect(orders(await ownCharges())).toEqual(['a']);
});

it('tells a member’s charge to nobody else, and a guest’s to anybody', async () => {
  // The second entry has no member, which makes it a guest's charge.
  for (const [order, member] of [['of Ana', '1001'], ['of a guest']] as const) {
    await agreeToCharge({ order, member, next });
    await takeCharge(order);
  }
  expect(orders(await ownCharges('1001'))).toEqual(['of Ana', 'of a guest']);
  expect(orders(await ownCharges('1002'))).toEqual(['of a guest']);
  expect(orders(await ownCharges())).toEqual(['of a guest']);
});

const agreedOn = '2030-05-01T12:00:00Z';
const bill = { brand: 'KR', unit: '101', ticket: '890', ceco: '1001' };
it.each<[string, Partial<Charge>, object, string, string?]>([
  ['a charged card pays a bill', { bill }, { Response: 'OK', AmountEur: 5 }, 'paid'],
  ['an entered card pays nothing', { bill }, { Response: 'OK', AmountEur: 0 }, 'open'],
  [
    'an order is paid by a complete transaction',
    {},
    { Response: 'OK', TransactionType: 3 },
    'paid',
  ],
  ['and by no other', {}, { Response: 'OK', TransactionType: 1 }, 'open'],
  ['a refused charge', {}, { Response: 'KO' }, 'refused'],
  ['a refused entry of a card', {}, { Response: 'KO', TransactionType: '107' }, 'open'],
  ['a refusal that may be an earlier one', { wasRefused: true }, { Response: 'KO' }, 'open'],
  ['nothing is known', {}, {}, 'open'],
  ['nor a day later', {}, {}, 'refused', '2030-05-02T12:00:00Z'],
])('%s', (_, charge, details, outcome, now = agreedOn) => {
  // The row's fields come last, so they override the defaults. Rows without a time are judged at
  // the moment of agreeing; the last one exactly 24 hours later.
  expect(outcomeOf({ order: 'a', next, agreedOn, ...charge }, details, new Date(now))).toBe(
    outcome,
  );
});
