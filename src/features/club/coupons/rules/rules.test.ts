/*
 * Checks the coupon rules through their exported functions: the tab a coupon lands in, the order
 * of the used ones, what the filters offer and let through, and how dates are shown. A small
 * factory builds coupons with just the fields a case is about. The moments are fixed and given in
 * UTC, so that the limits of a Madrid day can be tested to the second.
 */
import { formatMadridDay } from '@/core/dates/madridClock';

import { DORRELS, KIRO, MULTIMARCA, OCIO_CATEGORY, PARTNERS } from '../names';
import type { Coupon, FilteredTab, TabName } from '../types';
import { getPromos } from './classification';
import { createFilters, filterList, getProvinceCodes, updateFilters } from './filters';

/**
 * KIRO is a valid brand, so a coupon fails the brand test only where a case sets marca itself.
 */
const coupon = (fields: Partial<Coupon>): Coupon => ({ numeroDeCupon: 1, marca: KIRO, ...fields });

/**
 * Sorts a single coupon and names the outcome, such as "promos, expired". The coupon is frozen, so
 * code in strict mode that tried to write to it would throw.
 */
const placeOf = (fields: Partial<Coupon>, now: string) => {
  const tabs = getPromos({ cupones: [Object.freeze(coupon(fields))] }, new Date(now));
  for (const tab of Object.keys(tabs) as TabName[]) {
    const [found] = tabs[tab];
    if (found) return found.disabled ? `${tab}, expired` : tab;
  }
  return 'nowhere';
};

describe('the tab of a coupon', () => {
  // Madrid is at UTC+2 in July.
  const during = '2026-07-10T10:00:00Z';
  // Noon in Madrid two days after the end date below; the moment before it is noon on the end date
  // itself.
  const after = '2026-07-12T10:00:00Z';
  const fechaHasta = '2026-07-10';
  // The counts cover a coupon used up (1 of 1), used in part (1 of 3) and used beyond its limit (2
  // of 1).
  const once = { fechaHasta, vecesRedimible: 1, vecesRedimido: 1 };
  const some = { fechaHasta, vecesRedimible: 3, vecesRedimido: 1 };
  const many = { fechaHasta, vecesRedimible: 1, vecesRedimido: 2 };

  // In July a Madrid day ends at 22:00 UTC, so 21:59:59Z is still 10 July and 22:00:00Z is 11
  // July. By 30 October Madrid is at UTC+1, and 22:59:59Z is the last second of the 15th day after
  // 15 October. An end at 22:00Z on 10 July falls on 11 July in Madrid, and so does 18:30 at five
  // and a half hours behind UTC, so both coupons are valid all through 11 July.
  it.each([
    ['on its last day', { fechaHasta }, '2026-07-10T21:59:59Z', 'promos'],
    ['from the next day', { fechaHasta }, '2026-07-10T22:00:00Z', 'promos, expired'],
    ['15 days later', { fechaHasta }, '2026-07-25T21:59:59Z', 'promos, expired'],
    ['16 days later', { fechaHasta }, '2026-07-25T22:00:00Z', 'nowhere'],
    [
      '16 days over a change of clocks',
      { fechaHasta: '2026-10-15' },
      '2026-10-30T22:59:59Z',
      'promos, expired',
    ],
    [
      'with a time in UTC',
      { fechaHasta: '2026-07-10T22:00:00.000Z' },
      '2026-07-11T12:00:00Z',
      'promos',
    ],
    [
      'with a time elsewhere',
      { fechaHasta: '2026-07-10T18:30:00-0530' },
      '2026-07-11T12:00:00Z',
      'promos',
    ],
    ['without an end', {}, after, 'promos'],
    ['used as often as allowed', once, during, 'canjeadas'],
    ['used more often than allowed', many, during, 'promos'],
    ['used more often than allowed, expired', many, after, 'canjeadas'],
    ['used in part', some, during, 'promos'],
    ['used in part, expired', some, after, 'promos, expired'],
    ['used, without a limit', { fechaHasta, vecesRedimido: 4 }, during, 'promos'],
    ['used, without a limit, expired', { fechaHasta, vecesRedimido: 4 }, after, 'canjeadas'],
    ['a partner’s, used', { ...once, categoria: PARTNERS }, during, 'promos'],
    ['a partner’s, used and expired', { ...some, categoria: PARTNERS }, after, 'canjeadas'],
    ['leisure, used and expired', { ...once, categoria: OCIO_CATEGORY }, after, 'ocio, expired'],
    ['of an unknown brand', { marca: 'Kiro' }, during, 'nowhere'],
    ['of an unknown brand, used', { ...once, marca: 'Kiro' }, during, 'canjeadas'],
  ])('%s', (_case, fields, now, place) => {
    // The brand rows depend on case: "Kiro" is not KIRO. Such a coupon is dropped while unused but
    // listed once used.
    expect(placeOf(fields, now)).toBe(place);
  });

  it('marks a copy of a multi-brand coupon, and leaves a used one as it is', () => {
    const cupones = [coupon({ marca: MULTIMARCA }), coupon({ ...once, marca: MULTIMARCA })];
    const { promos, canjeadas } = getPromos({ cupones }, new Date(during));
    expect(promos).toMatchObject([{ marca: 'Velari', isMultimarca: true, disabled: false }]);
    expect(canjeadas).toEqual([cupones[1]]);
    // The first coupon must still carry MULTIMARCA, as only its copy takes the other brand.
    expect(cupones[0]).toEqual(coupon({ marca: MULTIMARCA }));
  });

  it('lists the last used first; one without a date was used just now', () => {
    // Coupon 2 has no date and counts as used on 10 July, so it leads. Coupon 1, at ten on 3 July,
    // comes before 3, which has the same day without a time. Coupons 0 and 4 are equal and keep
    // their order.
    const times = ['2026-07-01', '2026-07-03T10:00:00', undefined, '2026-07-03', '2026-07-01'];
    const cupones = times.map((fechaUltimaRedencion, i) =>
      coupon({ ...once, numeroDeCupon: i, fechaUltimaRedencion }),
    );
    const { canjeadas } = getPromos({ cupones }, new Date(during));
    expect(canjeadas.map(({ numeroDeCupon }) => numeroDeCupon)).toEqual([2, 1, 3, 0, 4]);
  });

  // A missing answer, one without a list and one with an empty list all give three empty tabs.
  it.each([undefined, {}, { cupones: [] }])('finds no coupons in %j', answer => {
    expect(getPromos(answer, new Date())).toEqual({ promos: [], ocio: [], canjeadas: [] });
  });
});

describe('filters', () => {
  // Words serve as coupon numbers, so that expected results read as lists of names. The
  // multi-brand coupon already looks as getPromos leaves it.
  const all = {
    promos: [
      coupon({ numeroDeCupon: 'kiro' }),
      coupon({ numeroDeCupon: 'dorrels', marca: DORRELS }),
      coupon({ numeroDeCupon: 'every', marca: 'Velari', isMultimarca: true }),
    ],
    ocio: [
      coupon({ numeroDeCupon: 'madrid', categoriaDeOcio: 'Viajes', provincia: '28;8' }),
      coupon({ numeroDeCupon: 'spain', categoriaDeOcio: 'Cine y teatro', provincia: 'Nacional' }),
      coupon({ numeroDeCupon: 'nowhere', categoriaDeOcio: 'Viajes' }),
    ],
  };
  const codes = getProvinceCodes(all.ocio);

  it('offer the provinces of the coupons', () => {
    // Codes come in the order in which they are first met: 28 and 8 from the first coupon, 60 from
    // the national one, none from the last.
    expect(codes).toEqual([28, 8, 60]);
    const { tabName, data } = createFilters('canjeadas', codes);
    expect(tabName).toBe('ocio');
    expect(data.segments[1]?.options.map(({ label }) => label)).toEqual([
      'Nacional',
      'Barcelona',
      'Madrid',
    ]);
  });

  // Options of one segment widen the result, while the two segments must both be passed. "Cine y
  // teatro" with "Madrid" finds nothing, because the one coupon of that category is national and
  // has code 60, not 28.
  it.each<[string, FilteredTab, string[], string[]]>([
    ['a brand', 'promos', ['KIRO'], ['kiro', 'every']],
    ['two brands', 'promos', ['KIRO', "Dorrel's Sandera"], ['kiro', 'dorrels', 'every']],
    ['no brand', 'promos', [], ['kiro', 'dorrels', 'every']],
    ['all brands', 'promos', ['Todas'], ['kiro', 'dorrels', 'every']],
    ['a province', 'ocio', ['Madrid'], ['madrid']],
    ['the whole country', 'ocio', ['Nacional'], ['spain']],
    ['a category', 'ocio', ['Viajes'], ['madrid', 'nowhere']],
    ['a category and a province', 'ocio', ['Cine y teatro', 'Madrid'], []],
    ['all categories and a province', 'ocio', ['Todas', 'Barcelona'], ['madrid']],
  ])('choosing %s', (_what, tab, labels, found) => {
    const { segments } = createFilters(tab, codes).data;
    // Each label is looked for in every segment, so a row can name a category and a province in
    // one list.
    const choice = segments.map(({ id, options }) => ({
      id,
      options: options
        .filter(({ label }) => labels.includes(label))
        .map(option => ({ ...option, isSelected: true })),
    }));
    // updateFilters also drops the "Todas" selected at the start, so the row without a brand tests
    // a segment with nothing selected.
    const passed = filterList(all[tab], updateFilters(segments, choice), tab);
    expect(passed.map(({ numeroDeCupon }) => numeroDeCupon)).toEqual(found);
  });
});

// A day without a time stays as it is, while 22:30 UTC on 9 July is already 00:30 on 10 July in
// Madrid.
it.each([
  ['2026-07-09', '09/07/2026'],
  ['2026-07-09T22:30:00Z', '10/07/2026'],
  ['soon', ''],
  [undefined, ''],
])('shows the date %s as "%s"', (text, shown) => {
  expect(formatMadridDay(text)).toBe(shown);
});
