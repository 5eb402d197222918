import {
  AuthenticationDetails,
  type CognitoUser,
  CognitoUserPool,
  type CognitoUserSession,
} from 'amazon-cognito-identity-js';
import { runInThisContext } from 'vm';

import { startBackend } from './server';

// The app's test set-up puts the phone's fetch in the place of Node's, and that reaches no server.
globalThis.fetch = runInThisContext('fetch') as typeof fetch;

/** A server on a free port, for tests; `call` sends it one request as the app would. */
export async function startForTests(webRoot?: string) {
  const server = await startBackend({ port: 0, webRoot });
  const call = (
    path: string,
    method = 'GET',
    body?: unknown,
    headers: Record<string, string> = {},
  ) =>
    fetch(server.url + path, {
      method,
      headers: { 'content-type': 'application/json', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
  return { ...server, call };
}

/** The member pool through the client that the app uses. */
export const poolAt = (url: string) =>
  new CognitoUserPool({
    UserPoolId: 'eu-west-1_velari',
    ClientId: 'velari-app',
    endpoint: `${url}/pool`,
  });

export const signIn = (user: CognitoUser, Password: string) =>
  new Promise<CognitoUserSession>((onSuccess, onFailure) =>
    user.authenticateUser(new AuthenticationDetails({ Username: user.getUsername(), Password }), {
      onSuccess,
      onFailure,
    }),
  );
