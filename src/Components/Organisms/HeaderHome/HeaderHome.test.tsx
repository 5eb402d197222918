/*
 * Checks the home header in two ways: the scroll arithmetic on its own, with plain numbers, and
 * the labels and standing line rendered for different guests. The session comes from a stub
 * registered before each render.
 */
import { render, screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { neighbours, registerNeighbours } from '@/Components/neighbours';

import { alongScroll, HeaderHome } from './HeaderHome';

// The avatar's margin goes from 16 to -32 over 56 points. Halfway, that is 16 - 48 * 28 / 56 = -8.
// Pulling past the top carries the line on, to 40, while scrolling beyond 56 stops at -32.
it.each([
  ['above the top', -28, 40],
  ['at the top', 0, 16],
  ['halfway', 28, -8],
  ['at its height', 56, -32],
  ['further down', 900, -32],
])('moves the avatar %s', (_where, offset, margin) => {
  expect(alongScroll(offset, 16, -32)).toBe(margin);
});

/**
 * Keeps the registered hook from before the stubs, so that it can be put back after each test.
 */
const { useUserSession } = neighbours;
afterEach(() => registerNeighbours({ useUserSession }));

// The guest has a gold level on purpose: without a login it must not show. The empty level falls
// back to bronze.
it.each([
  ['guest', false, 'gold', '0', ['Velari', 'Notificaciones']],
  ['gold member', true, 'gold', '12', ['Velari, Oro • 340 puntos', 'Notificaciones, 12 sin leer']],
  ['member without level', true, '', '0', ['Velari, Bronce • 340 puntos', 'Notificaciones']],
])('greets a %s', (_who, isLoggedIn, tierLever, notifications, buttons) => {
  registerNeighbours({ useUserSession: () => ({ isLoggedIn }) });
  render(
    <SafeAreaInsetsContext value={{ top: 47, bottom: 0, left: 0, right: 0 }}>
      <HeaderHome
        {...{ tierLever, notifications }}
        points="340"
        onNotificationsPress={jest.fn()}
        onVelariPress={jest.fn()}
        scrollOffsetY={makeMutable(0)}
      />
    </SafeAreaInsetsContext>,
  );
  expect(screen.getAllByRole('button').map(button => button.props.accessibilityLabel)).toEqual(
    buttons,
  );
  expect(screen.queryByTestId('header-title-small') !== null).toBe(isLoggedIn);
});
