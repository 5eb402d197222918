import { registerFailureLog, registerMemberSession } from '@/core/http';
import { startRemoteConfig } from '@/core/remoteConfig';
import { createLog } from '@/core/serviceLogger';
import { renewSessionThunk, requestSession } from '@/features/account';
import { memberPool } from '@/platform/memberPool';

import { reportFailure } from '../reportFailure';
import { store } from '../store';

/** What must stand before anything is drawn or asked for. Runs once, when the app's code loads. */
export function setUpProcess() {
  startRemoteConfig().catch(reportFailure('Remote configuration could not be fetched'));

  // Lower layers declare what they need from above; here and in ./neighbours they get it.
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
}
