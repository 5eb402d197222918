/*
 * Posts take-away and delivery orders to two back ends. A `MiddlewareOrder` goes to the point of
 * sale, first to be checked and then, in the same shape, to be created, while an `OrderTicket`
 * goes to the loyalty back end. The service holds no order of its own, so callers keep the data
 * and decide the sequence of calls. A failed request passes through `handleError` and is thrown
 * again, so a rejected promise means that the call failed, not that the restaurant said no.
 */
import { config } from '@/core/config';
import { handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';

export interface DatosDelivery {
  Latitud: string;
  Longitud: string;
  Direccion: string;
  Via: string;
  Numero: string;
  CodigoPostal: string;
  Poblacion: string;
  Provincia: string;
  NombreCliente: string;
  Telefono: string;
  Observaciones?: string;
}

export interface PosModifier {
  Descripcion: '';
  Id: string | number;
  IVA?: string | number;
  Precio: string;
  Tipo?: string;
  Unidades: number;
}

export interface PosLine {
  IdArticulo: string;
  Descripcion: string;
  /**
   * The literal types here and in the order make the compiler refuse any other value, so these
   * fields can't be filled from variable data.
   */
  Linea: 3;
  ModificadoresArticulos: PosModifier[];
  Npl: 4;
  Precio: string;
  Tardio: 0;
  Tipo?: string;
  Unidades: number;
  IVA?: string | number;
}

/** An order as the restaurant's point of sale checks it. Times are "DD/MM/YYYY HH:mm:ss". */
export interface MiddlewareOrder {
  Ceco: string;
  LineaDeNegocio: string;
  Pedido: {
    /** Delivery or take-away. */
    TipoPedido: 'D' | 'T';
    IdPedido: string;
    IdTienda: string;
    Mesa: '';
    FechaHoraEntregaPedido: string;
    FechaHoraPedido: string;
    MetodosPago: { Codigo: ''; Fecha: string; Importe: number }[];
    IdOferta: '';
    Nombre_Usuario: string;
    Atencion: string;
    Comensales: 1;
    DatosDelivery?: DatosDelivery;
    PedidoDetalle: PosLine[];
    UserRef: string;
    RefExt: string;
  };
}

/** Ties a commerce order, its payment, the restaurant and the buyer together. */
export interface OrderTicket {
  OrderId: string;
  OrderEcommerce: string;
  CECO: string;
  IdTienda: string;
  IdSocio: string;
  Email: string;
  Telefono: string;
  LineaDeNegocio: string;
  /**
   * The same order head as the point of sale gets, but its lines may be objects of any shape.
   */
  Pedido: Omit<MiddlewareOrder['Pedido'], 'PedidoDetalle'> & { PedidoDetalle: object[] };
  Descuentos: { Codigo: string; Descripcion?: string }[];
  TipoPedido: 'D' | 'T';
  EstadoPedido: 'Pendiente';
  EstadoPago: 'Pendiente';
  PaymentInstrument: string;
  EcommerceSession: string;
  DeliveryFee: number;
}

/**
 * It throws and so returns `never`: the promise stays rejected, and `data` below keeps the type of
 * a successful reply.
 */
const orError = (failure: unknown) => {
  throw handleError(failure);
};

/** Checks and records take-away and delivery orders. */
export class PaymentTADService extends HttpService {
  constructor() {
    super(TokenType.ZORVO);
  }

  /** Tells whether the restaurant takes the order. */
  async validateOrder(order: MiddlewareOrder): Promise<boolean> {
    // The address is given whole because the constructor sets no base path.
    const path = `${config('POS_BASE_URL')}/api/v1/payment/pedido/validar`;
    const { data } = await this.post<{ Resultado?: string }>(path, order).catch(orError);
    // Only the exact text 'KO' refuses an order; a reply without `Resultado` counts as a yes.
    return data?.Resultado !== 'KO';
  }

  async createOrder(order: MiddlewareOrder): Promise<void> {
    await this.post(`${config('POS_BASE_URL')}/api/v1/payment/pedido`, order).catch(orError);
  }

  async syncOrder(order: OrderTicket): Promise<void> {
    await this.post(`${config('LOYALTY_HEROKU_BASE_URL')}/orderTicket`, order).catch(orError);
  }
}

declare module '@/core/store' {
  interface Services {
    orderChecks: PaymentTADService;
  }
}
