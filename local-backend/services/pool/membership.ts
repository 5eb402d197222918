/*
 * Takes members through sign-up, confirmation and password reset, and filters what they may change
 * about themselves. Sign-up stores an unconfirmed account and sends a code, which `confirmSignUp`
 * spends; a reset runs the same way through `forgotPassword` and `confirmForgotPassword`. Accounts
 * are changed in place in the shared pool, after the checks have passed, so a refused request
 * leaves status and password as they were.
 */
import { randomUUID } from 'crypto';

import { type Backend } from '../../backend';
import { expiredCode, findAccount, newAccount, poolName, sendCode, spendCode } from './accounts';
import { invalidParameter, notAuthorized, PoolError } from './errors';
import { type Fields, isRecord, text } from './fields';
import { createVerifier } from './srp';

const delivery = (email: string) => ({
  AttributeName: 'email',
  DeliveryMedium: 'EMAIL',
  Destination: email.replace(/^(.).*@(.).*$/, '$1***@$2***'),
});

/**
 * The order matters, as the first broken rule is the one reported. The `s` flag lets line breaks
 * count towards the length.
 */
const PASSWORD_RULES: [RegExp, string][] = [
  [/^.{8,}$/s, 'Password not long enough'],
  [/[a-z]/, 'Password must have lowercase characters'],
  [/[A-Z]/, 'Password must have uppercase characters'],
  [/[0-9]/, 'Password must have numeric characters'],
  [/[^a-zA-Z0-9\s]/, 'Password must have symbol characters'],
];

/**
 * The user name goes into the hash as it is spelled here, so callers must pass the spelling that
 * the account keeps. Another case of letters would give a verifier that no sign-in matches.
 */
function verifierFor({ config }: Backend, username: string, password: string) {
  const broken = PASSWORD_RULES.find(([rule]) => !rule.test(password));
  if (broken) {
    throw new PoolError(
      'InvalidPasswordException',
      `Password did not conform with policy: ${broken[1]}`,
    );
  }
  return createVerifier(poolName(config), username, password);
}

export function signUp(backend: Backend, fields: Fields) {
  const { pool } = backend.state;
  const username = text(fields, 'Username');
  if (!/^[^\s@]+@[^\s@]+$/.test(username)) throw invalidParameter('Username should be an email.');
  const verifier = verifierFor(backend, username, text(fields, 'Password'));
  // `findAccount` skips closed accounts, so the address of a member who has left can sign up
  // again.
  if (findAccount(pool, username)) {
    throw new PoolError('UsernameExistsException', 'User already exists');
  }
  const account = newAccount({ sub: randomUUID(), username, status: 'UNCONFIRMED', verifier });
  pool.accounts.push(account);
  sendCode(pool, account, 'sign-up');
  return {
    UserConfirmed: false,
    UserSub: account.sub,
    CodeDeliveryDetails: delivery(username),
  };
}

export function confirmSignUp({ state: { pool } }: Backend, fields: Fields) {
  const account = findAccount(pool, text(fields, 'Username'));
  // An unknown name gets the same answer as an expired code, which does not reveal that there is
  // no such account.
  if (!account) throw expiredCode();
  if (account.status !== 'UNCONFIRMED') {
    throw notAuthorized(`User cannot be confirmed. Current status is ${account.status}`);
  }
  // Throws on a wrong or expired code, so the status below changes only once the code is spent.
  spendCode(account, 'sign-up', text(fields, 'ConfirmationCode'));
  account.status = 'CONFIRMED';
  return {};
}

export function resendCode({ state: { pool } }: Backend, fields: Fields) {
  const username = text(fields, 'Username');
  const account = findAccount(pool, username);
  if (account && account.status !== 'UNCONFIRMED') {
    throw invalidParameter('User is already confirmed.');
  }
  // Sending again restarts the code's life and counts towards the hourly limit. An unknown name
  // sends nothing but gets the same answer as an unconfirmed account.
  if (account) sendCode(pool, account, 'sign-up');
  return { CodeDeliveryDetails: delivery(username) };
}

export function forgotPassword({ state: { pool } }: Backend, fields: Fields) {
  const username = text(fields, 'Username');
  const account = findAccount(pool, username);
  // An unconfirmed account is turned away because its address was never proved, and a code sent
  // there could not be relied on.
  if (account?.status === 'UNCONFIRMED') {
    throw invalidParameter(
      'Cannot reset password for the user as there is no registered/verified email or phone_number',
    );
  }
  if (account) sendCode(pool, account, 'reset');
  return { CodeDeliveryDetails: delivery(username) };
}

export function confirmForgotPassword(backend: Backend, fields: Fields) {
  const account = findAccount(backend.state.pool, text(fields, 'Username'));
  if (!account) throw expiredCode();
  // Made before the code is spent, so that a password against the rules does not use the code up.
  // It takes the stored user name, not the one typed in this request.
  const verifier = verifierFor(backend, account.username, text(fields, 'Password'));
  spendCode(account, 'reset', text(fields, 'ConfirmationCode'));
  account.verifier = verifier;
  account.status = 'CONFIRMED';
  // Lifts a lock at once, since a count below five does not lock.
  account.wrongPasswords.count = 0;
  return {};
}

/** What a member may write; the rest of an account is the pool's. */
const WRITABLE = ['custom:refresh'];

/**
 * Returns the changes or throws, so one forbidden name refuses the whole request and nothing is
 * written. Entries that are not objects are dropped, and of two entries with the same name the
 * last one counts.
 */
export function changedAttributes(fields: Fields): Record<string, string> {
  const list = fields.UserAttributes;
  if (!Array.isArray(list)) throw invalidParameter('Missing required parameter UserAttributes');
  const pairs = list.filter(isRecord).map(item => [text(item, 'Name'), text(item, 'Value')]);
  if (pairs.some(([name = '']) => !WRITABLE.includes(name))) {
    throw notAuthorized('A client attempted to write unauthorized attribute');
  }
  return Object.fromEntries(pairs);
}
