/*
 * Renders two account screens, lets an operation behind each one fail, and presses the buttons in
 * turn to prove that the failure leaves a way on. Each test ends by checking the route that was
 * reached and what the store holds by then.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { SCREEN_NAMES } from '@/core/navigation';
import { memberPool } from '@/platform/memberPool';
import { renderScreen } from '@/testing/renderScreen';

import { FavoriteBrandScreen } from './FavoriteBrandScreen';
import { SignUpCodeScreen } from './signUp';

// Screen views of a development build.
beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

/** An error comes a little after its failure. */
const PATIENCE = { timeout: 3000 };
/**
 * Waits for the button instead of taking it at once, because those that follow a failure appear
 * with a delay. No match within 3000 ms fails the test.
 */
const press = async (name: string) =>
  userEvent.press(await screen.findByRole('button', { name }, PATIENCE));

it('a favourite brand that can’t be saved keeps no member from the home', async () => {
  const eva = { numeroSocio: 7, email: 'eva@example.com', BBLLVelari: true };
  const { store, route } = await renderScreen(<FavoriteBrandScreen />, {
    route: SCREEN_NAMES.FAVORITE_BRAND,
    member: eva,
  });
  // Has to stand before the first press: the way out may not be on offer until saving has failed.
  expect(screen.queryByRole('button', { name: 'Continuar sin guardar' })).toBeNull();
  await press('Pellini');
  await press('Entendido');
  await press('Continuar sin guardar');
  expect(route()?.name).toBe(SCREEN_NAMES.VELARI);
  // The chosen brand is shown although it could not be saved.
  expect(store.getState().configuration.theme).toBe('Pellini');
});

it('a new member whose session can’t be confirmed may go on without it', async () => {
  const signOut = jest.spyOn(memberPool, 'signOut');
  const { store, route } = await renderScreen(<SignUpCodeScreen />, {
    route: SCREEN_NAMES.SIGNUP_CODE,
    state: { auth: { signUp: { email: 'eva@example.com', signedUp: true } } },
  });
  await press('Comenzar');
  await press('Entendido');
  await press('Continuar sin iniciar sesión');
  expect(route()?.name).toBe(SCREEN_NAMES.WELCOME);
  // The address and the `signedUp` flag preset above must be gone.
  expect(store.getState().auth.signUp).toEqual({});
  // Nor does the next start sign them in.
  expect(signOut).toHaveBeenCalled();
});
