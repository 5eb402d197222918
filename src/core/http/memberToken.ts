import { REQUEST_TIMEOUT } from './constants';

export interface MemberSession {
  /** Fails when nobody is signed in. */
  current: () => Promise<{ accessToken: string; isValid: boolean }>;
  /**
   * Gets new tokens from the member pool and confirms the session. Requests made on the way
   * go out as soon as `current` gives the new access token.
   */
  renew: () => Promise<{ accessToken: string }>;
}

let session: MemberSession | undefined;
let renewal: { of: string; accessToken: Promise<string> } | undefined;

/** The account feature's session, which the shell registers at start. */
export function registerMemberSession(memberSession: MemberSession) {
  session = memberSession;
  renewal = undefined;
}

function renew(from: MemberSession, expired: string) {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_resolve, reject) => {
    const fail = () => reject(new Error('The member session took too long to renew'));
    timer = setTimeout(fail, REQUEST_TIMEOUT);
  });
  const accessToken = Promise.race([from.renew(), tooLate])
    .then(renewed => renewed.accessToken)
    .finally(() => {
      clearTimeout(timer);
      renewal = undefined;
    });
  renewal = { of: expired, accessToken };
  return accessToken;
}

export async function memberToken(): Promise<string> {
  if (!session) throw new Error('No member session is registered');
  const { accessToken, isValid } = await session.current();
  if (isValid) return accessToken;
  if (!renewal) return renew(session, accessToken);
  // A token other than the expired one, while the renewal still runs: the renewal's own request,
  // which would wait for itself.
  return renewal.of === accessToken ? renewal.accessToken : accessToken;
}
