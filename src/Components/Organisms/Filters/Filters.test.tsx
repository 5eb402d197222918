/*
 * Tests the selection functions on small sets, then the filter sheet as a whole. The sets are
 * written as strings of one-letter option ids, so a case reads as before, press and after. The
 * sheet's draft can't be seen from outside, so it is judged by what a press on 'Aplicar' hands
 * over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type RefObject } from 'react';
import { Provider } from 'react-redux';

import { neighbours, registerNeighbours } from '@/Components/neighbours';
import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { FlowType } from '@/core/ordering/flowType';
import { createStore } from '@/core/store';

import { FiltersBottomSheet } from './FiltersBottomSheet';
import { sentenceToUpperCase, toggleOption } from './selection';
import { type FilterSet } from './types';

/**
 * Builds 'kinds' with X, a and b, and 'places' with c and d, and selects the letters given: 'ac'
 * selects one in each. With the second argument true, places takes several choices; with false,
 * one at a time.
 */
const set = (selected: string, exclusive = true): FilterSet => {
  const options = (query: string, ids: string) =>
    ids.split('').map(id => ({ id, label: id, query, isSelected: selected.includes(id) }));
  return {
    segments: [
      { id: 'kinds', label: 'Kinds', multipleselection: true, options: options('kinds', 'Xab') },
      {
        id: 'places',
        label: 'Places',
        multipleselection: exclusive,
        options: options('places', 'cd'),
      },
    ],
  };
};
/**
 * Writes the selection in the order of segments and options, not of the presses.
 */
const selectedOf = ({ segments }: FilterSet) =>
  segments
    .flatMap(({ options }) => options)
    .filter(({ isSelected }) => isSelected)
    .map(({ id }) => id)
    .join('');

// After its name, each case gives the selection before, the segment and id pressed, the exclusive
// id and the selection after. Pressing X on 'abcd' leaves 'X', since every option is then selected
// only if it is X itself.
it.each([
  ['adds an option', 'a', 'kinds', 'b', undefined, 'ab'],
  ['takes an option away', 'ab', 'kinds', 'b', undefined, 'a'],
  ['leaves other segments alone', 'ac', 'kinds', 'b', undefined, 'abc'],
  ['replaces the exclusive option', 'X', 'places', 'c', 'X', 'c'],
  ['lets the exclusive option replace all', 'abcd', 'kinds', 'X', 'X', 'X'],
  ['keeps the exclusive option when pressed again', 'X', 'kinds', 'X', 'X', 'X'],
  ['keeps the choices of other segments', 'ac', 'places', 'd', 'X', 'acd'],
])('%s', (_what, before, segmentId, id, exclusive, after) => {
  expect(selectedOf(toggleOption(set(before), { segmentId, id }, exclusive))).toBe(after);
});

it('holds at most one option where only one may be chosen', () => {
  // From 'ac', d comes on and c goes; from 'ad', d goes and nothing takes its place. The a stays
  // both times because its segment wasn't pressed.
  const press = (before: string) =>
    selectedOf(toggleOption(set(before, false), { segmentId: 'places', id: 'd' }));
  expect([press('ac'), press('ad')]).toEqual(['ad', 'a']);
});

// In longer labels every second word gets a capital, which in 'Cerca de ti' is just 'de'.
it.each([
  ['Cerca de ti', 'Cerca De ti'],
  ['16 Km', '16 Km'],
  ['TERRAZA', 'Terraza'],
  ['KIRO', 'KIRO'],
  ["Quenta's", 'Quentas'],
])('writes %s as %s', (label, written) => {
  expect(sentenceToUpperCase(label)).toBe(written);
});

describe('sheet', () => {
  // The take-away case counts on 7 being the configured take-away service, which makes 'Recoger'
  // the fixed option.
  const takeAway: FilterSet = {
    segments: [
      {
        id: 'services',
        label: 'Servicios',
        multipleselection: true,
        options: [
          { id: 1, label: 'Recoger', query: '', isSelected: true, OMN_ServiceId__c: '7' },
          { id: 2, label: 'Terraza', query: '', isSelected: true, OMN_ServiceId__c: '8' },
        ],
      },
    ],
  };
  // The registry is shared by the whole module, so the real hook is kept and put back after each
  // test.
  const { useTAD } = neighbours;
  afterEach(() => registerNeighbours({ useTAD }));

  function openSheet() {
    const ref = createRef<BottomSheetHandle>() as RefObject<BottomSheetHandle>;
    const calls = { apply: jest.fn(), clear: jest.fn() };
    render(
      <Provider store={createStore()}>
        <FiltersBottomSheet
          bottomSheetRef={ref}
          filters={takeAway}
          testID="sheet"
          handleFiltersSelected={calls.apply}
          clearFilters={calls.clear}
        />
      </Provider>,
    );
    const open = () => act(() => ref.current.open());
    open();
    return { ...calls, open };
  }
  // The async act lets pending promises settle before the test goes on.
  const press = (name: string) =>
    act(async () => fireEvent.press(screen.getByRole('button', { name })));
  // Labels from the first segment of the latest choice handed over.
  const applied = (apply: jest.Mock) =>
    apply.mock.lastCall[0][0].options.map(({ label }: { label: string }) => label);

  it('forgets what was pressed when it is closed without applying', async () => {
    const { apply, open } = openSheet();
    // Takes 'Terraza' out of the draft; closing has to bring it back.
    await press('Terraza');
    await press('Cerrar');
    expect(apply).not.toHaveBeenCalled();
    open();
    await press('Aplicar');
    expect(applied(apply)).toEqual(['Recoger', 'Terraza']);
  });

  it.each([
    ['keeps the take-away service while ordering to take away', FlowType.TAKE_AWAY, ['Recoger']],
    ['clears everything otherwise', FlowType.EMPTY, []],
  ])('%s', async (_what, flowType, left) => {
    registerNeighbours({ useTAD: () => ({ flowType }) });
    const { apply, clear, open } = openSheet();
    await press('Borrar todos');
    expect(clear).toHaveBeenCalledTimes(1);
    // Clearing closed the sheet. The filters prop is still the same object, so the cleared draft
    // is what gets applied.
    open();
    await press('Aplicar');
    expect(applied(apply)).toEqual(left);
  });
});
