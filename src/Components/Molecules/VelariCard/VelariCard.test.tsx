/*
 * Tests the membership card together with the QR code inside it, on fake timers. A registered
 * `useQR` returns whatever `code` holds at the time of a render, so a test changes `code` and
 * renders again to play the answer of a request, while `ask` records the requests themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { neighbours, registerNeighbours } from '@/Components/neighbours';
import { AppContext, type AppContextValue } from '@/core/appContext';

import { VelariCard } from '.';

const ask = jest.fn();
/**
 * Copied before the first registration, so that `afterEach` can put the former hooks back.
 */
const outside = { ...neighbours };
let code = { isLoadingPartnerQR: false, QRPartner: { chain: '' } };
beforeEach(() => {
  jest.useFakeTimers();
  ask.mockClear();
  code = { isLoadingPartnerQR: false, QRPartner: { chain: '' } };
  registerNeighbours({ useQR: () => ({ generatePartnerQR: ask, ...code }) });
});
afterEach(() => {
  jest.useRealTimers();
  registerNeighbours(outside);
});

const card = (memberID: string) => (
  <AppContext value={{ userLevel: 'silver', userPoints: '12500' } as AppContextValue}>
    <VelariCard memberID={memberID} />
  </AppContext>
);
const qr = () => screen.queryByLabelText('Código QR de socio/a');
const loader = () => screen.queryByRole('progressbar');
/**
 * Replaces `code` first and renders second, since the hook is only read during a render.
 */
const answer = (isLoadingPartnerQR: boolean, chain: string, memberID = '1001') => {
  code = { isLoadingPartnerQR, QRPartner: { chain } };
  screen.rerender(card(memberID));
};

it('asks for a code at once and every 15 minutes, and keeps it on screen meanwhile', () => {
  render(card('1001'));
  expect(ask.mock.calls).toEqual([[1001]]);
  // After a single request a code that is already there counts as an earlier one, so the loader
  // hides it.
  answer(true, 'old');
  expect([qr(), loader()]).toEqual([null, expect.anything()]);
  answer(false, 'first');
  expect([qr(), loader()]).toEqual([expect.anything(), null]);

  // 900,000 ms are 15 minutes. With the second request the code on screen counts as being renewed
  // and stays visible while loading.
  act(() => jest.advanceTimersByTime(900_000));
  expect(ask).toHaveBeenCalledTimes(2);
  answer(true, 'first');
  expect([qr(), loader()]).toEqual([expect.anything(), null]);

  // Another member remounts the code through its `key`: the request count starts over, and the
  // same chain is hidden again.
  answer(true, 'first', '1002');
  expect(ask).toHaveBeenLastCalledWith(1002);
  expect([qr(), loader()]).toEqual([null, expect.anything()]);
  // One second short of the new member's interval; a timer left over from the first member would
  // show up here or after the unmount.
  act(() => jest.advanceTimersByTime(899_000));
  expect(ask).toHaveBeenCalledTimes(3);
  screen.unmount();
  jest.advanceTimersByTime(900_000);
  expect(ask).toHaveBeenCalledTimes(3);
});

it('offers another try where no code came', () => {
  render(card('1001'));
  answer(true, '');
  expect(loader()).toBeOnTheScreen();
  answer(false, '');
  fireEvent.press(screen.getByRole('button', { name: 'Volver a intentar' }));
  expect(ask).toHaveBeenCalledTimes(2);
  answer(false, 'late');
  expect(qr()).toBeOnTheScreen();
});

// `Number` would accept all of these but "abc", so they pin the digits-only check. The chain is
// filled to prove that it isn't drawn for such a number.
it.each(['', 'abc', '10.5', '-3', '1e3'])('shows the card without a code for "%s"', memberID => {
  code.QRPartner = { chain: 'somebody else' };
  render(card(memberID));
  expect(screen.getByText('PLATA')).toBeOnTheScreen();
  expect(screen.getByText('12500')).toBeOnTheScreen();
  expect(qr()).toBeNull();
  expect(ask).not.toHaveBeenCalled();
});
