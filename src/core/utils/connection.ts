import { isAction, type Middleware, type UnknownAction } from '@reduxjs/toolkit';

import { isConnected } from '@/platform/network';

import type { AppThunk } from '../store';
import { showNoConnectionModal } from './slice';

// Operations that tell of a missing connection themselves, or that need none.
const QUIET = [
  'auth/',
  'user/',
  'analytics/',
  'menus/refresh',
  'ecommerceAuth/',
  'shoppingCart/get',
  'orders/',
  'payment/',
  'restaurantsCarta/getRestaurants',
  'tickets/',
  'termsConditions/getTermsConditionsThunk',
];

const isOnline = () => isConnected().catch(() => false);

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
      void isOnline().then(online => {
        if (!online) dispatch(showNoConnectionModal());
      });
    }
    return next(action);
  };

/**
 * Opens an operation's own error dialog. Offline the connection-error modal, which may be open
 * already, tells everything: one failure opens one dialog.
 */
export const showFailure =
  (ownDialog: UnknownAction): AppThunk<Promise<void>> =>
  async dispatch => {
    dispatch((await isOnline()) ? ownDialog : showNoConnectionModal());
  };
