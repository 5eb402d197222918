/*
 * Checks when a screen is drawn again while others cover it. The Keyword probe logs its drawings
 * and its focus, start mounts it under real navigation with a store, and since runs one step and
 * returns only the drawings that step caused. An opaque screen on top must hold back store
 * changes; a transparent one must not.
 */
import { NavigationContainer, useFocusEffect, useIsFocused } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { useCallback, useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { setFilters } from '@/features/restaurants/slice';
import { storeIn } from '@/testing/renderScreen';

import { navigatorProps } from './navigatorProps';
import { Stack } from './stack';

const drawn: string[] = [];
const told: string[] = [];
/**
 * Lets a test change the probe's own state from outside, which tells that case from a change in
 * the store.
 */
const own: { type?: (text: string) => void } = {};

function Keyword() {
  const keyword = useAppSelector(state => state.restaurants.filters.keyword);
  const isFocused = useIsFocused();
  const [typed, setTyped] = useState('');
  useEffect(() => void (own.type = setTyped), []);
  drawn.push(`${keyword}${typed} ${isFocused ? 'in front' : 'behind'}`);
  useFocusEffect(useCallback(() => void told.push(keyword), [keyword]));
  return null;
}

function start() {
  const store = storeIn();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator {...navigatorProps}>
          <Stack.Screen name={SCREEN_NAMES.HOME} component={Keyword} />
          <Stack.Screen name={SCREEN_NAMES.ABOUT}>{() => null}</Stack.Screen>
          <Stack.Screen
            name={SCREEN_NAMES.SLIDER_DETAIL}
            options={{ presentation: 'transparentModal' }}
          >
            {() => null}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const search = (keyword: string) => act(() => void store.dispatch(setFilters({ keyword })));
  const since = async (step: () => unknown) => {
    // Emptied in place, since the probe writes to these same arrays; the copy below outlives the
    // next step.
    drawn.length = told.length = 0;
    await act(async () => void step());
    return [...drawn];
  };
  return { search, since };
}

it('draws a covered screen for its own state only, and once when it comes back', async () => {
  const { search, since } = start();
  search('a');
  await since(() => navigate('ABOUT'));
  expect(await since(() => ['b', 'c'].forEach(search))).toEqual([]);
  // Its own state still draws it, and that drawing picks up 'c', the last keyword it wasn't drawn
  // for.
  expect(await since(() => own.type?.('!'))).toEqual(['c! behind']);
  search('d');
  // One drawing brings both 'd' and the focus; a second would mean that the old keyword showed
  // first.
  expect(await since(() => navigationRef.goBack())).toEqual(['d! in front']);
  expect(told).toEqual(['d']);
  expect(await since(() => search('e'))).toEqual(['e! in front']);
});

it('goes on drawing a screen that shows behind a sheet', async () => {
  const { search, since } = start();
  await since(() => navigate('SLIDER_DETAIL', { content: {} as never }));
  expect(await since(() => search('b'))).toEqual(['b behind']);
});
