/*
 * Pins down how a chosen day and hour become real moments, summaries and offers, and what the
 * guest form accepts, keeps and resets. The cases turn on hours past midnight, on Madrid time as
 * against UTC, and on empty values.
 */
import { findErrors } from '@/core/forms';
import type { MemberContact, MemberProfile } from '@/features/account';

import { guestOf, guestRules, keepAddress, knownGuest, memberAsGuest } from './booking/form';
import type { GuestData, ReservationDraft } from './records';
import { hoursFor, isPast, momentOf, summaryOf } from './rules';

// "25:30" gives 25 hours: one whole day is added to the date and the remaining 1 is padded to
// "01". An empty hour has to come back as it is, with its date unmoved.
it.each([
  ['21:30', '2024-05-10', '21:30'],
  ['24:00', '2024-05-11', '00:00'],
  ['25:30', '2024-05-11', '01:30'],
  ['', '2024-05-10', ''],
])('sends the hour %s of a day as %s, %s', (hour, date, sent) => {
  expect(momentOf({ date: '2024-05-10', hour })).toEqual({ date, hour: sent });
});

// Madrid is two hours ahead of UTC in May, so 19:00Z is 21:00 there: the hour itself isn't over
// yet, a minute later it is. Without an hour the day lasts until 22:00Z, its midnight.
it.each([
  ['21:00', '2024-05-10T19:00:00Z', false],
  ['21:00', '2024-05-10T19:01:00Z', true],
  ['9:30', '2024-05-10T06:00:00Z', false],
  // In Madrid the next day has begun.
  ['23:30', '2024-05-10T22:10:00Z', true],
  ['24:30', '2024-05-10T22:10:00Z', false],
  ['24:30', '2024-05-10T22:31:00Z', true],
  ['', '2024-05-10T21:59:00Z', false],
  ['', '2024-05-10T22:00:00Z', true],
])('of the hour “%s” knows at %s whether it is over: %s', (hour, now, expected) => {
  expect(isPast({ date: '2024-05-10', hour }, new Date(now))).toBe(expected);
});

it('offers the hours of as many as come', () => {
  const day = [{ people: '2', hours: ['13:00'] }];
  expect(hoursFor(2, day)).toEqual(['13:00']);
  expect(hoursFor(3, day)).toEqual([]);
});

it('sums up what has been chosen, in the order of the steps', () => {
  const draft = { hour: '24:30', date: '2024-03-31', assistants: 2, brand: 'Kiro' };
  const values = (chosen: object) =>
    summaryOf(chosen as ReservationDraft).map(({ value }) => value);
  // The rows for day and hour share one shift past midnight, here also across the end of a month.
  // Empty values drop their row.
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
  const zones = { 1: 'Terraza' };
  // Each row gives the changes to a valid guest, the circumstances, and the failing fields in the
  // order of the errors found.
  it.each<[Partial<GuestData>, Partial<Parameters<typeof guestRules>[0]>, string[]]>([
    [{}, {}, []],
    [{ name: ' a', lastName: '' }, {}, ['name', 'lastName']],
    [{ phone: '60011223', email: 'inigo@example' }, {}, ['phone', 'email']],
    [{ idZone: '' }, {}, ['idZone']],
    [{}, { zones: { 2: 'Salón' } }, ['idZone']],
    [{ idZone: '' }, { zones: undefined }, []],
    [{ terms: false }, {}, ['terms']],
    [{ terms: false }, { isLoggedIn: true }, []],
  ])('with %j of %j lacks %j', (changes, circumstances, missing) => {
    // Spread last, so that an explicit `zones: undefined` overrides the default and no zone is
    // asked for.
    const rules = guestRules({ isLoggedIn: false, zones, ...circumstances });
    expect(Object.keys(findErrors({ ...whole, ...changes }, rules))).toEqual(missing);
  });

  it('drops a zone that is no longer free', () => {
    expect(guestOf(whole, zones)).toEqual(whole);
    expect(guestOf(whole, { 2: 'Salón' })).toEqual({ ...whole, idZone: '', zone: '' });
  });

  it('knows who books, and asks anew what they wish', () => {
    const profile = { firstName: 'Ana', lastName: 'Ruiz', surName: '' } as MemberProfile;
    const contact = { email: 'ana@example.com', phoneNumber: '+34 600 111 222' } as MemberContact;
    const ana = memberAsGuest(profile, contact);
    const fresh = { comment: '', terms: false, idZone: '' };
    const { name, lastName, email, phone } = whole;
    // The first guest's details win, and the second only fills gaps, as with the empty phone
    // below. Comment, terms and zone start afresh even when both guests have them.
    expect(knownGuest(ana, whole)).toEqual({
      name: 'Ana',
      lastName: 'Ruiz',
      email: 'ana@example.com',
      phone: '600111222',
      ...fresh,
    });
    expect(knownGuest({ ...ana, phone: '' }, whole).phone).toBe(phone);
    expect(knownGuest(whole, ana)).toEqual({ name, lastName, email, phone, ...fresh });
  });

  it('takes an address as keyboards leave it', () => {
    expect(keepAddress(' ana+1@example.com 😀👍🏽 ')).toBe('ana+1@example.com');
  });
});
