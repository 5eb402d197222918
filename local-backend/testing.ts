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
