/*
 * Serves the PDF receipt of a table's bill under the restaurant's code and the ticket's number.
 * The route finds the stored ticket, lets shownTicket work out what is still to be paid, and
 * refuses with 404 while that is above zero. After that receiptOf turns the ticket into lines of
 * at most COLUMNS characters, with row aligning the amounts, and pdfOf makes the file. The receipt
 * is built anew for each request, so it follows changes to the ticket.
 */
import { type Service } from '../backend';
import { COLUMNS, type PdfLine, pdfOf } from '../pdf';
import { Refusal } from '../refusal';
import { type TableTicket } from '../seeds/tickets';
import { type State } from '../state';
import { shownTicket } from './tickets';

const euros = (value: number) => `${value.toFixed(2).replace('.', ',')} €`;

/** A text and its amount, which stands at the right edge; long texts go on below. */
function row(text: string, amount: number, isBold = false): PdfLine[] {
  const price = euros(amount);
  // One column stays free between text and amount. If COLUMNS were 40, "30,00 €" with its 7
  // characters would leave 32 for the text.
  const room = COLUMNS - price.length - 1;
  // Cuts at spaces: each piece starts with a visible character, holds at most room characters and
  // ends before a space or the end. A text without a match, such as an empty one, falls back to a
  // plain cut, so the amount still gets a line.
  const lines = text.match(new RegExp(`\\S.{0,${room - 1}}(?=\\s|$)`, 'g')) ?? [
    text.slice(0, room),
  ];
  // Only the first piece carries the amount; padded to room + 1, it comes to exactly COLUMNS
  // characters with it.
  return lines.map((line, i) => ({
    text: i ? line : line.padEnd(room + 1) + price,
    isBold,
  }));
}

const RULE = { text: '-'.repeat(COLUMNS) };

function receiptOf(state: State, record: TableTicket): Buffer {
  const ticket = shownTicket(state, record);
  const store = state.stores.find(({ centroCostosSap }) => centroCostosSap === ticket.Ceco);
  const number = `Ticket ${ticket.IdTicket}`;
  // A store that is not found leaves its lines blank instead of failing. Of a payment's reference
  // only the part before the first "#" is printed, so "1111#X#Vl22-a" gives "Tarjeta **** 1111".
  return pdfOf(number, [
    { text: store?.nombre ?? '', isBold: true },
    { text: store?.direccionUbicacion ?? '' },
    { text: `${store?.codigoPostal ?? ''} ${store?.localidad ?? ''}` },
    RULE,
    { text: `${number} - ${ticket.FechaHoraApertura}` },
    RULE,
    ...ticket.TicketDetallePrint.flatMap(({ Unidades, Descripcion, Precio }) =>
      row(`${Unidades} ${Descripcion}`, Unidades * Precio),
    ),
    RULE,
    ...row('TOTAL, IVA incluido', ticket.Precio, true),
    ...ticket.FormasPago.flatMap(({ Importe, Referencia }) =>
      row(`Tarjeta **** ${Referencia.split('#', 1)[0]}`, Importe),
    ),
    RULE,
    { text: 'Gracias por tu visita.' },
  ]);
}

/** The receipts of the tables' bills, each from when the bill has been paid. */
export const receipts: Service = (app, { state }) => {
  app.get<{ Params: { ceco: string; file: string } }>('/:ceco/:file', async (request, reply) => {
    const { ceco, file } = request.params;
    const ticket = state.tickets.find(
      ({ Ceco, IdTicket }) => Ceco === ceco && `${IdTicket}.pdf` === file,
    );
    // A ticket that does not exist and one that is not fully paid get the same answer, so the
    // caller can simply ask again later.
    if (!ticket || shownTicket(state, ticket).TotalPendientePago > 0)
      throw new Refusal(404, `There is no receipt at ${request.url}`);
    return reply.type('application/pdf').send(receiptOf(state, ticket));
  });
};
