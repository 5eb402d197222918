/*
 * Adds hooks that watch and change the traffic of the services, and /control routes that steer
 * them and the state. A request is recorded on arrival, gets its body once that is parsed, and its
 * status when the answer leaves. In between, a prepared answer may delay it, replace its answer or
 * cut the connection. Requests outside a service, such as those to /control itself, are neither
 * recorded nor replaced when `serviceOf` gives no name for them. The lists of requests and answers
 * live in this closure until a reset.
 */
import { type FastifyInstance, type FastifyReply, type FastifyRequest } from 'fastify';
import { setTimeout as wait } from 'timers/promises';

import { Refusal } from './refusal';
import { isPaid } from './services/gateway/operations';
import { memberByEmail, type State } from './state';

/** One request of the app, exactly as it came. `path` has the service's name in front. */
export type RecordedRequest = {
  service: string;
  method: string;
  path: string;
  query: unknown;
  headers: FastifyRequest['headers'];
  body: unknown;
  /** 0 when the connection was cut, null while the answer is on its way. */
  status: number | null;
};

/** Without `status` and `body` the usual answer comes, after `delayMs`. */
type ReplacedAnswer = {
  method: string;
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /**
   * How many requests it still applies to; 1 unless the call says otherwise.
   */
  times: number;
};

/**
 * Compares the whole address with its query: "/pool/me" does not match "/pool/me?x=1", but
 * "/pool/me*" does. The method may be written in small letters.
 */
const matches = (answer: ReplacedAnswer, { method, url }: FastifyRequest) =>
  answer.method.toUpperCase() === method &&
  (answer.path.endsWith('*') ? url.startsWith(answer.path.slice(0, -1)) : url === answer.path);

/** Records what the app sends, and lets a test or a curious developer steer the answers. */
export function addControl(
  app: FastifyInstance,
  state: State,
  seed: () => State,
  serviceOf: (url: string) => string | undefined,
) {
  let requests: RecordedRequest[] = [];
  let answers: ReplacedAnswer[] = [];
  // Leads the later hooks from a request to its record without keeping finished requests in
  // memory.
  const records = new WeakMap<FastifyRequest, RecordedRequest>();

  app.addHook('onRequest', async request => {
    const service = serviceOf(request.url);
    if (!service) return;
    const { method, query, headers } = request;
    const path = request.url.split('?', 1)[0] ?? '';
    const record = { service, method, path, query, headers, body: undefined, status: null };
    records.set(request, record);
    requests.push(record);
  });

  // The body is parsed by now, which it was not in onRequest, and the route has not run yet.
  app.addHook('preValidation', async (request, reply) => {
    const record = records.get(request);
    if (!record) return;
    record.body = request.body;

    const answer = answers.find(candidate => matches(candidate, request));
    if (!answer) return;
    // Counted down before the wait, so that a second request arriving meanwhile can't use up the
    // same turn. With `times` 2 the third match reaches the route, or the next prepared answer
    // that fits.
    answer.times -= 1;
    answers = answers.filter(({ times }) => times > 0);
    if (answer.delayMs) await wait(answer.delayMs);
    // Only a delay was asked for: the request goes on to its route.
    if (answer.status === undefined && answer.body === undefined) return;
    if (answer.status === 0) {
      // Set by hand, because a hijacked reply doesn't pass through onSend.
      record.status = 0;
      reply.hijack();
      // In the middle of an answer: a browser repeats a call on whose connection nothing came back.
      request.raw.socket.write('HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\n', () =>
        request.raw.socket.destroy(),
      );
      return reply;
    }
    return sendAnswer(answer, reply);
  });

  app.addHook('onSend', async (request, reply) => {
    const record = records.get(request);
    if (record) record.status = reply.statusCode;
  });

  app.post('/control/reset', async (_, reply) => {
    // Filled in place, since the services hold this same object. A request still under way keeps
    // its old record, which the new list doesn't contain.
    Object.assign(state, seed());
    requests = [];
    answers = [];
    return reply.code(204).send();
  });

  app.get('/control/requests', async () => requests);

  app.post<{ Body?: Partial<ReplacedAnswer> }>('/control/answers', async ({ body }, reply) => {
    const { method, path, status, delayMs, times = 1 } = body ?? {};
    if (typeof method !== 'string' || typeof path !== 'string') {
      throw new Refusal(400, 'Name the call to answer: method and path');
    }
    // Status 0 counts as a change, as it cuts the connection; a delay of 0 does not.
    if (status === undefined && body?.body === undefined && !delayMs) {
      throw new Refusal(400, 'Say what to change: status, body or delayMs');
    }
    answers.push({ method, path, status, body: body?.body, delayMs, times });
    return reply.code(204).send();
  });

  app.get<{ Querystring: { email?: string } }>('/control/codes', async ({ query }) => {
    const code = state.pool.sentCodes.get((query.email ?? '').toLowerCase());
    if (!code) throw new Refusal(404, `No code was sent to ${query.email}`);
    return { code };
  });

  app.patch<{ Params: { email: string }; Body: object }>(
    '/control/members/:email',
    async ({ params, body }) => {
      const member = memberByEmail(state, params.email);
      if (!member) throw new Refusal(404, `No member has the address ${params.email}`);
      // Fields in the body replace the member's own without a check; the others stay.
      return Object.assign(member, body);
    },
  );

  app.patch<{ Params: { number: string }; Body: object }>(
    '/control/tickets/:number',
    async ({ params, body }) => {
      const ticket = state.tickets.find(({ IdTicket }) => IdTicket === params.number);
      if (!ticket) throw new Refusal(404, `There is no ticket ${params.number}`);
      return Object.assign(ticket, body);
    },
  );

  /** What a dish costs from now on, in euros; a basket has its new price once it is ordered. */
  app.patch<{ Params: { id: string }; Body: { price: number } }>(
    '/control/dishes/:id',
    async ({ params, body }) => {
      const rows = Object.values(state.menus)
        .flatMap(({ tariffs }) => tariffs.flatMap(({ Articulos }) => Articulos))
        .filter(({ IdArticulo }) => IdArticulo === params.id);
      if (!rows.length) throw new Refusal(404, `There is no dish ${params.id}`);
      // The dish may stand in several menus and tariffs, and has to cost the same in each.
      for (const row of rows) row.PVP = body.price;
      return { price: body.price };
    },
  );

  app.get('/control/charges', async () =>
    Object.entries(state.gateway.operations).flatMap(([order, operations]) =>
      operations.filter(isPaid).map(({ cents }) => ({ order, cents })),
    ),
  );

  /** Lifetimes and the like, until the next reset. */
  app.patch<{ Body: Partial<State['settings']> }>('/control/settings', async ({ body }) => {
    // Checked before anything is assigned, so one unknown name leaves all settings as they were.
    const unknown = Object.keys(body ?? {}).find(key => !Object.hasOwn(state.settings, key));
    if (unknown) throw new Refusal(400, `There is no setting ${unknown}`);
    return Object.assign(state.settings, body);
  });
}

/**
 * Turned into JSON here, so that a text arrives in quotes and null as the word null; only an
 * undefined body sends nothing.
 */
const sendAnswer = ({ status = 200, body }: ReplacedAnswer, reply: FastifyReply) =>
  body === undefined
    ? reply.code(status).send()
    : reply.code(status).type('application/json; charset=utf-8').send(JSON.stringify(body));
