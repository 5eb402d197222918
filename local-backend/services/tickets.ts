/*
 * Shows the bills of tables, adds diners to them and links payment orders to them, changing the
 * tickets of the shared state in place. A ticket does not store what was paid through the gateway:
 * it holds order numbers, and the payments are looked up by these whenever the bill is worked out.
 * An order must therefore be linked through /orderTicket before its charge can lower what is due.
 * Once nothing is due, settling the ticket brings the points.
 */
import { type Service } from '../backend';
import { bodyOf, listIn, textIn } from '../body';
import { Refusal } from '../refusal';
import { type TableTicket } from '../seeds/tickets';
import { type State } from '../state';
import { paymentsOf } from './gateway/operations';
import { recordOrder } from './orders';
import { collectForTable } from './points';

const cents = (euros: number) => Math.round(euros * 100);
/**
 * Adding whole cents keeps binary fractions out of the total: 0.1 and 0.2 give 0.3, not
 * 0.30000000000000004.
 */
const sum = (amounts: number[]) => amounts.reduce((total, euros) => total + cents(euros), 0) / 100;

const gatewayPayments = ({ gateway }: State, { orders }: TableTicket) =>
  orders.flatMap(order => paymentsOf(gateway, order));

/** A ticket as the point of sale tells of it. */
export function shownTicket(state: State, ticket: TableTicket) {
  // These three fields are for this server's own use and are taken out here, so that they do not
  // reach the answer.
  const { coupon, orders, lateReads, ...record } = ticket;
  // While lateReads is above zero, gateway payments are held back and the bill still looks unpaid.
  const FormasPago = [
    ...record.FormasPago,
    ...(lateReads > 0 ? [] : gatewayPayments(state, ticket)),
  ];
  // Each line is rounded to cents before it is added: 3 units at 1.15 count as 345 cents.
  const Precio = sum(
    record.TicketDetallePrint.map(({ Unidades, Precio: price }) => Unidades * price),
  );
  const paid = sum(FormasPago.map(({ Importe }) => Importe));
  return {
    ...record,
    TicketDetalle: record.TicketDetallePrint,
    FormasPago,
    Precio,
    TotalPendientePago: sum([Precio, -paid]),
  };
}

/** The ticket with this number at a shop's point of sale. */
export const findTicket = ({ tickets }: State, shop: string, number: string) =>
  tickets.find(({ IdTienda, IdTicket }) => IdTienda === shop && IdTicket === number);

/** The last charge that a bill was waiting for brings its member the points. */
export function settleTicket(state: State, paymentOrder: string) {
  const ticket = state.tickets.find(({ orders }) => orders.includes(paymentOrder));
  if (!ticket || !paymentsOf(state.gateway, paymentOrder).length) return;
  // The copy with lateReads at 0 counts every gateway payment at once, even if readers of the bill
  // do not see them yet. On a bill of 30, a charge of 10 leaves 20 due and brings nothing; a
  // further 20 brings the points.
  if (shownTicket(state, { ...ticket, lateReads: 0 }).TotalPendientePago <= 0)
    collectForTable(state, ticket);
}

/** Reading the tables' bills. */
export const posTickets: Service = (app, { state, only }) => {
  app.post<{ Params: { brand: string } }>(
    '/tickets/:brand',
    { preHandler: only.app },
    async request => {
      const body = bodyOf(request);
      const ticket = findTicket(state, textIn(body, 'IdTienda'), textIn(body, 'IdFactura'));
      // An unknown ticket gives undefined here, so it gets the same answer as a ticket of another
      // brand.
      if (ticket?.LineaDeNegocio !== request.params.brand)
        return { code: 'NOT_FOUND', message: 'Ticket not found' };
      // The answer is built before the countdown: with lateReads at 1, this read still hides the
      // payment and the next one shows it.
      const data = shownTicket(state, ticket);
      // Reads made before there is any gateway payment do not use up the delay.
      if (ticket.lateReads && gatewayPayments(state, ticket).length) ticket.lateReads -= 1;
      return { data };
    },
  );
};

/** Putting diners on the tables' bills. */
export const diners: Service = (app, { state, only }) => {
  app.post('/api/v1/pay-and-go/socio', { preHandler: only.app }, async request => {
    const body = bodyOf(request);
    const ticket = findTicket(state, textIn(body, 'IdTienda'), textIn(body, 'IdFactura'));
    if (!ticket) return { Result: 'KO', mensaje: 'Ticket not found' };
    for (const diner of listIn(body, 'Socios')) {
      const known = {
        ...diner,
        Codigo: textIn(diner, 'Codigo'),
        Tarjeta: textIn(diner, 'Tarjeta'),
      };
      // Tarjeta tells diners apart. Pushing inside the loop means that a card repeated within one
      // request is also added only once, and the first record stays.
      if (!ticket.Socios.some(({ Tarjeta }) => Tarjeta === known.Tarjeta))
        ticket.Socios.push(known);
    }
    return shownTicket(state, ticket);
  });
};

/** Which ticket, or which take-away or delivery order, a payment order is for. */
export const ticketOrders: Service = (app, { state, only }) => {
  app.post('/orderTicket', { preHandler: only.app }, async request => {
    const body = bodyOf(request);
    // This must come first, because such a body is recorded as an order and needs no ticket.
    if (body.OrderEcommerce) return recordOrder(state, body);
    const ticket = findTicket(state, textIn(body, 'IdTienda'), textIn(body, 'IdFactura'));
    if (!ticket) throw new Refusal(404, 'Ticket not found');
    const order = textIn(body, 'OrderId');
    // An order number listed twice would have its payments counted twice, so a repeated request
    // adds nothing.
    if (!ticket.orders.includes(order)) ticket.orders.push(order);
    return body;
  });
};
