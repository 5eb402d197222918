/*
 * Checks the ranges shown for each level and the state of each card for every kind of member, both
 * in the order of levels.
 */
import { levelRanges, levelState, levels, rangeText } from './levels';

// Each range ends one point below the next start: 1000 gives 999. A missing or zero start falls
// back to the default.
it.each([
  [[], ['0 a 800 puntos', '801 a 2.000 puntos', '2.001 puntos y más']],
  [
    [0, 1000, 12500],
    ['0 a 999 puntos', '1.000 a 12.499 puntos', '12.500 puntos y más'],
  ],
  [
    [0, 0, 1],
    ['0 a 800 puntos', '801 a 2.000 puntos', '1 puntos y más'],
  ],
])('levels that begin at %j', (ranks, texts) => {
  const ranges = levelRanges(ranks);
  expect(levels.map(level => rangeText(ranges[level]))).toEqual(texts);
});

it.each([
  [undefined, ['unlocked', 'unlocked', 'unlocked']],
  ['bronze', ['unlocked', 'locked', 'locked']],
  ['silver', ['passed', 'unlocked', 'locked']],
  ['gold', ['passed', 'passed', 'unlocked']],
] as const)('the cards as %s sees them', (member, states) => {
  expect(levels.map(level => levelState(level, member))).toEqual(states);
});
