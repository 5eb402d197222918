/*
 * Serves two kinds of content: ticket pages, made on request from the movements in the members'
 * histories, and pictures, read from the images folder beside the services' folder. Whatever isn't
 * found ends in a 404 refusal. The ticket route compares its path with the ones stored in the
 * state, so the two must be written alike.
 */
import { type FastifyReply, type FastifyRequest } from 'fastify';
import { join } from 'path';

import { type Service } from '../backend';
import { Refusal } from '../refusal';
import { MISSING_TICKET } from '../seeds/history';
import { filesUnder } from '../webFiles';
import { receiptPage } from './receipt';

/** The public host of pictures and ticket documents: no token, any page may show them. */
export const images: Service = (app, { state }) => {
  app.get<{ Params: { file: string } }>('/tickets/:file', async ({ params, url }, reply) => {
    const path = `/images/tickets/${params.file}`;
    // MISSING_TICKET is held back even when a movement names it, so that address answers 404 like
    // an unknown one.
    const movement =
      path !== MISSING_TICKET &&
      Object.values(state.history)
        .flat()
        .find(({ urlDeFactura }) => urlDeFactura === path);
    const page = movement && receiptPage(movement, params.file.replace(/\.html$/, ''));
    if (!page) throw new Refusal(404, `There is no ticket at ${url}`);
    return reply.type('text/html; charset=utf-8').send(page);
  });

  const sendFile = filesUnder(join(__dirname, '..', 'images'));
  type Picture = FastifyRequest<{ Params: { '*': string } }>;
  // A true result from sendFile means that the reply is taken care of. Returning the reply tells
  // Fastify to wait for it instead of sending a value of its own.
  const sendPicture = async (path: string, request: Picture, reply: FastifyReply) => {
    if (await sendFile(path, request, reply)) return reply;
    throw new Refusal(404, `There is no picture at ${request.url}`);
  };
  // The brands' menu sites share their pictures: small ones, and large ones under "detalle".
  app.get('/menu/:site/productos/*', async (request: Picture, reply) =>
    sendPicture(`dishes/${request.params['*']}`, request, reply),
  );
  // Fastify prefers more exact paths to a wildcard, so this takes just what the other routes
  // leave, whatever their order.
  app.get('/*', async (request: Picture, reply) =>
    sendPicture(request.params['*'], request, reply),
  );
};
