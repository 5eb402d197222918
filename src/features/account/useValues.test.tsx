/*
 * Checks that a component using the account accessors redraws when a value it has read changes,
 * and stays as it is when another part of the user state changes. Session counts its own draws;
 * Name shows that the store did change.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderScreen } from '@/testing/renderScreen';

import { useProfile, useUserSession } from './accessors';
import { setSessionAction, setUserProfile } from './userSlice';

it('draws a screen again for what it reads, and for nothing else', async () => {
  let drawn = 0;
  const Session = () => {
    drawn += 1;
    return <Text>{useUserSession().isLoggedIn ? 'member' : 'nobody'}</Text>;
  };
  const Name = () => <Text>{useProfile().getSingleFirstName()}</Text>;
  const { store } = await renderScreen(
    <>
      <Session />
      <Name />
    </>,
  );
  // The draws made while mounting don't count, only those that the two dispatches cause.
  drawn = 0;
  act(() => {
    store.dispatch(setUserProfile({ numeroSocio: 7, email: '', nombre: 'Ana María' }));
  });
  expect(screen.getByText('Ana María')).toBeOnTheScreen();
  expect(drawn).toBe(0);
  act(() => {
    store.dispatch(setSessionAction());
  });
  expect(screen.getByText('member')).toBeOnTheScreen();
  expect(drawn).toBe(1);
});
