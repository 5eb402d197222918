/*
 * Follows an order from the point of sale to the points it earns. orderChecks compares it with the
 * open baskets before payment, recordOrder ties it to a commerce order, and settleOrder marks that
 * order as paid and lets the member collect. The record is kept in state.orderRecords by order
 * number, and it is the link between the payment order and the commerce order. The first two share
 * the same checks of fields, lines and price.
 */
import { type Service } from '../backend';
import { type Body, bodyOf, listIn, recordIn, textIn } from '../body';
import { Refusal } from '../refusal';
import { DISCOUNT_ARTICLES } from '../seeds/menus/dishes';
import { type State } from '../state';
import { documentOf } from './commerce/baskets';
import { markPaid, orderCalled, orderDocument } from './commerce/orders';
import { paymentsOf } from './gateway/operations';
import { collectForOrder } from './points';

const TIME = /^\d\d\/\d\d\/\d{4} \d\d:\d\d:\d\d$/;
const ADDRESS = ['Latitud', 'Longitud', 'Direccion', 'NombreCliente', 'Telefono'];

type Priced = Pick<ReturnType<typeof documentOf>, 'product_items' | 'order_total'>;

/** Whether a point-of-sale order is for just these lines. */
function hasLinesOf(order: Body, { product_items }: Priced) {
  // Makes the comparison independent of the order of lines: two of article 501 become "2 x 501",
  // and the sorted texts are joined into one. Numbers and digits in text come out alike. Two lines
  // of one unit aren't the same as one line of two.
  const sorted = (lines: unknown[][]) =>
    lines
      .map(line => line.join(' x '))
      .sort()
      .join();
  // Discounts come as articles of their own in the point of sale's order, so they are taken out
  // before comparing with the basket's products.
  const asked = listIn(order, 'PedidoDetalle')
    .filter(({ IdArticulo }) => !DISCOUNT_ARTICLES.includes(String(IdArticulo)))
    .map(({ IdArticulo, Unidades }) => [Unidades, IdArticulo]);
  return (
    sorted(asked) ===
    sorted(product_items.map(({ quantity, product_id }) => [quantity, product_id]))
  );
}

/**
 * The amount of the first payment method stands for the whole order. Without a method it is
 * undefined, which equals no price.
 */
const importOf = (order: Body) => listIn(order, 'MetodosPago')[0]?.Importe;

/**
 * The results of textIn aren't used: the calls are there to refuse an order with a missing or
 * malformed field.
 */
function checkFields(order: Body) {
  for (const name of ['IdPedido', 'IdTienda', 'Nombre_Usuario', 'RefExt']) textIn(order, name);
  // A guest may have no number.
  textIn(order, 'UserRef', /^/);
  for (const name of ['FechaHoraPedido', 'FechaHoraEntregaPedido']) textIn(order, name, TIME);
  for (const line of listIn(order, 'PedidoDetalle')) textIn(line, 'IdArticulo');
  // D needs a full delivery address, while T needs none.
  if (textIn(order, 'TipoPedido', /^[DT]$/) === 'D')
    for (const name of ADDRESS) textIn(recordIn(order, 'DatosDelivery'), name);
}

/** The restaurants' point of sale takes an order that is an open basket, at its price. */
export const orderChecks: Service = (app, { state, only }) => {
  app.post('/api/v1/payment/pedido/validar', { preHandler: only.app }, async request => {
    const body = bodyOf(request);
    const order = recordIn(body, 'Pedido');
    checkFields(order);
    textIn(body, 'LineaDeNegocio');
    // The cost centre and the shop's code have to belong to the same store.
    const store = state.stores.find(
      ({ centroCostosSap, codigoPos }) =>
        centroCostosSap === textIn(body, 'Ceco') && codigoPos === order.IdTienda,
    );
    // Baskets are priced at the moment of the check, so one that has changed since no longer fits.
    // Lines and total must both agree, and a mismatch is answered with "KO", not with an error
    // status.
    const isKnown = state.commerce.baskets
      .filter(({ storeId }) => storeId === store?.centroCostosSap)
      .map(basket => documentOf(state, basket))
      .some(basket => hasLinesOf(order, basket) && basket.order_total === importOf(order));
    return { Resultado: isKnown ? 'OK' : 'KO' };
  });
};

/** Ties a commerce order to its payment. Its answer isn't read. */
export function recordOrder(state: State, ticket: Body) {
  const order = orderCalled(state, textIn(ticket, 'OrderEcommerce'));
  // The payment instruments are set apart, and the rest has what hasLinesOf and the price check
  // need.
  const { payment_instruments, ...priced } = orderDocument(state, order);
  const asked = recordIn(ticket, 'Pedido');
  checkFields(asked);
  for (const name of ['OrderId', 'CECO', 'IdSocio', 'Telefono', 'Email', 'EcommerceSession'])
    textIn(ticket, name);
  const instrument = textIn(ticket, 'PaymentInstrument');
  if (!payment_instruments.some(({ payment_instrument_id: id }) => id === instrument))
    throw new Refusal(400, 'The order has no such payment instrument');
  if (importOf(asked) !== priced.order_total || !hasLinesOf(asked, priced))
    throw new Refusal(400, `Order ${order.no} has another price or other lines`);
  // Stored after all checks, so a refused ticket leaves no trace. A second ticket for the same
  // order replaces the first.
  state.orderRecords[order.no] = ticket;
  return { Response: 'OK' };
}

/** What has been charged under a payment order pays the commerce order that it belongs to. */
export function settleOrder(state: State, paymentOrder: string) {
  const [no, record] =
    Object.entries(state.orderRecords).find(([, { OrderId }]) => OrderId === paymentOrder) ?? [];
  // Returns without an error when the payment order belongs to no recorded order or nothing has
  // been charged under it yet.
  if (!no || !record || !paymentsOf(state.gateway, paymentOrder).length) return;
  markPaid(state, no);
  // Only the first discount counts as the order's coupon.
  const [discount] = listIn(record, 'Descuentos');
  const { order_price_adjustments } = orderDocument(state, orderCalled(state, no));
  // Price adjustments are negative, so the sign is turned: an adjustment of -3.6 is a saving of
  // 3.6. An order without one saves 0.
  collectForOrder(state, textIn(record, 'IdSocio'), {
    channel: record.TipoPedido === 'D' ? 'Delivery' : 'Take-Away',
    shop: textIn(record, 'CECO'),
    coupon: discount && String(discount.Codigo),
    saved: -(order_price_adjustments[0]?.price ?? 0),
  });
}

/**
 * Gives back the ticket as recordOrder stored it, found by the commerce order's number.
 */
export const orderRecords: Service = (app, { state, only }) => {
  app.get<{ Params: { no: string } }>(
    '/loyaltypayment/ordenDetails/:no',
    { preHandler: only.app },
    async ({ params }) => {
      const record = state.orderRecords[params.no];
      if (!record) throw new Refusal(404, `There is no order ${params.no}`);
      return record;
    },
  );
};
