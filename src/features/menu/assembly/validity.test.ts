/*
 * Checks the rules that depend on the date: which rows hold, in what order, which week it is and
 * which price is in force. The moments are given in UTC but judged by Madrid's clock, so many
 * cases sit just before or after midnight there.
 */
import { filterValidGroupsByDate, pricesOn, weekIsEvenOrOdd } from './validity';

/**
 * Holds at any time within its dates; each case overrides only the fields it is about.
 */
const always = {
  IdArticulo: 'a',
  IdGrupo: '1',
  GTipoPed: 0,
  DiasSemana: '1111111',
  DeHora: '00:00:00',
  HastaHora: '23:59:59',
  DeFecha: '01/01/2020',
  AFecha: '31/12/2099',
};

// Madrid is two hours ahead of UTC from 31 March 2024, so 22:30 that Sunday is already 00:30 on
// Monday there.
it.each([
  ['a Sunday', '2024-03-31T10:00:00Z', { DiasSemana: '0000001' }, true],
  ['a Monday', '2024-04-01T10:00:00Z', { DiasSemana: '0000001' }, false],
  ['Monday in Madrid', '2024-03-31T22:30:00Z', { DiasSemana: '1000000' }, true],
  [
    'hours past midnight',
    '2024-04-01T21:00:00Z',
    { DeHora: '22:00:00', HastaHora: '02:00:00' },
    false,
  ],
  ['the last second', '2024-04-01T21:59:59Z', { AFecha: '01/04/2024' }, true],
  ['the day after', '2024-04-01T22:00:00Z', { AFecha: '01/04/2024' }, false],
  ['the first second', '2024-03-31T22:00:00Z', { DeFecha: '01/04/2024' }, true],
  ['unreadable hours', '2024-04-01T10:00:00Z', { DeHora: 'siempre' }, false],
  ['unreadable days', '2024-04-01T10:00:00Z', { DeFecha: '2020' }, false],
  ['missing days', '2024-04-01T10:00:00Z', { DiasSemana: undefined }, false],
])('a place on a menu holds on %s: %s', (_when, now, row, holds) => {
  expect(filterValidGroupsByDate([{ ...always, ...row }], new Date(now))).toHaveLength(
    holds ? 1 : 0,
  );
});

it('orders places from the highest down', () => {
  // A missing order counts as 0 and equals keep their places, so the rows come out as 1, 3, 0, 2.
  const rows = [1, 3, undefined, 3].map((Orden, index) => ({
    ...always,
    Orden,
    IdArticulo: `${index}`,
  }));
  const ordered = filterValidGroupsByDate(rows, new Date('2024-04-01T10:00:00Z'));
  expect(ordered.map(({ IdArticulo }) => IdArticulo).join('')).toBe('1302');
});

// In Madrid, 23:30 UTC on 29 December 2024 is already Monday of week 1, which is odd; an hour
// earlier it is still week 52. Week 53 of 2020 is followed by week 1, which gives "B" twice in a
// row.
it.each([
  ['2024-12-30T12:00:00Z', 'B'],
  ['2024-12-29T22:30:00Z', 'A'],
  ['2024-12-29T23:30:00Z', 'B'],
  ['2021-01-03T12:00:00Z', 'B'],
  ['2021-01-04T12:00:00Z', 'B'],
  ['2024-04-03T12:00:00Z', 'A'],
])('the week of %s is %s', (now, week) => expect(weekIsEvenOrOdd(new Date(now))).toBe(week));

it.each([
  ['the newest', ['01/03/2023', '15/01/2024'], 1],
  ['none that is still to come', ['01/01/2024', '01/12/2024'], 0],
  ['the first of a day', ['01/01/2024', '01/01/2024'], 0],
  ['a lone one, whatever its day', ['01/06/2025'], 0],
  ['none while all are to come', ['01/06/2025', '01/07/2025'], undefined],
])('the price in June 2024 is %s', (_which, days, place) => {
  // Each row's price is its place in the list, so the expected number tells which row won.
  const rows = days.map((FechaVigor, PVP) => ({ IdArticulo: 'a', PVP, FechaVigor }));
  expect(pricesOn(rows, new Date('2024-06-15T12:00:00Z')).get('a')?.PVP).toBe(place);
});
