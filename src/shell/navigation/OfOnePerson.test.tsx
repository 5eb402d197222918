/*
 * Checks that a member's screen, brought back from history for another member, is passed by only
 * once it is in front.
 */
import { useRoute } from '@react-navigation/native';
import { act } from '@testing-library/react-native';

import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { renderScreen, signIn, signOut } from '@/testing/renderScreen';

import { OfOnePerson } from './OfOnePerson';

const Booking = () => <OfOnePerson route={useRoute()}>{null}</OfOnePerson>;

it('leads the next member past what lies behind another screen, on to the home', async () => {
  const { store, route } = await renderScreen(<Booking />, {
    route: SCREEN_NAMES.RESERVE_CONFIRMATION,
    params: { code: '482913' },
    member: { numeroSocio: 1, email: 'ana@example.com' },
  });
  act(() => navigate(SCREEN_NAMES.ABOUT));
  // Holds the booking under ABOUT with its route key, by which the opener, member 1, is
  // remembered.
  const left = navigationRef.getRootState()!;
  act(() => {
    signOut(store);
    navigationRef.reset({ routes: [{ name: SCREEN_NAMES.HOME }] });
    signIn(store, { numeroSocio: 2, email: 'gema@example.com' });
  });

  // As a browser's way back does.
  act(() => navigationRef.reset(left));
  // The booking lies behind, so it stays put; going back focuses it, and it hands on to the home.
  expect(route()?.name).toBe(SCREEN_NAMES.ABOUT);
  act(() => navigationRef.goBack());
  expect(route()?.name).toBe(SCREEN_NAMES.HOME);
});
