export interface PoolSettings {
  region: string;
  userPoolId: string;
  userPoolWebClientId: string;
  /** Another address than the region's own, for a local pool. */
  endpoint?: string;
}

/** The pool's own session object, as its client gives it. */
export interface MemberSession {
  isValid: () => boolean;
  getAccessToken: () => { getJwtToken: () => string; payload: Record<string, unknown> };
}

export interface MemberPool {
  configure: (settings: PoolSettings) => void;
  currentUserInfo: () => Promise<{ username: string } | undefined>;
  /** The session as the device holds it, renewed when it has run out; fails when nobody is signed in. */
  currentSession: () => Promise<MemberSession>;
  signIn: (email: string, password: string) => Promise<MemberSession>;
  setAttribute: (name: string, value: string) => Promise<void>;
  signOut: () => Promise<void>;
}
