/*
 * Tests the keyboard handling of `useArrowKeys` without drawing any tabs. `draw` asks the hook for
 * the properties of three positions and hands each a fake element, so that a move of the focus
 * shows up as a call with the position reached.
 */
import { renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { useArrowKeys } from './useArrowKeys';

interface BrowserProps {
  tabIndex: number;
  ref: (item: { focus: () => void }) => void;
  onKeyDown: (event: object) => void;
}

// Outside the web the hook returns empty properties, and there would be nothing to test.
beforeEach(() => void jest.replaceProperty(Platform, 'OS', 'web'));
afterEach(() => jest.restoreAllMocks());

const draw = (chosen: number) => {
  const [focus, onMove] = [jest.fn(), jest.fn()];
  const { result } = renderHook(() => useArrowKeys(3, chosen, onMove));
  const tabs = [0, 1, 2].map(i => result.current(i) as unknown as BrowserProps);
  // Does what React does on mounting: without these calls the hook would know no element to focus.
  tabs.forEach((tab, i) => tab.ref({ focus: () => focus(i) }));
  return { tabs, focus, onMove };
};

// The arrows wrap around: right from 2 gives (2 + 1 + 3) % 3 = 0, and left from 0 gives (0 - 1 +
// 3) % 3 = 2.
it.each([
  ['ArrowRight', 1, 2],
  ['ArrowRight', 2, 0],
  ['ArrowLeft', 0, 2],
  ['Home', 2, 0],
  ['End', 0, 2],
])('%s leads from %i to %i', (key, from, to) => {
  const { tabs, focus, onMove } = draw(from);
  tabs[from]!.onKeyDown({ key, preventDefault: jest.fn() });
  expect(focus).toHaveBeenCalledWith(to);
  expect(onMove).toHaveBeenCalledWith(to);
});

// Alt with the left arrow goes back in many browsers, so the hook must not prevent it.
it('leaves other keys, and those of the browser itself, alone', () => {
  const { tabs, focus } = draw(0);
  const preventDefault = jest.fn();
  tabs[0]!.onKeyDown({ key: 'a', preventDefault });
  tabs[0]!.onKeyDown({ key: 'ArrowLeft', altKey: true, preventDefault });
  expect(focus).not.toHaveBeenCalled();
  expect(preventDefault).not.toHaveBeenCalled();
});

// With nothing chosen (-1) the first position takes the stop, or Tab could not reach the row at
// all.
it.each([
  [1, [-1, 0, -1]],
  [-1, [0, -1, -1]],
])('with %i chosen the Tab key stops at one place', (chosen, stops) =>
  expect(draw(chosen).tabs.map(tab => tab.tabIndex)).toEqual(stops),
);
