/*
 * Runs one Fastify server that puts each service under its own path prefix and hands out the
 * browser build at all other addresses. The services share one state, which is seeded at the start
 * and can be seeded anew through the control routes. A request first meets the cross-origin hook,
 * then its route; what no route takes ends in the not-found handler, which tries a web file before
 * it answers 404. Errors thrown on the way become JSON with a code and a message.
 */
import fastify, { type FastifyError, type FastifyInstance } from 'fastify';
import { join } from 'path';

import { readSettings } from '../scripts/settings';
import { callers } from './access';
import { type Config, configScript, serviceNames } from './config';
import { addControl } from './control';
import { services } from './services';
import { seedState } from './state';
import { webFiles } from './webFiles';

type Options = { port: number; host?: string; webRoot?: string; config?: Config };

/** Starts every back end of the app, and the browser build, on one address. */
export async function startBackend({
  port,
  host = '127.0.0.1',
  webRoot = join(__dirname, '..', 'dist', 'web'),
  config = readSettings(),
}: Options): Promise<{ url: string; close: () => Promise<void> }> {
  const state = seedState(config);
  const names = new Set(serviceNames());
  // Takes the first path segment: "/menu/nowhere?b=1" gives "menu", while "/config.js" is no
  // service and gives undefined.
  const serviceOf = (url: string) => {
    const name = url.split(/[/?]/, 2)[1] ?? '';
    return names.has(name) ? name : undefined;
  };

  // Without this, closing could wait for connections that clients keep open.
  const app = fastify({ forceCloseConnections: true });
  acceptAnyBody(app);
  allowOtherOrigins(app);
  addControl(app, state, () => seedState(config), serviceOf);

  app.setErrorHandler<FastifyError>((error, request, reply) => {
    const status = error.statusCode ?? 500;
    if (status >= 500) console.error(`${request.method} ${request.url}`, error);
    return reply.code(status).send({ code: status, message: error.message });
  });

  const backend = { config, state, only: callers(config, state) };
  // Each service gets a scope of its own, so a hook that one adds, as commerce does, stays off the
  // others.
  for (const [name, service] of Object.entries(services)) {
    app.register(async scope => service(scope, backend), { prefix: `/${name}` });
  }

  app.get('/config.js', async (request, reply) =>
    reply
      .type('text/javascript; charset=utf-8')
      .header('cache-control', 'no-store')
      .send(configScript(config, `http://${request.host}`)),
  );

  const sendWebFile = webFiles(webRoot);
  app.setNotFoundHandler(async (request, reply) => {
    const { method, url } = request;
    // An unknown path below a service gets the JSON 404 and not the index page, which a client of
    // that service could not read.
    const isPage = (method === 'GET' || method === 'HEAD') && !serviceOf(url);
    if (isPage && (await sendWebFile(request, reply))) return reply;
    console.warn(`404 ${method} ${url}`);
    const message =
      isPage && url === '/'
        ? `There is no browser build in ${webRoot}`
        : `Nothing answers ${method} ${url}`;
    return reply.code(404).send({ code: 404, message });
  });

  const url = await app.listen({ port, host });
  return { url, close: () => app.close() };
}

/** The app announces JSON on every call, also on those without a body. */
function acceptAnyBody(app: FastifyInstance) {
  // A body with a __proto__ key is refused; one with a constructor key passes.
  const parseJson = app.getDefaultJsonParser('error', 'ignore');
  app.addContentTypeParser(
    ['application/json', 'application/x-amz-json-1.1'],
    { parseAs: 'string' },
    (request, text: string, done) =>
      text === '' ? done(null, undefined) : parseJson(request, text, done),
  );
  // Other content types arrive as plain text; without this parser Fastify would answer them with
  // 415.
  app.addContentTypeParser('*', { parseAs: 'string' }, (_, text, done) => done(null, text));
}

const CORS = {
  'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
  'access-control-allow-headers':
    'authorization, scope, paycomet-api-token, ecommercesession, content-type, accept, cache-control, x-amz-target, x-amz-user-agent',
  'access-control-max-age': '600',
};

function allowOtherOrigins(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('access-control-allow-origin', '*');
    // Sending here ends the request before any token check, which a preflight could not pass.
    if (request.method === 'OPTIONS') return reply.code(204).headers(CORS).send();
  });
}
