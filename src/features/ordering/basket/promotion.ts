import { chosenModifiers } from '@/core/basket';
import { config } from '@/core/config';
import { FlowType } from '@/core/ordering/flowType';
import type { AppThunk, RootState } from '@/core/store';

import { type Coupon, getServicesValidatePromoTADThunk } from '../../club';
import { getZorvoId } from '../../payments';
import { callerOf } from '../commerce';
import { extractDM } from '../store/slice';
import { shortAddressToDeliveryAddress } from './addresses';
import { basketLinesSelector, basketPriceSelector, type CartLine } from './lines';
import { addDiscountThunk } from './operations';

export interface PromotionCheck {
  Codigo: string | number;
  Descripcion?: string;
  promo: Coupon;
  /** "validate" when people choose the coupon. */
  type: string;
}

const orderLine = (line: CartLine, place: number) => ({
  DetalleMenu: [],
  IdArticulo: line.product_id,
  Linea: place,
  ModificadoresArticulos: chosenModifiers(line)
    .flatMap(({ items }) => items)
    .map(({ id, price, type, quantity }) => ({
      Descripcion: '',
      Id: id,
      IVA: line.tax_1,
      Precio: String(price),
      Tipo: type,
      Unidades: quantity,
    })),
  Precio: String(line.base_price ?? 0),
  Tipo: line.type,
  Unidades: line.quantity,
});

/** A member's name as it fits on the restaurant's ticket. */
const nameOf = ({ nombre = '', apellido1 = '' } = {}) =>
  `${nombre} ${apellido1}`.trim().slice(0, 29);

const orderOf = (state: RootState, UserID: string) => {
  const { flowType, address, restaurantGU, menu } = state.deliveryTakeaway;
  const { flatProfile: member } = state.user;
  const isDelivery = flowType === FlowType.DELIVERY;
  return {
    DatosDelivery:
      isDelivery && address
        ? shortAddressToDeliveryAddress(address, nameOf(member), member?.telefono ?? '')
        : undefined,
    FechaHoraEntregaPedido: '',
    FechaHoraPedido: '',
    MetodosPago: [{ Codigo: '', Fecha: '', Importe: basketPriceSelector(state).order_total }],
    IdPedido: '',
    IdTienda: restaurantGU?.codigoPos,
    Mesa: menu?.tables?.[menu.restaurant?.id ?? '']?.id ?? '',
    PedidoDetalle: basketLinesSelector(state).map(orderLine),
    TipoPedido: isDelivery ? 'D' : 'T',
    UserID,
    RefExt: config('POS_EXTERNAL_REFERENCE'),
  };
};

/** Lets the restaurant's point of sale say what a coupon takes off the order. */
export const validatePromo =
  ({ Codigo, Descripcion, promo, type }: PromotionCheck): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { isLoggedIn, contact } = getState().user;
    const user = isLoggedIn ? contact.partnerId : await getZorvoId();
    const state = getState();
    const { restaurantGU } = state.deliveryTakeaway;
    const order = {
      Ceco: restaurantGU?.centroCostosSap,
      LineaDeNegocio: extractDM(restaurantGU, callerOf(state).brand),
      Descuentos: [{ Codigo, Descripcion }],
      Pedido: orderOf(state, String(user ?? '')),
    };
    const outcome = await dispatch(
      getServicesValidatePromoTADThunk({ type, promo, validatePromo: order }),
    );
    return getServicesValidatePromoTADThunk.fulfilled.match(outcome);
  };

/** Takes off the order what the point of sale has granted. */
export const applyDiscountEcommerce =
  (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
    const { promotion, discount } = getState().shoppingCart.data.applyPromo;
    if (!promotion || !discount) return false;
    const outcome = await dispatch(
      addDiscountThunk({
        discount: { type: 'amount', value: -discount.Precio },
        item_text: promotion.nombrePromocion,
        level: 'order',
        promotion_id: String(promotion.numeroDeCupon),
      }),
    );
    return addDiscountThunk.fulfilled.match(outcome);
  };
