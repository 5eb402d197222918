import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { configurationReducer } from '@/theme';

import { useProfile, useUserSession } from './accessors';
import { setSessionAction, setUserProfile, userSlice } from './userSlice';

it('draws a screen again for what it reads, and for nothing else', () => {
  const store = configureStore({
    reducer: { user: userSlice.reducer, configuration: configurationReducer },
  });
  let drawn = 0;
  const Session = () => {
    drawn += 1;
    return <Text>{useUserSession().isLoggedIn ? 'member' : 'nobody'}</Text>;
  };
  const Name = () => <Text>{useProfile().getSingleFirstName()}</Text>;
  render(
    <Provider store={store}>
      <Session />
      <Name />
    </Provider>,
  );

  act(() => {
    store.dispatch(setUserProfile({ numeroSocio: 7, email: '', nombre: 'Ana María' }));
  });
  expect(screen.getByText('Ana María')).toBeOnTheScreen();
  expect(drawn).toBe(1);
  act(() => {
    store.dispatch(setSessionAction());
  });
  expect(screen.getByText('member')).toBeOnTheScreen();
  expect(drawn).toBe(2);
});
