/*
 * Answers the member pool's calls, which arrive as POSTs to one path and name their operation in
 * the `x-amz-target` header. `run` looks the name up in two tables: operations of a signed-in
 * member, which prove themselves with an access token, and operations of the app, which must name
 * the right client id. Both kinds work on the shared `backend.state.pool`. A PoolError thrown on
 * the way becomes a 400 answer with its name and message.
 */
import { type Backend, type Service } from '../../backend';
import { PoolError } from './errors';
import { type Fields, isRecord, text } from './fields';
import {
  changedAttributes,
  confirmForgotPassword,
  confirmSignUp,
  forgotPassword,
  resendCode,
  signUp,
} from './membership';
import { identify, readSession } from './sessions';
import { initiateAuth, respondToChallenge } from './signIn';

type Operation = (backend: Backend, fields: Fields) => object;

/** Operations that name the app. */
const forClients: Record<string, Operation> = {
  InitiateAuth: initiateAuth,
  RespondToAuthChallenge: respondToChallenge,
  SignUp: signUp,
  ConfirmSignUp: confirmSignUp,
  ResendConfirmationCode: resendCode,
  ForgotPassword: forgotPassword,
  ConfirmForgotPassword: confirmForgotPassword,
  // Uses `identify` and not `readSession`, so that revoking a sign-in a second time succeeds as
  // well.
  RevokeToken: ({ config, state }, fields) => {
    const { session } = identify(config, state, text(fields, 'Token'), 'refresh');
    state.pool.revoked.add(session);
    return {};
  },
};

const signedIn = ({ config, state }: Backend, fields: Fields) =>
  readSession(config, state, text(fields, 'AccessToken'), 'access');

/** Operations of a member who is signed in. */
const forMembers: Record<string, Operation> = {
  GetUser: (backend, fields) => {
    const { account } = signedIn(backend, fields);
    // The account's own attributes come last and would win over `sub` and `email_verified` if they
    // had the same names.
    const attributes = { sub: account.sub, email_verified: 'true', ...account.attributes };
    return {
      Username: account.username,
      UserAttributes: Object.entries(attributes).map(([Name, Value]) => ({ Name, Value })),
    };
  },
  UpdateUserAttributes: (backend, fields) => {
    Object.assign(signedIn(backend, fields).account.attributes, changedAttributes(fields));
    return {};
  },
  GlobalSignOut: (backend, fields) => {
    const { account, session } = signedIn(backend, fields);
    // The token's own sign-in is added by itself because an earlier sign-out may have emptied
    // `account.sessions`.
    for (const open of [session, ...account.sessions]) backend.state.pool.revoked.add(open);
    account.sessions.clear();
    return {};
  },
};

function run(backend: Backend, target: string, body: unknown): object {
  // "AWSCognitoIdentityProviderService.GetUser" gives "GetUser"; a header that does not match
  // gives an empty name, which ends as an unknown operation.
  const name = /^AWSCognitoIdentityProviderService\.(\w+)$/.exec(target)?.[1] ?? '';
  const fields = isRecord(body) ? body : {};
  // `hasOwn` keeps inherited names such as "constructor" from being taken for operations.
  if (Object.hasOwn(forMembers, name)) return forMembers[name]!(backend, fields);
  if (!Object.hasOwn(forClients, name)) {
    throw new PoolError('UnknownOperationException', `Unknown operation ${target}`);
  }
  const client = text(fields, 'ClientId');
  if (client !== backend.config.AWS_WEB_CLIENT_ID) {
    throw new PoolError('ResourceNotFoundException', `User pool client ${client} does not exist.`);
  }
  return forClients[name]!(backend, fields);
}

/** The member pool speaks its provider's own protocol, so the app signs in as in production. */
export const pool: Service = (app, backend) => {
  app.post('/', async (request, reply) => {
    reply.type('application/x-amz-json-1.1');
    try {
      return JSON.stringify(run(backend, String(request.headers['x-amz-target']), request.body));
    } catch (error) {
      // Other errors are passed on, so that a bug in the backend does not look like a refusal by
      // the pool.
      if (!(error instanceof PoolError)) throw error;
      const { name, message } = error;
      return reply.code(400).send(JSON.stringify({ __type: name, message }));
    }
  });
};
