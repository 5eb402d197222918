/*
 * Applies coupons to restaurant tickets and to orders for delivery or take-away. Both paths meet
 * in `checkCoupon`, which returns the coupon or a Problem, and both add the discount as one more
 * printed line with a negative price. For a table, `withCoupon` builds a changed copy of the
 * ticket: the preview just shows it, while the real call puts it into the shared state. An order
 * is sent in full by the client and returned with the discount, and nothing is stored.
 */
import { type Service } from '../backend';
import { type Body, bodyOf, listIn, recordIn, textIn } from '../body';
import { day } from '../days';
import { Refusal } from '../refusal';
import { type Coupon, INCOMPATIBLE_COUPON } from '../seeds/coupons';
import { DISCOUNTS, type PrintedLine, type TableTicket } from '../seeds/tickets';
import { type State } from '../state';
import { diners, findTicket, shownTicket } from './tickets';

/**
 * Keys are the brands as coupons spell them. A brand missing here fits no business line.
 */
const BUSINESS_LINES: Record<string, string[]> = {
  KIRO: ['KR', 'KC', 'KF', 'KQ', 'KS', 'XN', 'XK'],
  "Dorrel's Sandera": ['DS', 'DM', 'DQ'],
  PELLINI: ['PL', 'PC', 'PQ'],
  "Quenta's": ['QT'],
};

/**
 * An expected no to a coupon: it is returned as the body of an ordinary answer, status code
 * included. Malformed requests throw a Refusal instead.
 */
type Problem = { error: string; statusCode: number; code: number; message: string };
const problem = (error: string, statusCode = 409): Problem => ({
  error,
  statusCode,
  code: statusCode,
  message: error,
});

/**
 * Ten percent of 12.34 is 1.234 and becomes 1.23.
 */
const cents = (value: number) => Math.round(value * 100) / 100;

const discountLine = (coupon: Coupon, total: number): PrintedLine => {
  // Coupons without an entry of their own take ten percent off.
  const offer = DISCOUNTS[coupon.numeroDeCupon] ?? { percent: 10 };
  // A fixed sum is capped at the total, so 5 euros off 3.20 gives a line of -3.20 and the amount
  // due does not drop below zero.
  const amount = 'euros' in offer ? Math.min(offer.euros, total) : (total * offer.percent) / 100;
  return {
    IdArticulo: '400',
    Descripcion: coupon.nombrePromocion,
    Unidades: 1,
    Precio: -cents(amount),
  };
};

/** The coupon that a request names, or why it is not valid there. */
function checkCoupon(
  state: State,
  body: Body,
  use: { memberNumber: string; channel: string; total: number; incompatible: string },
): Coupon | Problem {
  // Exactly one coupon is accepted; none or several is a malformed request.
  const [discount, ...others] = listIn(body, 'Descuentos');
  if (!discount || others.length) throw new Refusal(400, 'Name one coupon in Descuentos');
  const number = String(discount.Codigo);
  // A member number that is not numeric becomes NaN, finds no coupons and ends as "Coupon not
  // found".
  const coupon = state.coupons[Number(use.memberNumber)]?.find(c => c.numeroDeCupon === number);
  if (!coupon) return problem('Coupon not found', 404);
  // The order of the checks decides the message: a coupon that is both used up and expired is
  // reported as redeemed.
  if (coupon.vecesRedimido >= coupon.vecesRedimible) return problem('Coupon already redeemed');
  if (coupon.fechaHasta < day(0)) return problem('Coupon expired');

  const lines = BUSINESS_LINES[coupon.marca];
  // The channel has to match, and so does the business line unless the coupon is for several
  // brands. An unknown brand leaves `lines` undefined, which counts as not fitting.
  const fits =
    number !== INCOMPATIBLE_COUPON &&
    coupon.canal.includes(use.channel) &&
    (coupon.marca === 'multimarca' || lines?.includes(textIn(body, 'LineaDeNegocio')));
  if (!fits) return problem(use.incompatible);
  // A coupon whose minimum is not a number has none. Reaching the minimum exactly is enough.
  if (typeof coupon.consumoMinimo === 'number' && use.total < coupon.consumoMinimo) {
    return problem('Minimum amount not reached');
  }
  return coupon;
}

/** The ticket as it is with the coupon; the ticket itself stays as it was. */
function withCoupon(state: State, body: Body): TableTicket | Problem {
  const ticket = findTicket(state, textIn(body, 'IdTienda'), textIn(body, 'IdFactura'));
  if (!ticket) return problem('Ticket not found', 404);
  // The two sums serve different ends: the minimum is measured against the full price, while the
  // discount is taken from what is still to be paid.
  const { Precio: total, TotalPendientePago: pending } = shownTicket(state, ticket);

  const coupon = checkCoupon(state, body, {
    memberNumber: String(listIn(body, 'Socios')[0]?.Tarjeta),
    channel: 'POS',
    total,
    incompatible: 'Incompatible Coupon',
  });
  if ('error' in coupon) return coupon;
  // Sending the same coupon again returns the ticket unchanged, so a repeated request does not
  // take the discount twice. A different coupon is refused, as a ticket holds one.
  if (ticket.coupon === coupon.numeroDeCupon) return ticket;
  if (ticket.coupon) return problem('Incompatible Coupon');
  return {
    ...ticket,
    TicketDetallePrint: [...ticket.TicketDetallePrint, discountLine(coupon, pending)],
    coupon: coupon.numeroDeCupon,
  };
}

/** The restaurants' point of sale. */
export const pos: Service = (app, backend) => {
  const { state, only } = backend;
  diners(app, backend);
  const forApp = { preHandler: only.app };

  const answer = (result: TableTicket | Problem) =>
    'error' in result ? result : { Ticket: shownTicket(state, result) };

  // Runs the same calculation as the real call but leaves the state alone.
  app.post('/api/v1/pay-and-go/preview/discount', forApp, async request =>
    answer(withCoupon(state, bodyOf(request))),
  );

  app.post('/api/v1/pay-and-go/discount', forApp, async request => {
    const result = withCoupon(state, bodyOf(request));
    if (!('error' in result)) {
      // The copy replaces the stored ticket that has the same shop and ticket number; a number
      // alone is not taken as unique across shops.
      state.tickets = state.tickets.map(ticket =>
        ticket.IdTienda === result.IdTienda && ticket.IdTicket === result.IdTicket
          ? result
          : ticket,
      );
    }
    return answer(result);
  });

  app.post('/api/v1/payment/pedido/validar/cupon', forApp, async request => {
    const body = bodyOf(request);
    const order = recordIn(body, 'Pedido');
    const lines = listIn(order, 'PedidoDetalle');
    // There is no stored ticket to ask here, so the total is added up from the lines the client
    // sent.
    const total = lines.reduce((sum, line) => sum + amountOf(line), 0);
    const coupon = checkCoupon(state, body, {
      memberNumber: textIn(order, 'UserID'),
      channel: order.TipoPedido === 'D' ? 'Delivery' : 'Take-Away',
      total,
      incompatible: 'Incompatible Coupon TAD',
    });
    if ('error' in coupon) return coupon;
    return {
      Pedido: {
        ...order,
        IdOferta: coupon.codPromocion,
        PedidoDetalle: [...lines, discountLine(coupon, total)],
      },
    };
  });
};

/** A line's price with everything added to it; prices come as text. */
function amountOf(line: Body): number {
  // A line without a list of extras simply has none.
  const extras = Array.isArray(line.ModificadoresArticulos)
    ? listIn(line, 'ModificadoresArticulos')
    : [];
  // Extras are priced per unit of the line: 8.50 with two extras of 1.20 makes 10.90, and two
  // units of that make 21.80. A missing price counts as 0 and a missing quantity as 1.
  const unit = extras.reduce(
    (sum, extra) => sum + Number(extra.Precio ?? 0) * Number(extra.Unidades ?? 1),
    Number(line.Precio ?? 0),
  );
  const amount = unit * Number(line.Unidades ?? 1);
  // Text that is not a number turns into NaN, which would otherwise slip through the comparison
  // with the minimum and spoil the discount.
  if (!Number.isFinite(amount)) throw new Refusal(400, 'A price or quantity is not a number');
  return amount;
}
