/*
 * Checks that the start screen ends at its retry button, and not in the app, when a session comes
 * and goes during the member lookup.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { memberPool } from '@/platform/memberPool';
import { renderScreen, signIn, signOut } from '@/testing/renderScreen';

import { MemberStart } from './MemberStart';

it('offers another try when the session ends while it is being looked up', async () => {
  // Replaced once findMember is called, so that the test decides when the lookup is answered.
  let answer = () => {};
  const ana = { numeroSocio: 1, email: 'ana@example.com' };
  jest.spyOn(memberPool, 'currentUserInfo').mockResolvedValue({ username: ana.email });
  jest.spyOn(memberPool, 'currentSession').mockResolvedValue({} as never);
  const findMember = () => new Promise<typeof ana>(resolve => (answer = () => resolve(ana)));
  const { store } = await renderScreen(
    <MemberStart>
      <Text>Inicio</Text>
    </MemberStart>,
    { services: { members: { findMember } } },
  );
  // Both happen while the lookup is still pending, so its late answer belongs to a session that
  // has ended.
  act(() => {
    signIn(store, ana);
    signOut(store);
  });
  await act(async () => answer());
  expect(await screen.findByText('Volver a intentar')).toBeOnTheScreen();
});
