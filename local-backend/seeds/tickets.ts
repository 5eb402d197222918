import { day } from '../days';

export type PrintedLine = {
  IdArticulo: string;
  Descripcion: string;
  Unidades: number;
  /** Of one unit. */
  Precio: number;
};

/** An open bill at a table, as the point of sale keeps it. */
export type TableTicket = {
  Ceco: string;
  IdTienda: string;
  IdTicket: string;
  LineaDeNegocio: string;
  FechaHoraApertura: string;
  TicketDetallePrint: PrintedLine[];
  Socios: { Codigo: string; Tarjeta: string; [field: string]: unknown }[];
  /** What was paid without the app's gateway: at the till, or by somebody else. */
  FormasPago: { Importe: number; Referencia: string }[];
  /** The coupon whose discount the ticket holds. */
  coupon?: string;
  /** The payment orders that were tied to it. */
  orders: string[];
  /** How often it is still read without the payments that the gateway took for it. */
  lateReads: number;
};

type Line = [id: string, name: string, units: number, price: number];

const ticket = (Ceco: string, IdTicket: string, LineaDeNegocio: string, lines: Line[]) => ({
  Ceco,
  IdTienda: Ceco.replace('0', ''),
  IdTicket,
  LineaDeNegocio,
  FechaHoraApertura: `${day(0).split('-').reverse().join('/')} 13:45`,
  TicketDetallePrint: lines.map(([IdArticulo, Descripcion, Unidades, Precio]) => ({
    IdArticulo,
    Descripcion,
    Unidades,
    Precio,
  })),
  Socios: [],
  FormasPago: [],
  orders: [],
  lateReads: 0,
});

const paid = (Importe: number) => ({ Importe, Referencia: '4242#X#TPV' });

export const seedTickets = (): TableTicket[] => [
  ticket('1001', '890', 'KR', [
    ['100', 'Hamburguesa de queso', 2, 12.5],
    ['300', 'Jalapeños', 1, 7.5],
    ['210', 'Refresco', 2, 2.75],
  ]),
  ticket('2001', '891', 'DS', [
    ['410', 'Café con leche', 2, 1.9],
    ['411', 'Tostada con tomate', 2, 2.6],
  ]),
  ticket('3001', '892', 'PL', [
    ['510', 'Pizza margarita', 1, 11.9],
    ['511', 'Lasaña de la casa con verduras de temporada y queso curado', 1, 13.4],
    ['512', 'Agua con gas', 3, 2.1],
    ['513', 'Pan', 1, 0],
  ]),
  ticket('4001', '893', 'QT', [
    ['610', 'Tacos al pastor', 3, 3.8],
    ['611', 'Margarita de fresa', 2, 7.5],
  ]),
  ticket('1001', '894', 'KR', []),
  {
    ...ticket('1001', '895', 'KR', [['100', 'Hamburguesa de queso', 1, 12.5]]),
    FormasPago: [paid(12.5)],
  },
];

/** What a coupon takes off, by its number; all others take off a tenth. */
export const DISCOUNTS: Record<string, { euros: number } | { percent: number }> = {
  5001: { euros: 5.6 },
  5002: { euros: 1.9 },
  5008: { euros: 4 },
  6001: { euros: 6.25 },
  6002: { percent: 30 },
  6003: { euros: 4.5 },
};
