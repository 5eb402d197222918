import { chosenModifiers } from '@/core/basket';
import { config } from '@/core/config';
import { FlowType } from '@/core/ordering/flowType';
import type { RootState } from '@/core/store';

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

/** The basket as the point of sale checks a coupon for it, before anybody has ordered. */
export function couponOrder(
  state: RootState,
  { name, phone, customerId }: { name: string; phone: string; customerId: string },
) {
  const shop = basketShop(state);
  const { restaurantGU: restaurant, menu } = shop;
  return {
    Ceco: restaurant?.centroCostosSap,
    LineaDeNegocio: businessLine(state),
    Pedido: {
      ...serviceOf(shop, name, phone),
      FechaHoraEntregaPedido: '',
      FechaHoraPedido: '',
      MetodosPago: [{ Codigo: '', Fecha: '', Importe: basketPriceSelector(state).order_total }],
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
      UserID: customerId,
      RefExt: config('POS_EXTERNAL_REFERENCE'),
    },
  };
}
