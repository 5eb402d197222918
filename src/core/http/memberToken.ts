import { claimsOf } from './base64';
import { REQUEST_TIMEOUT } from './constants';

export interface MemberSession {
  /** Fails when nobody is signed in. */
  current: () => Promise<{ accessToken: string; isValid: boolean }>;
  /**
   * Gets new tokens from the member pool and confirms the session. Requests made on the way
   * go out as soon as `current` gives the new access token. `isRefused`: a back end doesn't take the
   * old ones, whatever this phone's clock says.
   */
  renew: (isRefused: boolean) => Promise<{ accessToken: string }>;
}

let session: MemberSession | undefined;
let refused: string | undefined;
let renewal: { of: string; accessToken: Promise<string> } | undefined;

/** The account feature's session, which the shell registers at start. */
export function registerMemberSession(memberSession: MemberSession) {
  session = memberSession;
  renewal = undefined;
}

/** A back end doesn't take the token. */
export const refuseMemberToken = (token: string) => {
  refused = token;
};

function renew(from: MemberSession, expired: string) {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_resolve, reject) => {
    const fail = () => reject(new Error('The member session took too long to renew'));
    timer = setTimeout(fail, REQUEST_TIMEOUT);
  });
  const accessToken = Promise.race([from.renew(expired === refused), tooLate])
    .then(renewed => renewed.accessToken)
    .finally(() => {
      clearTimeout(timer);
      renewal = undefined;
    });
  renewal = { of: expired, accessToken };
  return accessToken;
}

/** `former`: what the request has gone out with before. It is not repeated in another member's name. */
export async function memberToken(former?: string): Promise<string> {
  const token = await validToken();
  if (former && claimsOf(former).sub !== claimsOf(token).sub)
    throw { code: 'SESSION_REPLACED', message: 'Another member has signed in' };
  return token;
}

async function validToken() {
  if (!session) throw new Error('No member session is registered');
  const { accessToken, isValid } = await session.current();
  if (isValid && accessToken !== refused) return accessToken;
  if (!renewal) return renew(session, accessToken);
  // A token other than the expired one, while the renewal still runs: the renewal's own request,
  // which would wait for itself.
  return renewal.of === accessToken ? renewal.accessToken : accessToken;
}
