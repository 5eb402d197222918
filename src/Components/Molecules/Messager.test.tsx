/*
 * Checks with fake timers that the strip of messages turns its pages on time and stops when it
 * should. scrollToIndex is replaced by a spy, so the page numbers asked for are what is compared.
 */
import { act, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';

import { Messager, type MessagerCardProps } from './Messager';

/**
 * With called already true, no parameters are requested. Jest lets a mock factory use an outer
 * variable only if its name begins with "mock".
 */
const mockState = { cms: { called: true, isLoading: false } };
jest.mock('@/core/store', () => ({
  ...jest.requireActual('@/core/store'),
  useAppDispatch: () => jest.fn(),
  useAppSelector: (select: (state: typeof mockState) => unknown) => select(mockState),
}));

type Message = { id: string; type: string; message: string };
const Card = ({ message, isLast }: MessagerCardProps<Message>) => (
  <Text>{isLast ? `${message}.` : message}</Text>
);
const strip = (ids: string[]) => (
  <Messager card={Card} messages={ids.map(id => ({ id, type: 'unit', message: id }))} />
);
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('moves on every ten seconds, round and round, and stops with the strip', () => {
  jest.useFakeTimers();
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  // Takes the recorded calls out as it reads them, so each look covers only what came since the
  // last.
  const pages = () => scroll.mock.calls.splice(0).map(([{ index }]) => index);

  render(strip(['a', 'b', 'c']));
  screen.getByText('a');
  screen.getByText('c.');
  wait(9_999);
  expect(pages()).toEqual([]);
  // Together with the 9,999 before, this makes 40,000 ms, thus four turns.
  wait(30_001);
  expect(pages()).toEqual([1, 2, 0, 1]);

  screen.rerender(strip(['a']));
  wait(30_000);
  screen.rerender(strip(['a', 'b']));
  screen.unmount();
  wait(30_000);
  expect(pages()).toEqual([]);
});
