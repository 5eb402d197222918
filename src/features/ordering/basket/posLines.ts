import { chosenModifiers } from '@/core/basket';
import { config } from '@/core/config';
import { centsToEuros, eurosToCents } from '@/core/money';
import { FlowType } from '@/core/ordering/flowType';
import type { RootState } from '@/core/store';
import type { Coupon } from '@/features/club';

import type { EcommerceBasket } from '../commerce';
import type { PosModifier } from '../store/pointOfSale';
import type { Shop } from '../store/shop';
import { shortAddressToDeliveryAddress } from './addresses';
import { basketLinesSelector, basketPriceSelector, businessLine, type CartLine } from './lines';
import { basketShop } from './shop';

/**
 * A line's options, for each unit of it: so the point of sale counts them where it checks a coupon.
 * Where it checks the whole order it counts those of all units.
 */
export const optionsOf = (line: CartLine): PosModifier[] =>
  chosenModifiers(line)
    .flatMap(({ items = [] }) => items)
    .map(({ id, price, type, quantity = 1 }) => ({
      Descripcion: '',
      Id: id,
      IVA: line.tax_1,
      Precio: String(price),
      Tipo: type,
      Unidades: quantity,
    }));

export const articleOf = (line: CartLine) => ({
  IdArticulo: line.product_id,
  Tipo: line.type,
  Unidades: line.quantity,
});

/** How people get their order. */
export function serviceOf(
  { flowType, address }: Shop,
  name: string,
  phone: string,
  detail?: string,
) {
  const isDelivery = flowType === FlowType.DELIVERY;
  return {
    TipoPedido: isDelivery ? ('D' as const) : ('T' as const),
    DatosDelivery:
      isDelivery && address
        ? shortAddressToDeliveryAddress(address, name, phone, detail)
        : undefined,
  };
}

/** All that the order's discount takes off, in cents. */
export const discountCents = ({ order_price_adjustments: taken = [] }: Partial<EcommerceBasket>) =>
  taken.reduce((cents, { price }) => cents - eurosToCents(price), 0);

/** A member's name as it fits on the restaurant's ticket. */
const nameOf = ({ nombre = '', apellido1 = '' } = {}) =>
  `${nombre} ${apellido1}`.trim().slice(0, 29);

/** The basket as the point of sale checks a member's coupon for it, before anybody has ordered. */
export function couponOrder(
  state: RootState,
  coupon: Pick<Coupon, 'numeroDeCupon' | 'descripcion'>,
) {
  const shop = basketShop(state);
  const { restaurantGU: restaurant, menu } = shop;
  const { contact, flatProfile: member } = state.user;
  // The same lines make the same question, whatever has been taken off them so far.
  const taken = discountCents(state.shoppingCart.data.orderEcommerce ?? {});
  const Importe = centsToEuros(eurosToCents(basketPriceSelector(state).order_total) + taken);
  return {
    Ceco: restaurant?.centroCostosSap,
    LineaDeNegocio: businessLine(state),
    Descuentos: [{ Codigo: coupon.numeroDeCupon, Descripcion: coupon.descripcion }],
    Pedido: {
      ...serviceOf(shop, nameOf(member), member?.telefono ?? ''),
      FechaHoraEntregaPedido: '',
      FechaHoraPedido: '',
      MetodosPago: [{ Codigo: '', Fecha: '', Importe }],
      IdPedido: '',
      IdTienda: restaurant?.codigoPos,
      Mesa: menu?.tables?.[menu.restaurant?.id ?? '']?.id ?? '',
      PedidoDetalle: basketLinesSelector(state).map((line, place) => ({
        ...articleOf(line),
        DetalleMenu: [],
        Linea: place,
        ModificadoresArticulos: optionsOf(line),
        Precio: String(line.base_price ?? 0),
      })),
      UserID: String(contact.partnerId ?? ''),
      RefExt: config('POS_EXTERNAL_REFERENCE'),
    },
  };
}
