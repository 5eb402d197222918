import { registerFailureLog, registerMemberSession } from '@/core/http';
import { startRemoteConfig } from '@/core/remoteConfig';
import { createLog } from '@/core/serviceLogger';
import { renewSession, requestSession } from '@/features/account';
import { memberPool, type MemberSession } from '@/platform/memberPool';
import { followOtherWindows } from '@/platform/memberPool/otherWindows';

import { reportFailure } from '../reportFailure';
import { store } from '../store';

const tokenOf = (session: MemberSession) => ({
  accessToken: session.getAccessToken().getJwtToken(),
  isValid: session.isValid(),
});

/** What must stand before anything is drawn or asked for. Runs once, when the app's code loads. */
export function setUpProcess() {
  startRemoteConfig().catch(reportFailure('Remote configuration could not be fetched'));

  followOtherWindows(() => !!store.getState().user.isLoggedIn);

  // Lower layers declare what they need from above; here and in ./neighbours they get it.
  registerFailureLog(entry => store.dispatch(createLog(entry)));
  registerMemberSession({
    current: async () => tokenOf(await store.dispatch(requestSession())),
    renew: async isRefused => {
      const renewed = isRefused ? requestSession(memberPool.newSession) : renewSession();
      return tokenOf(await store.dispatch(renewed));
    },
  });
}
