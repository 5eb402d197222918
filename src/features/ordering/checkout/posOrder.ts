import { config } from '@/core/config';
import { DATE_FORMAT, type Dayjs } from '@/core/dates';
import { FlowType } from '@/core/ordering/flowType';
import type { RootState } from '@/core/store';

import { basketLinesSelector, businessLine, type CartLine } from '../basket/lines';
import { articleOf, optionsOf, serviceOf } from '../basket/posLines';
import { basketShop } from '../basket/shop';
import type { EcommerceOrder } from '../commerce';
import type { MiddlewareOrder, OrderTicket, PosLine } from '../store/pointOfSale';

/** Who orders, and when they want it. */
export interface Buyer {
  firstName: string;
  lastName: string;
  phone: string;
  comment: string;
  deliveryTime: Dayjs;
  /** Id of the card payment. */
  orderId: string;
  /** The member's number, or the one that stands for a guest. */
  customerId: string;
}

const WITHOUT_PRICE = '10.00';

const posLine = (line: CartLine): PosLine => ({
  ...articleOf(line),
  Descripcion: line.title?.translations?.es ?? '',
  Linea: 3,
  ModificadoresArticulos: optionsOf(line).map(option => ({
    ...option,
    Unidades: option.Unidades * line.quantity,
  })),
  Npl: 4,
  Precio: line.base_price === undefined ? WITHOUT_PRICE : String(line.base_price),
  Tardio: 0,
  IVA: line.tax_1,
});

/** The basket as the restaurant's point of sale takes it. */
export function middlewareOrder(state: RootState, buyer: Buyer, now: Dayjs): MiddlewareOrder {
  const shop = basketShop(state);
  const { flowType, restaurantGU: restaurant, address } = shop;
  if (!restaurant?.centroCostosSap || !restaurant.codigoPos)
    throw { message: 'Missing restaurant data' };
  if (flowType === FlowType.DELIVERY && !address) throw { message: 'Missing delivery address' };
  const name = [buyer.firstName, buyer.lastName].filter(Boolean).join(' ');
  const format = DATE_FORMAT['DD/MM/YYYY HH:mm:ss'];
  const Fecha = now.format(format);
  return {
    Ceco: restaurant.centroCostosSap,
    LineaDeNegocio: businessLine(state),
    Pedido: {
      ...serviceOf(shop, name, buyer.phone, address?.detail ?? ''),
      IdPedido: buyer.orderId,
      IdTienda: restaurant.codigoPos,
      Mesa: '',
      FechaHoraEntregaPedido: buyer.deliveryTime.format(format),
      FechaHoraPedido: Fecha,
      MetodosPago: [{ Codigo: '', Fecha, Importe: state.shoppingCart.data.price.order_total }],
      IdOferta: '',
      Nombre_Usuario: name,
      Atencion: buyer.comment,
      Comensales: 1,
      PedidoDetalle: basketLinesSelector(state).map(posLine),
      UserRef: buyer.customerId,
      RefExt: config('POS_EXTERNAL_REFERENCE'),
    },
  };
}

/** The article that stands for a discount at the point of sale. */
const DISCOUNT = '400';

/** An order's lines, which may cost something else than when the restaurant checked them. */
function orderedLines(state: RootState, { product_items }: EcommerceOrder) {
  const inMenu = basketLinesSelector(state);
  return product_items?.map(line =>
    posLine({
      ...inMenu.find(({ product_id }) => product_id === line.product_id),
      ...line,
      c_ard_qualifiers: line.c_ard_qualifiers,
    }),
  );
}

/** The record that ties an order to its payment and its buyer, as the restaurant has `checked` it. */
export function orderTicket(
  state: RootState,
  order: EcommerceOrder,
  checked: MiddlewareOrder,
  { email, phone, customerId }: Pick<Buyer, 'phone' | 'customerId'> & { email: string },
): Omit<OrderTicket, 'EcommerceSession'> {
  const { applyPromo } = state.shoppingCart.data;
  if (!customerId) throw { message: 'Nobody is known to order' };
  const { Ceco, LineaDeNegocio, Pedido } = checked;
  const discount = order.order_price_adjustments?.[0];
  // Another phone may have made the order, with another coupon or sum than this one has asked about.
  const number = String(applyPromo.promotion?.numeroDeCupon);
  const asked = (discount?.promotion_id ?? number) === number ? applyPromo : undefined;
  const discountLine = discount && {
    IdArticulo: DISCOUNT,
    ...asked?.discount,
    Unidades: 1,
    Precio: discount.price,
  };
  return {
    OrderId: Pedido.IdPedido,
    OrderEcommerce: order.order_no,
    CECO: Ceco,
    IdTienda: Pedido.IdTienda,
    IdSocio: customerId,
    Email: email,
    Telefono: phone,
    LineaDeNegocio,
    Pedido: {
      ...Pedido,
      IdPedido: order.order_no,
      MetodosPago: Pedido.MetodosPago.map(method => ({
        ...method,
        Importe: order.order_total ?? method.Importe,
      })),
      PedidoDetalle: [
        ...(orderedLines(state, order) ?? Pedido.PedidoDetalle),
        ...(discountLine ? [discountLine] : []),
      ],
    },
    Descuentos: discount?.promotion_id
      ? [{ Codigo: discount.promotion_id, Descripcion: asked?.promotion?.descripcion }]
      : [],
    TipoPedido: Pedido.TipoPedido,
    EstadoPedido: 'Pendiente',
    EstadoPago: 'Pendiente',
    PaymentInstrument: order.payment_instruments?.at(-1)?.payment_instrument_id ?? '',
    DeliveryFee: order.shipping_total ?? 0,
  };
}
