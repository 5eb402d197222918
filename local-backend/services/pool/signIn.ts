/*
 * Signs members in without the password ever being sent, by the SRP exchange, and renews tokens.
 * `initiateAuth` answers the client's public value with the server's and stores the exchange under
 * a random secret block. `respondToChallenge` takes that exchange out again by its block, checks
 * the client's signature against it and opens a session. A renewal skips the exchange and needs a
 * refresh token whose sign-in has not been revoked.
 */
import { createHash, randomBytes } from 'crypto';

import { type Backend } from '../../backend';
import { countWrongPassword, findAccount, incorrectPassword, isLocked, poolName } from './accounts';
import { invalidParameter, notAuthorized, PoolError } from './errors';
import { type Fields, section, text } from './fields';
import { accessTokens, openSession, readSession } from './sessions';
import { answerExchange, isSigned } from './srp';

const EXCHANGE_LIFE = 3 * 60_000;

export function initiateAuth(backend: Backend, fields: Fields) {
  const flow = text(fields, 'AuthFlow');
  const parameters = section(fields, 'AuthParameters');
  if (flow === 'USER_SRP_AUTH') return startExchange(backend, parameters);
  if (flow === 'REFRESH_TOKEN_AUTH' || flow === 'REFRESH_TOKEN') {
    const { config, state } = backend;
    const token = text(parameters, 'REFRESH_TOKEN');
    const { account, session } = readSession(config, state, token, 'refresh');
    // A renewal returns no new refresh token; the client goes on using the one it has.
    return { AuthenticationResult: accessTokens(config, state, account, session) };
  }
  throw invalidParameter(`${flow} flow not enabled for this client`);
}

function startExchange({ state: { pool } }: Backend, parameters: Fields) {
  const username = text(parameters, 'USERNAME');
  const clientPublic = text(parameters, 'SRP_A');
  const account = findAccount(pool, username);
  // An unknown name is taken through the same steps, so that nobody learns who is a member.
  const verifier = account?.verifier ?? unknownVerifier(username);
  // `BigInt` throws a syntax error on text that is not hexadecimal, so the format is checked
  // first. A multiple of the prime gives no exchange either, and both cases end in the same
  // refusal.
  const exchange = /^[0-9a-f]+$/i.test(clientPublic)
    ? answerExchange(BigInt(`0x${clientPublic}`), verifier)
    : undefined;
  if (!exchange) throw invalidParameter('Invalid SRP_A');

  const secretBlock = randomBytes(64).toString('base64');
  const startedAt = Date.now();
  // Nothing else clears exchanges that a client began and never finished, so each new one sweeps
  // out those older than three minutes. Deleting from a Map while looping over it is allowed.
  for (const [key, other] of pool.exchanges) {
    if (startedAt - other.startedAt > EXCHANGE_LIFE) pool.exchanges.delete(key);
  }
  pool.exchanges.set(secretBlock, { account, exchange, startedAt });
  // The client hashes the password with this name, so it must be the spelling the verifier was
  // made with, not the one just typed.
  const name = account?.username ?? username;
  return {
    ChallengeName: 'PASSWORD_VERIFIER',
    ChallengeParameters: {
      USERNAME: name,
      USER_ID_FOR_SRP: name,
      SALT: verifier.salt.toString(16),
      SRP_B: exchange.serverPublic.toString(16),
      SECRET_BLOCK: secretBlock,
    },
  };
}

/**
 * Derived from the name so that asking twice gives the same salt, as it would for a real account.
 * The 32 hex digits match the 16 random bytes of a real salt.
 */
const unknownVerifier = (username: string) => {
  const digest = createHash('sha256').update(username.toLowerCase()).digest('hex');
  return { salt: BigInt(`0x${digest.slice(0, 32)}`), value: BigInt(`0x${digest}`) };
};

export function respondToChallenge({ config, state }: Backend, fields: Fields) {
  if (text(fields, 'ChallengeName') !== 'PASSWORD_VERIFIER') {
    throw invalidParameter('Only the challenge PASSWORD_VERIFIER is in use');
  }
  const responses = section(fields, 'ChallengeResponses');
  const secretBlock = text(responses, 'PASSWORD_CLAIM_SECRET_BLOCK');
  const started = state.pool.exchanges.get(secretBlock);
  // Removed before anything is checked, so an exchange is good for one answer; a second guess
  // needs a new start.
  state.pool.exchanges.delete(secretBlock);
  if (!started || Date.now() - started.startedAt > EXCHANGE_LIFE) {
    throw notAuthorized('Invalid session for the user.');
  }
  const { account, exchange } = started;
  if (!account) throw incorrectPassword();
  // Stands before the signature check: during a lock even the right password is refused, and a
  // wrong one does not lengthen the lock.
  if (isLocked(account, state.settings.lockSeconds))
    throw notAuthorized('Password attempts exceeded');
  if (account.status === 'RESET_REQUIRED') {
    throw new PoolError('PasswordResetRequiredException', 'Password reset required for the user');
  }

  // The client signs the same parts in the same order, with the secret block as raw bytes and not
  // as base64 text. A change in either makes every signature fail.
  const signed = [
    poolName(config),
    account.username,
    Buffer.from(secretBlock, 'base64'),
    text(responses, 'TIMESTAMP'),
  ];
  if (!isSigned(exchange, signed, text(responses, 'PASSWORD_CLAIM_SIGNATURE'))) {
    countWrongPassword(account);
    throw incorrectPassword();
  }
  account.wrongPasswords.count = 0;
  // Checked after the signature, so only someone with the right password learns that the account
  // is unconfirmed.
  if (account.status === 'UNCONFIRMED') {
    throw new PoolError('UserNotConfirmedException', 'User is not confirmed.');
  }
  return { ChallengeParameters: {}, AuthenticationResult: openSession(config, state, account) };
}
