/*
 * Plays the part of iOS for the queue of modals: each test renders some, reports by hand that one
 * has come or gone, and checks which are on screen after each report. Nothing moves on without a
 * report or the passing of fake time. The queue is shared by the whole module, so what one test
 * leaves in it would reach the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode } from 'react';
import { Text } from 'react-native';

import { Modal } from '.';

// The toolkit's own, down to its native views: the test stands in for the system alone.
jest.mock('react-native/Libraries/Modal/Modal', () =>
  jest.requireActual('react-native/Libraries/Modal/Modal'),
);

const views = () => screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RCTModalHostView');
/**
 * Hidden ones give their undefined or false visibility no name: an empty list vanishes in the
 * flattening.
 */
const onScreen = () => views().flatMap(({ props }) => (props.visible ? props.testID : []));
const report = (event: 'show' | 'dismiss', name: string) => {
  const view = views().find(({ props }) => props.testID === name);
  fireEvent(view!, event);
};

const modal = (name: string, visible: boolean, children?: ReactNode) => (
  <Modal key={name} testID={name} visible={visible} animationType="fade">
    <Text>{name}</Text>
    {children}
  </Modal>
);

beforeEach(() => jest.useFakeTimers());
// Runs out the waits that the queue still has, so none of them holds up the next test.
afterEach(() => {
  jest.runAllTimers();
  jest.useRealTimers();
});

it('shows the next modal once the last has gone, whatever was asked for meanwhile', () => {
  const view = (first: boolean, second: boolean) => (
    <>
      {modal('one', first)}
      {modal('two', second)}
    </>
  );
  render(view(true, false));
  // It can't be taken back before it has come.
  screen.rerender(view(false, true));
  expect(onScreen()).toEqual(['one']);
  report('show', 'one');
  // "one" has been asked to go but hasn't reported it, so "two" still waits.
  expect(onScreen()).toEqual([]);
  report('dismiss', 'one');
  expect(onScreen()).toEqual(['two']);

  report('show', 'two');
  screen.rerender(view(true, true));
  // "one" is wanted again, but two modals beside each other are never shown together: the one on
  // screen stays.
  expect(onScreen()).toEqual(['two']);
});

it('closes an inner modal before its outer one', () => {
  const view = (isOpen: boolean) => (
    <>
      {modal('dish', isOpen, modal('notice', true))}
      {modal('error', !isOpen)}
    </>
  );
  render(view(true));
  expect(onScreen()).toEqual(['dish']);
  report('show', 'dish');
  // The inner one was wanted from the start, and comes only once its outer one has.
  expect(onScreen()).toEqual(['dish', 'notice']);
  report('show', 'notice');

  screen.rerender(view(false));
  // Both are to go, and "notice" is asked first; "dish" stays until that is reported.
  expect(onScreen()).toEqual(['dish']);
  report('dismiss', 'notice');
  expect(onScreen()).toEqual([]);
  report('dismiss', 'dish');
  expect(onScreen()).toEqual(['error']);
});

it('waits neither for an unmounted modal nor for a silent system for ever', () => {
  const view = (dish: ReactNode, isFailed: boolean, next?: ReactNode) => (
    <>
      {dish}
      {modal('error', isFailed)}
      {next}
    </>
  );
  render(view(modal('dish', true, modal('notice', true)), true));
  report('show', 'dish');
  report('show', 'notice');
  // What goes without a fade is gone before the one around it is asked to go.
  expect(views().map(({ props }) => props.animationType)).toEqual(['none', 'none']);

  screen.rerender(view(null, true));
  expect(onScreen()).toEqual([]);
  // The two unmounted ones can't report their going. Their waits of 600 ms run side by side, so
  // "error" comes after 600 and not 1200.
  act(() => jest.advanceTimersByTime(600));
  expect(onScreen()).toEqual(['error']);

  screen.rerender(view(null, false, modal('next', true)));
  // Nothing is reported for "error": 2000 ms pass for its coming and 2000 for its going, so "next"
  // has its turn at 4000.
  act(() => jest.advanceTimersByTime(5000));
  expect(onScreen()).toEqual(['next']);
});
