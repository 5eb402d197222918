/*
 * Issues and reads the tokens of signed-in members. `openSession` starts a sign-in under a fresh
 * id, notes it on the account and puts it in the tokens as `origin_jti`; `accessTokens` also
 * serves renewals, which keep that id. Reading goes the other way, from token to account and
 * sign-in id, and `readSession` then looks the id up in the pool's revoked set.
 */
import { randomUUID } from 'crypto';

import { type Config } from '../../config';
import { type State } from '../../state';
import { hasEnded, readToken, signToken, tokenKey } from '../../tokens';
import { type Account } from './accounts';
import { notAuthorized } from './errors';

type Use = 'access' | 'refresh';
const NAMES: Record<Use, string> = { access: 'Access Token', refresh: 'Refresh Token' };

/** Tokens of one sign-in share `origin_jti`, by which it is revoked. */
export function openSession(config: Config, state: State, account: Account) {
  const session = randomUUID();
  // Lets a sign-out on all devices find this sign-in later.
  account.sessions.add(session);
  const refresh = { token_use: 'refresh', sub: account.sub, origin_jti: session };
  return {
    ...accessTokens(config, state, account, session),
    RefreshToken: signToken(
      refresh,
      state.settings.refreshTokenSeconds,
      tokenKey(config, 'member'),
    ),
  };
}

export function accessTokens(config: Config, state: State, account: Account, session: string) {
  const { memberTokenSeconds } = state.settings;
  const key = tokenKey(config, 'member');
  // The sign-in id is handed in and not made here; a new one at renewal would let the renewed
  // tokens outlive a sign-out.
  const common = {
    sub: account.sub,
    iss: `https://cognito-idp.${config.AWS_REGION}.amazonaws.com/${config.AWS_POOL_ID}`,
    origin_jti: session,
    auth_time: Math.floor(Date.now() / 1000),
  };
  // Access and id token name the app and the user in different claims, and `token_use` tells them
  // apart when they are read.
  const access = {
    ...common,
    token_use: 'access',
    client_id: config.AWS_WEB_CLIENT_ID,
    username: account.username,
    scope: 'aws.cognito.signin.user.admin',
    jti: randomUUID(),
  };
  const id = {
    ...common,
    token_use: 'id',
    aud: config.AWS_WEB_CLIENT_ID,
    'cognito:username': account.username,
    email: account.attributes.email,
    email_verified: account.status !== 'UNCONFIRMED',
    jti: randomUUID(),
  };
  return {
    AccessToken: signToken(access, memberTokenSeconds, key),
    IdToken: signToken(id, memberTokenSeconds, key),
    ExpiresIn: memberTokenSeconds,
    TokenType: 'Bearer',
  };
}

/** Whose token it is and which sign-in it comes from, also after that was revoked. */
export function identify(config: Config, state: State, token: string, use: Use) {
  const claims = readToken(token, tokenKey(config, 'member'));
  // Searches by `sub` and includes closed accounts, so that a member who has left can still sign
  // out. A token of the wrong use finds no account and counts as invalid.
  const account =
    claims?.token_use === use && state.pool.accounts.find(({ sub }) => sub === claims.sub);
  if (!account) throw notAuthorized(`Invalid ${NAMES[use]}`);
  // Comes after the check for validity, so a forged or foreign token is called invalid, not
  // expired.
  if (hasEnded(claims)) throw notAuthorized(`${NAMES[use]} has expired`);
  return { account, session: String(claims.origin_jti) };
}

/** As `identify`, but only while the sign-in holds. */
export function readSession(config: Config, state: State, token: string, use: Use) {
  const found = identify(config, state, token, use);
  if (state.pool.revoked.has(found.session)) {
    throw notAuthorized(`${NAMES[use]} has been revoked`);
  }
  return found;
}
