import { type Config } from '../../config';
import { ACCOUNTS, CODE, PASSWORD, type AccountStatus } from '../../seeds/accounts';
import { notAuthorized, PoolError } from './errors';
import { createVerifier, type Exchange, type Verifier } from './srp';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

type CodeUse = 'sign-up' | 'reset';
const CODE_LIFE: Record<CodeUse, number> = { 'sign-up': 24 * HOUR, reset: HOUR };
const CODES_AN_HOUR = 10;

/** A member's way in. The user name is the e-mail address as it was typed at sign-up. */
export type Account = {
  sub: string;
  username: string;
  status: AccountStatus;
  /** The member has left. What is signed in may still sign out. */
  closed?: true;
  verifier: Verifier;
  attributes: Record<string, string>;
  code?: { use: CodeUse; sentAt: number };
  /** When codes were asked for or tried in vain. */
  codeTries: number[];
  wrongPasswords: { count: number; last: number };
  /** Sign-ins whose tokens a sign-out on all devices revokes. */
  sessions: Set<string>;
};

export type Pool = {
  accounts: Account[];
  /** Sign-ins under way, by their secret block. No account: the name is unknown. */
  exchanges: Map<string, { account?: Account; exchange: Exchange; startedAt: number }>;
  revoked: Set<string>;
  /** The last code "e-mailed" to each address, in lower case. */
  sentCodes: Map<string, string>;
};

/** The pool's id without its region; part of what a password is hashed with. */
export const poolName = ({ AWS_POOL_ID = '' }: Config) => AWS_POOL_ID.split('_')[1] ?? '';

/** Names are not told apart by upper and lower case. */
export const findAccount = (pool: Pool, username: string) =>
  pool.accounts.find(
    ({ username: own, closed }) => !closed && own.toLowerCase() === username.toLowerCase(),
  );

export const newAccount = (
  known: Pick<Account, 'sub' | 'username' | 'status' | 'verifier'>,
): Account => ({
  ...known,
  attributes: { email: known.username },
  codeTries: [],
  wrongPasswords: { count: 0, last: 0 },
  sessions: new Set(),
});

// Making verifiers takes a while, and a reset must not.
const seededVerifiers = new Map<string, Verifier>();

export function seedPool(config: Config): Pool {
  const pool: Pool = {
    accounts: ACCOUNTS.map(({ sub, email, status }) => {
      const verifier =
        seededVerifiers.get(email) ?? createVerifier(poolName(config), email, PASSWORD);
      seededVerifiers.set(email, verifier);
      return newAccount({ sub, username: email, status, verifier });
    }),
    exchanges: new Map(),
    revoked: new Set(),
    sentCodes: new Map(),
  };
  for (const account of pool.accounts) {
    if (account.status === 'UNCONFIRMED') sendCode(pool, account, 'sign-up');
  }
  return pool;
}

/** Each wrong password from the fifth on locks the account, twice as long as the one before. */
export function isLocked(
  { wrongPasswords: { count, last } }: Account,
  firstLockSeconds: number,
): boolean {
  const lock = count < 5 ? 0 : Math.min(2 ** (count - 5) * firstLockSeconds * 1000, 15 * MINUTE);
  return Date.now() < last + lock;
}

export function countWrongPassword(account: Account) {
  const { count, last } = account.wrongPasswords;
  const now = Date.now();
  account.wrongPasswords = { count: now - last > 15 * MINUTE ? 1 : count + 1, last: now };
}

function countCodeTry(account: Account) {
  const now = Date.now();
  account.codeTries = account.codeTries.filter(time => now - time < HOUR);
  if (account.codeTries.length >= CODES_AN_HOUR) {
    throw new PoolError(
      'LimitExceededException',
      'Attempt limit exceeded, please try after some time.',
    );
  }
  account.codeTries.push(now);
}

export function sendCode(pool: Pool, account: Account, use: CodeUse) {
  countCodeTry(account);
  account.code = { use, sentAt: Date.now() };
  pool.sentCodes.set(account.username.toLowerCase(), CODE);
}

export const expiredCode = () =>
  new PoolError('ExpiredCodeException', 'Invalid code provided, please request a code again.');

/** Uses the code up, or says what is wrong with it. */
export function spendCode(account: Account, use: CodeUse, code: string) {
  countCodeTry(account);
  const sent = account.code;
  if (sent?.use !== use || Date.now() - sent.sentAt > CODE_LIFE[use]) throw expiredCode();
  if (code !== CODE) {
    throw new PoolError(
      'CodeMismatchException',
      'Invalid verification code provided, please try again.',
    );
  }
  account.code = undefined;
  account.codeTries = [];
}

export const incorrectPassword = () => notAuthorized('Incorrect username or password.');
