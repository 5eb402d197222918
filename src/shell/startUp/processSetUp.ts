import { Platform } from 'react-native';

import { registerNeighbours } from '@/Components/neighbours';
import { config } from '@/core/config';
import { registerFailureLog, registerMemberSession } from '@/core/http';
import { startRemoteConfig } from '@/core/remoteConfig';
import { createLog } from '@/core/serviceLogger';
import { renewSessionThunk, requestSession, useUserSession } from '@/features/account';
import { useMemberQR } from '@/features/club/card';
import { useShoppingCart, useTAD } from '@/features/ordering';
import { useMenuFiltersNew } from '@/features/menu';
import { useReservation } from '@/features/reservations';
import { GeocodingService } from '@/features/restaurants';
import { memberPool } from '@/platform/memberPool';

import { reportFailure } from '../reportFailure';
import { store } from '../store';

/** What must stand before anything is drawn or asked for. Runs once, when the app's code loads. */
export function setUpProcess() {
  startRemoteConfig().catch(reportFailure('Remote configuration could not be fetched'));

  const edition = config('APP_ORIGEN') === 'kiro' ? 'KIRO' : 'DORRELS';
  const platform = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';
  GeocodingService.init(config(`GEOCODE_${edition}_${platform}`));

  // Lower layers declare what they need from above; here they get it.
  registerFailureLog(entry => store.dispatch(createLog(entry)));
  registerMemberSession({
    current: async () => {
      const session = await store.dispatch(requestSession());
      return { accessToken: session.getAccessToken().getJwtToken(), isValid: session.isValid() };
    },
    renew: async () => {
      await memberPool.setAttribute('custom:refresh', String(Date.now()));
      const { session } = await store.dispatch(renewSessionThunk()).unwrap();
      return { accessToken: session.getAccessToken().getJwtToken() };
    },
  });
  registerNeighbours({
    useQR: useMemberQR,
    useMenuFiltersNew,
    useReservation,
    useShoppingCart: () => useShoppingCart('basketId', 'ispendingCart', 'errorUpdate'),
    useTAD,
    useUserSession,
  });
}
