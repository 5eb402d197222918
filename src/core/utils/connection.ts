import { isAction, type Middleware } from '@reduxjs/toolkit';

import { isConnected } from '@/platform/network';

import { showNoConnectionModal } from './slice';

// Operations that tell of a missing connection themselves, or that need none.
const QUIET = [
  'auth/',
  'user/',
  'analytics/',
  'restaurantsCarta/getRestaurants',
  'termsConditions/getTermsConditionsThunk',
];

/** Opens the connection-error modal when an operation starts while the device is offline. */
export const noInternetConnectionMiddleware: Middleware =
  ({ dispatch }) =>
  next =>
  action => {
    if (
      isAction(action) &&
      action.type.endsWith('/pending') &&
      !QUIET.some(prefix => action.type.startsWith(prefix))
    ) {
      isConnected()
        .catch(() => false)
        .then(connected => {
          if (!connected) dispatch(showNoConnectionModal());
        });
    }
    return next(action);
  };
