import { type FastifyRequest } from 'fastify';

import { type Config } from './config';
import { Refusal } from './refusal';
import { type Account } from './services/pool/accounts';
import { PoolError } from './services/pool/errors';
import { readSession } from './services/pool/sessions';
import { type Member } from './seeds/members';
import { memberByEmail, type State } from './state';
import { hasEnded, readToken, tokenKey } from './tokens';

/** Who may call a route; for its `preHandler`. */
export const callers = (config: Config, state: State) => ({
  /** The app itself, with its own token behind the scheme word. */
  app: async ({ headers }: FastifyRequest) => {
    const [scheme, token = ''] = (headers.authorization ?? '').split(' ');
    const claims = scheme === 'Bearer' && readToken(token, tokenKey(config, 'service'));
    if (!claims) throw new Refusal(401, 'The service token is missing or not valid');
    if (hasEnded(claims)) throw new Refusal(401, 'The service token has expired');
  },
  /** A member who is signed in; `accountOf` then tells who. */
  member: async (request: FastifyRequest) => {
    try {
      const token = request.headers.authorization ?? '';
      accounts.set(request, readSession(config, state, token, 'access').account);
    } catch (error) {
      throw error instanceof PoolError ? new Refusal(401, error.message) : error;
    }
  },
});

const accounts = new WeakMap<FastifyRequest, Account>();

/** The account whose token came with the request. The route must be for members only. */
export function accountOf(request: FastifyRequest): Account {
  const account = accounts.get(request);
  if (!account) throw new Error(`${request.url} is not for members only`);
  return account;
}

/** The caller's own record, when the number is theirs; nobody reads or changes another member's. */
export function ownRecord(state: State, request: FastifyRequest, memberNumber: unknown): Member {
  const member = memberByEmail(state, accountOf(request).username);
  if (!member || member.numeroSocio !== Number(memberNumber)) {
    throw new Refusal(403, 'Members see and change their own record only');
  }
  return member;
}
