/*
 * Runs the offline middleware in a real store whose network check is mocked. Each case dispatches
 * a bare action type, lets the pending promises settle and then reads whether the modal opened.
 */
import { configureStore } from '@reduxjs/toolkit';

import { isConnected } from '@/platform/network';

import { hideModal, noInternetConnectionMiddleware, utilsSlice } from '.';

jest.mock('@/platform/network', () => ({ isConnected: jest.fn() }));
const connection = jest.mocked(isConnected);

/**
 * The slice's reducer is the root here, so the flag is read from the state itself and not from
 * under `utils`.
 */
const setUp = () =>
  configureStore({
    reducer: utilsSlice.reducer,
    middleware: defaults => defaults().concat(noInternetConnectionMiddleware),
  });

it.each([
  ['cms/getCmsData/pending', true],
  ['cms/getCmsData/fulfilled', false],
  ['auth/signIn/pending', false],
  ['user/changeFavoriteBrand/pending', false],
  ['analytics/scheduledTime/pending', false],
  ['restaurantsCarta/getRestaurants/pending', false],
  ['restaurantsCarta/getRestaurant/pending', true],
  ['termsConditions/getTermsConditionsThunk/pending', false],
  ['termsConditions/getTermsTADThunk/pending', true],
])('offline, %s opens the modal: %s', async (type, opens) => {
  // A check that fails must count as offline, just like the answer false.
  for (const answer of [Promise.resolve(false), Promise.reject(new Error('unknown'))]) {
    connection.mockReturnValueOnce(answer);
    // Quiet types never ask for the answer, so the rejected promise gets a handler here.
    answer.catch(() => undefined);
    const store = setUp();
    store.dispatch({ type });
    await new Promise(process.nextTick);
    expect(store.getState().modalConnection).toBe(opens);
    store.dispatch(hideModal());
    expect(store.getState().modalConnection).toBe(false);
    // Drops the answer that a quiet type left queued, which the next round would otherwise receive
    // first.
    connection.mockReset();
  }
});

it('leaves the modal alone while connected', async () => {
  connection.mockResolvedValue(true);
  const store = setUp();
  store.dispatch({ type: 'cms/getCmsData/pending' });
  await new Promise(process.nextTick);
  expect(store.getState().modalConnection).toBe(false);
});
