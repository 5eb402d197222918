/*
 * Checks how the level in the app context follows the profile in the store as records and members
 * change.
 */
import { act } from '@testing-library/react-native';

import { useAppContextProvider } from '@/core/appContext';
import { setUserProfile } from '@/features/account';
import { renderScreen } from '@/testing/renderScreen';

it('tells a member’s way to another level, never from one member’s to the next', async () => {
  const ana = { numeroSocio: 1, email: 'ana@example.com', tierLevel: 'Bronce' };
  let shown = {};
  // Draws nothing; each render copies the context's values out for the test to compare.
  const Probe = () => {
    const { userLevel, levelUp } = useAppContextProvider();
    shown = { userLevel, levelUp };
    return null;
  };
  const { store } = await renderScreen(<Probe />, { member: ana });
  expect(shown).toEqual({ userLevel: 'bronze', levelUp: false });
  act(() => void store.dispatch(setUserProfile({ ...ana, tierLevel: 'Plata' })));
  expect(shown).toEqual({ userLevel: 'silver', levelUp: true });

  const eva = { numeroSocio: 2, email: 'eva@example.com', tierLevel: 'Oro' };
  // Silver to gold, but under another member number, so it counts as no step.
  act(() => void store.dispatch(setUserProfile(eva)));
  expect(shown).toEqual({ userLevel: 'gold', levelUp: false });
  // A new member without a level must clear both values, or Eva's gold would stay.
  act(() => void store.dispatch(setUserProfile({ numeroSocio: 3, email: 'leo@example.com' })));
  expect(shown).toEqual({ userLevel: undefined, levelUp: undefined });
});
