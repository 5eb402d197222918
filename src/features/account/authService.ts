import { config } from '@/core/config';
import { HttpService, number, readAs, record, text, TokenType } from '@/core/http';
import { memberPool, type MemberSession } from '@/platform/memberPool';

/** "CONFIRMED", "UNCONFIRMED", "RESET_REQUIRED", "UNKNOWN", or what else the account check says. */
export type UserStatus = string;

/** A signed-in user as the member pool gives them. */
export interface PoolUser {
  username: string;
  signInUserSession: MemberSession;
}

const accountCheck = record({
  response: record({ statusCode: number, response: record({ UserStatus: text }) }),
});

/** Everything the account screens ask of the members' accounts. Keeps nothing itself. */
export class AuthService extends HttpService {
  constructor() {
    super(TokenType.NONE, config('COGNITO_BASE_URL'));
  }

  /** Fails with the message "UNKNOWN" for an address without an account. */
  async validateUser(email: string, signal?: AbortSignal): Promise<UserStatus | undefined> {
    // The body alone tells how the check went.
    const { data } = await this.get('/api/users/validate/mail', {
      params: { email },
      signal,
      validateStatus: () => true,
    });
    const { response } = readAs(accountCheck, data);
    if (response?.statusCode === 422) throw new Error('UNKNOWN');
    if (response?.statusCode !== 200) throw data;
    return response.response?.UserStatus;
  }

  async signIn(email: string, password: string, signal?: AbortSignal): Promise<PoolUser> {
    return {
      username: email,
      signInUserSession: await memberPool.signIn(email, password, signal),
    };
  }

  async confirmSIgnIn({ username }: { username: string }, code: string): Promise<PoolUser> {
    return { username, signInUserSession: await memberPool.confirmSignIn(username, code) };
  }

  signUp = ({ email, password }: { email: string; password: string }) =>
    memberPool.signUp(email, password);

  resendSignUp = (email: string) => memberPool.resendSignUp(email);

  confirmSignUp = (email: string, code: string) => memberPool.confirmSignUp(email, code);

  logout = () => memberPool.signOut();

  forgotPassword = (email: string) => memberPool.forgotPassword(email);

  forgotPasswordSubmit = (email: string, code: string, password: string) =>
    memberPool.forgotPasswordSubmit(email, code, password);
}

declare module '@/core/store' {
  interface Services {
    accounts: AuthService;
  }
}
