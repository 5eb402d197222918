import { findErrors } from '@/core/forms';

import { guestRules, keepAddress } from './booking/form';
import type { GuestData, ReservationDraft } from './records';
import { momentOf, summaryOf } from './rules';

it.each([
  ['21:30', '2024-05-10', '21:30'],
  ['24:00', '2024-05-11', '00:00'],
  ['25:30', '2024-05-11', '01:30'],
  ['', '2024-05-10', ''],
])('sends the hour %s of a day as %s, %s', (hour, date, sent) => {
  expect(momentOf({ date: '2024-05-10', hour })).toEqual({ date, hour: sent });
});

it('sums up what has been chosen, in the order of the steps', () => {
  const draft = { hour: '24:30', date: '2024-03-31', assistants: 2, brand: 'Kiro' };
  const values = (chosen: object) =>
    summaryOf(chosen as ReservationDraft).map(({ value }) => value);
  expect(values(draft)).toEqual(['Kiro', 2, '1/4/2024', '00:30']);
  expect(values({ ...draft, date: '', hour: '' })).toEqual(['Kiro', 2]);
});

describe('the form', () => {
  const whole: GuestData = {
    name: 'Íñigo',
    lastName: 'Núñez',
    email: 'inigo+mesa@example.com',
    phone: '600112233',
    comment: '',
    terms: true,
    idZone: '1',
    zone: 'Terraza',
  };
  it.each<[Partial<GuestData>, { isLoggedIn?: boolean; hasZones?: boolean }, string[]]>([
    [{}, {}, []],
    [{ name: ' a', lastName: '' }, {}, ['name', 'lastName']],
    [{ phone: '60011223', email: 'inigo@example' }, {}, ['phone', 'email']],
    [{ idZone: '' }, {}, ['idZone']],
    [{ idZone: '' }, { hasZones: false }, []],
    [{ terms: false }, {}, ['terms']],
    [{ terms: false }, { isLoggedIn: true }, []],
  ])('with %j of %j lacks %j', (changes, circumstances, missing) => {
    const rules = guestRules({ isLoggedIn: false, hasZones: true, ...circumstances });
    expect(Object.keys(findErrors({ ...whole, ...changes }, rules))).toEqual(missing);
  });

  it('takes an address as keyboards leave it', () => {
    expect(keepAddress(' ana+1@example.com 😀👍🏽 ')).toBe('ana+1@example.com');
  });
});
