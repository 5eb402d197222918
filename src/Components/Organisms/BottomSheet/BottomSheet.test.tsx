/*
 * Tests the bottom sheet at three levels: opened and closed through its handle, drawn as a bare
 * template, and driven by data in the app context. Closing waits for an animation, so the tests
 * run on fake timers and call `settle` before they look at what is left on screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type RefObject, useState } from 'react';
import { Text } from 'react-native';

import { AppContext, type AppContextValue, type BottomSheetData } from '@/core/appContext';

import { BottomSheet, type BottomSheetHandle, BottomSheetOverlap, BottomSheetTemplate } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promises go on between timers, which `dismiss` needs as it awaits
 * the animation.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
/**
 * The cast drops the null from the type; the handle may only be used after a render has filled it.
 */
const newHandle = () => createRef<BottomSheetHandle>() as RefObject<BottomSheetHandle>;
const pressCross = () => fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));

it('closes once the caller agrees, and tells so once', async () => {
  const sheet = newHandle();
  const calls: string[] = [];
  // Receives the sheet's `done`, so the test decides when the closing may go on.
  let agree = () => {};
  render(
    <BottomSheet
      ref={sheet}
      beforeClose={done => (agree = done)}
      onDismiss={() => calls.push('dismiss')}
      onCancel={() => calls.push('cancel')}
    >
      <Text>contenido</Text>
    </BottomSheet>,
  );
  act(() => sheet.current.open());
  pressCross();
  await settle();
  // The cross alone has only asked `beforeClose`; the sheet stays until `done` is called.
  expect(screen.getByText('contenido')).toBeOnTheScreen();

  // The second call finds the phase already at "closing" and returns, so the callbacks run once.
  act(() => {
    agree();
    agree();
  });
  await settle();
  expect(screen.queryByText('contenido')).toBeNull();
  // Closing a closed sheet does nothing, not even ask `beforeClose`, so `calls` keeps its two
  // entries.
  act(() => sheet.current.close());
  await settle();
  expect(calls).toEqual(['dismiss', 'cancel']);
});

it('hands its cross to the caller, and opens anew while it is closing', async () => {
  const sheet = newHandle();
  const onCross = jest.fn();
  render(
    <BottomSheet ref={sheet} customCloseIconAction={onCross}>
      <Text>contenido</Text>
    </BottomSheet>,
  );
  act(() => sheet.current.open());
  pressCross();
  await settle();
  expect(onCross).toHaveBeenCalledTimes(1);
  expect(screen.getByText('contenido')).toBeOnTheScreen();

  // Opening sets the phase back to "open" before the animation ends. The pending `dismiss` then no
  // longer finds "closing" and leaves the sheet visible.
  act(() => sheet.current.close());
  act(() => sheet.current.open());
  await settle();
  expect(screen.getByText('contenido')).toBeOnTheScreen();
});

it('takes a press beside it, and draws the cross before a control of the caller’s', () => {
  const [onPressOverlay, onClosePress] = [jest.fn(), jest.fn()];
  const own = () => <Text>propio</Text>;
  render(<BottomSheetTemplate onPressOverlay={onPressOverlay} renderClose={own} />);
  // The query leaves out elements hidden from accessibility by default, so the backdrop has to be
  // asked for with them included.
  fireEvent.press(screen.getByTestId('bottom-sheet-backdrop', { includeHiddenElements: true }));
  expect(onPressOverlay).toHaveBeenCalledTimes(1);
  expect(screen.getByText('propio')).toBeOnTheScreen();

  // Given `onClosePress`, the template draws its own cross and drops `renderClose`.
  screen.rerender(<BottomSheetTemplate onClosePress={onClosePress} renderClose={own} />);
  pressCross();
  expect(onClosePress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('propio')).toBeNull();
});

it('follows the sheet that the app context asks for', async () => {
  let ask: (data: BottomSheetData) => void = () => {};
  const onClose = jest.fn();
  function Shell() {
    const [bsData, setBsData] = useState<BottomSheetData>({});
    // Hands the state setter out of the component, so the test can ask for a sheet as any screen
    // would through the context.
    ask = setBsData;
    const value = { bsData, cleanBSData: () => setBsData({}) } as AppContextValue;
    return (
      <AppContext value={value}>
        <BottomSheetOverlap />
      </AppContext>
    );
  }
  render(<Shell />);
  const children = <Text>pedido</Text>;
  act(() => ask({ children, open: true }));
  await settle();
  expect(screen.getByText('pedido')).toBeOnTheScreen();
  // `handlerClose` asks for the closing. The children are passed again, as this object replaces
  // the earlier data whole.
  act(() => ask({ children, handlerClose: true, onClose }));
  await settle();
  expect(screen.queryByText('pedido')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});
