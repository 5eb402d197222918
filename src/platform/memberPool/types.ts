export interface PoolSettings {
  region: string;
  userPoolId: string;
  userPoolWebClientId: string;
  /** Another address than the region's own, for a local pool. */
  endpoint?: string;
  /** How long to wait for each answer, in milliseconds. */
  requestTimeout: number;
}

/** The pool's own session object, as its client gives it. */
export interface MemberSession {
  isValid: () => boolean;
  getAccessToken: () => { getJwtToken: () => string; payload: Record<string, unknown> };
}

/** The user name of every call is the e-mail address. Failures carry the pool's `code` and `message`. */
export interface MemberPool {
  configure: (settings: PoolSettings) => void;
  currentUserInfo: () => Promise<{ username: string } | undefined>;
  /** The session as the device holds it, renewed when it has run out; fails when nobody is signed in. */
  currentSession: () => Promise<MemberSession>;
  /** The same with new tokens, for when a back end has refused those that the device holds. */
  newSession: () => Promise<MemberSession>;
  /** The device forgets any other member first. Called off by the signal, it fails at once and leaves nobody signed in. */
  signIn: (email: string, password: string, signal?: AbortSignal) => Promise<MemberSession>;
  /** Answers the code that a sign-in asked for, which failed with the code "MFA_REQUIRED". */
  confirmSignIn: (email: string, code: string) => Promise<MemberSession>;
  setAttribute: (name: string, value: string) => Promise<void>;
  /** The device forgets the member, whether or not the pool can be reached. */
  signOut: () => Promise<void>;
  signUp: (email: string, password: string) => Promise<void>;
  /** "SUCCESS" once the address is confirmed. */
  confirmSignUp: (email: string, code: string) => Promise<string>;
  resendSignUp: (email: string) => Promise<void>;
  forgotPassword: (email: string) => Promise<void>;
  forgotPasswordSubmit: (email: string, code: string, password: string) => Promise<string>;
}
