/*
 * Serves the news held in the state, and a contact page whose form posts back to its own address.
 * The form is built on each request because it may carry an alert, while the thank-you page never
 * varies and is built once, when the module loads. A post is checked for completeness and answered
 * with one page or the other.
 */
import { type FastifyReply } from 'fastify';

import { type Service } from '../backend';
import { page } from '../page';

const form = (problem = '') =>
  page(
    'Contacto',
    `${problem && `<p role="alert">${problem}</p>`}
  <form method="post">
    <label>Nombre<input name="name" autocomplete="name" required></label>
    <label>Correo electrónico<input name="email" type="email" autocomplete="email" required></label>
    <label>Motivo<select name="subject">
      <option>Mi visita a un restaurante</option>
      <option>Un pedido</option>
      <option>Puntos y promociones</option>
      <option>La aplicación</option>
      <option>Otro</option>
    </select></label>
    <label>Mensaje<textarea name="message" rows="5" required></textarea></label>
    <button>Enviar</button>
  </form>`,
  );

const thanks = page(
  'Mensaje enviado',
  `<h1>Gracias por escribirnos</h1>
  <p>Hemos recibido tu mensaje. Te responderemos por correo en un máximo de dos días laborables.</p>
  <p><a href="">Enviar otro mensaje</a></p>`,
);

/** What the content service's public host shows beside pictures: news, and where people write to the club. */
export const contentPages: Service = (app, { state }) => {
  const html = (reply: FastifyReply, content: string) =>
    reply.type('text/html; charset=utf-8').send(content);

  app.get('/app/news', async () => state.news);
  app.get('/contacto/app', async (_, reply) => html(reply, form()));
  app.post('/contacto/app', async ({ body }, reply) => {
    // A field that is absent reads as undefined and one left blank as an empty string, so both
    // count as missing below. `name=Ana&email=&message=Hola` brings the form back with its alert.
    const message = Object.fromEntries(new URLSearchParams(String(body)));
    const isComplete = message.name && message.email && message.message;
    return html(reply, isComplete ? thanks : form('Rellena todos los campos.'));
  });
};
