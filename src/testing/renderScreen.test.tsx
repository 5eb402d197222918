/*
 * Checks that a service call without a fake rejects with a message naming it, both where the
 * service has other fakes and where it has none, while a faked call still answers.
 */
import { act } from '@testing-library/react-native';

import { useLoad } from '@/core/loading';

import { renderHookIn } from './renderScreen';

it('lets nothing out that a test has no fake for', async () => {
  const getRestaurantById = async () => ({ marca: '10' });
  const { result } = renderHookIn(
    () => [
      useLoad(({ restaurants }) => restaurants.getRestaurantById('1'), []).load,
      useLoad(({ restaurants }) => restaurants.get('/stores'), []).load,
      useLoad(({ members }) => members.findMember('ana@example.com'), []).load,
    ],
    { services: { restaurants: { getRestaurantById } } },
  );
  // Lets the promises settle and the hook draw again before the results are read.
  await act(async () => undefined);
  expect(result.current).toMatchObject([
    { data: { marca: '10' } },
    { error: { message: 'The test has no fake for restaurants.get' } },
    { error: { message: 'The test has no fake for members.findMember' } },
  ]);
});
