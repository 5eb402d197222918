/*
 * Checks the calendar through what a screen reader finds: button names, their state and the month
 * heading. The clock is fixed before each test, because the calendar takes its current day from
 * it. The last test leaves the component aside and checks the week layout alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { clock } from '@/core/clock';
import { dayjs } from '@/core/dates';

import { CalendarReservation } from './CalendarReservation';
import { monthWeeks } from './month';

// In Madrid it is already the first of May.
beforeEach(() => clock.setForTests('2024-04-30T22:30:00Z'));
afterEach(() => clock.setForTests());

/**
 * Some of these days lie on or after the limits used below, which shows that a mark alone doesn't
 * make a day bookable.
 */
const marked = Object.fromEntries(
  ['2024-05-01', '2024-05-30', '2024-05-31', '2024-07-01'].map(day => [day, { enabled: true }]),
);
const button = (name: string) => screen.getByRole('button', { name });
const month = () => screen.getByRole('heading').props.children;

// 2 May is within the limit but unmarked; 31 May is marked but is the limit itself, which is
// excluded.
it('offers the marked days before the limit', () => {
  const calls = { onChange: jest.fn(), addStep: jest.fn() };
  render(<CalendarReservation marked={marked} calendarLimit="2024-05-31" {...calls} />);
  expect(month()).toBe('Mayo 2024');

  for (const day of ['Jueves 2 de Mayo', 'Viernes 31 de Mayo']) {
    expect(button(day)).toBeDisabled();
  }
  fireEvent.press(button('Hoy, Miércoles 1 de Mayo'));
  fireEvent.press(button('Jueves 30 de Mayo'));
  expect(calls.onChange.mock.calls).toEqual([['2024-05-01'], ['2024-05-30']]);
  expect(calls.addStep.mock.calls).toEqual([
    ['date', '2024-05-01'],
    ['date', '2024-05-30'],
  ]);
  // No `value` is passed, so this selection is the calendar's own.
  expect(button('Jueves 30 de Mayo')).toBeSelected();
  expect(button('Mes siguiente')).toBeDisabled();
});

// The spy has to be in place before the render to catch the listener added there.
it('knows which day it is when people come back to it', () => {
  const state = jest.spyOn(AppState, 'addEventListener');
  render(<CalendarReservation marked={marked} calendarLimit="2024-05-31" addStep={jest.fn()} />);
  expect(button('Hoy, Miércoles 1 de Mayo')).toBeEnabled();
  // Half past midnight on 2 May in Madrid, so 1 May is now past, though still marked.
  clock.setForTests('2024-05-01T22:30:00Z');
  act(() => state.mock.calls.at(-1)?.[1]('active'));
  expect(button('Hoy, Jueves 2 de Mayo')).toBeOnTheScreen();
  expect(button('Miércoles 1 de Mayo')).toBeDisabled();
});

// The limit's own month can still be opened, as 1 July comes before 2 July.
it("moves between today's month and the limit's", () => {
  render(<CalendarReservation marked={marked} calendarLimit="2024-07-02" addStep={jest.fn()} />);
  expect(button('Mes anterior')).toBeDisabled();
  fireEvent.press(button('Mes siguiente'));
  fireEvent.press(button('Mes siguiente'));
  expect(month()).toBe('Julio 2024');
  expect(button('Mes siguiente')).toBeDisabled();
  expect(button('Lunes 1 de Julio')).toBeEnabled();
});

it('announces a day given by its owner and drops it with the owner', () => {
  const addStep = jest.fn();
  const calendar = (value: string) => <CalendarReservation value={value} addStep={addStep} />;
  render(calendar('2024-05-30'));
  expect(addStep.mock.calls).toEqual([['date', '2024-05-30']]);
  // Without a limit nothing can be booked, but the day still shows.
  expect(button('Jueves 30 de Mayo')).toBeSelected();
  expect(button('Jueves 30 de Mayo')).toBeDisabled();
  // Clearing the value removes the selection without announcing an empty day.
  screen.rerender(calendar(''));
  expect(button('Jueves 30 de Mayo')).not.toBeSelected();
  expect(addStep).toHaveBeenCalledTimes(1);
});

// The columns are the first day, the number of weeks, the empty places before day 1 and the days
// in the month. September 2024 has 6 + 30 = 36 places to cover, hence six weeks.
it.each([
  ['2024-02-01', 5, 3, 29], // from a Thursday, leap year
  ['2021-02-01', 4, 0, 28], // four full weeks
  ['2024-09-01', 6, 6, 30], // from a Sunday
])('lays out the month of %s in %i weeks', (first, weeks, place, days) => {
  const laid = monthWeeks(dayjs.utc(first));
  expect(laid).toHaveLength(weeks);
  expect(laid[0]!.findIndex(Boolean)).toBe(place);
  expect(laid.flat().filter(Boolean)).toHaveLength(days);
});
