import { fireEvent, render, screen } from '@testing-library/react-native';

import { neighbours, registerNeighbours } from '@/Components/neighbours';

import { ListHours } from './ListHours';

/**
 * Copied before a test registers anything, so that afterEach has the original entries to put back.
 */
const defaults = { ...neighbours };
const clearStep = jest.fn();
beforeEach(() => {
  clearStep.mockClear();
  registerNeighbours({ useReservation: () => ({ clearStep }) });
});
afterEach(() => registerNeighbours(defaults));

const list = (props: Partial<React.ComponentProps<typeof ListHours>>) => (
  <ListHours data={[]} value="" onChange={jest.fn()} headerComponent={() => null} {...props} />
);
const headings = () => screen.queryAllByRole('heading').map(({ props }) => props.children);

it.each([
  ['lunch only', ['13:00', '16:59'], false, ['Comida']],
  ['dinner only, after midnight too', ['17:00', '24:30'], false, ['Cena']],
  ['both', ['13:00', '21:00'], false, ['Comida', 'Cena']],
  ['one grid', ['13:00', '21:00'], true, []],
])('heads the hours: %s', (_case, data, disableDinnerTime, expected) => {
  render(list({ data, disableDinnerTime }));
  expect(headings()).toEqual(expected);
  // Each case offers two hours, so two buttons show that grouping neither loses nor repeats one.
  expect(screen.getAllByRole('button')).toHaveLength(2);
});

it('forgets the hour of a booking that is no longer offered, once', () => {
  const data = ['13:00', '21:00'];
  render(list({ data, value: '13:00' }));
  fireEvent.press(screen.getByRole('button', { name: '21:00' }));
  expect(clearStep).not.toHaveBeenCalled();

  // The first redraw takes the selected position from 0 to -1 and clears the step; the second
  // leaves it at -1, so nothing runs again.
  screen.rerender(list({ data: ['21:00'], value: '13:00' }));
  screen.rerender(list({ data: ['21:30'], value: '13:00' }));
  expect(clearStep.mock.calls).toEqual([['hour']]);

  screen.unmount();
  render(list({ data, notFromReserve: true }));
  expect(clearStep).toHaveBeenCalledTimes(1);
});
