export type PrintedLine = {
  IdArticulo: string;
  Descripcion: string;
  Unidades: number;
  Precio: number;
};

/** An open bill at a table, as the point of sale keeps it. */
export type TableTicket = {
  Ceco: string;
  IdTienda: string;
  IdTicket: string;
  LineaDeNegocio: string;
  Precio: number;
  TotalPendientePago: number;
  TicketDetallePrint: PrintedLine[];
  /** The coupon whose discount the ticket holds. */
  coupon?: string;
};

type KnownTicket = Pick<TableTicket, 'Ceco' | 'IdTienda' | 'IdTicket' | 'LineaDeNegocio'>;

const ticket = (known: KnownTicket, lines: [string, string, number, number][]): TableTicket => {
  const total = lines.reduce((sum, [, , , price]) => sum + price, 0);
  return {
    ...known,
    Precio: total,
    TotalPendientePago: total,
    TicketDetallePrint: lines.map(([IdArticulo, Descripcion, Unidades, Precio]) => ({
      IdArticulo,
      Descripcion,
      Unidades,
      Precio,
    })),
  };
};

export const seedTickets = (): TableTicket[] => [
  ticket({ Ceco: '1001', IdTienda: '101', IdTicket: '890', LineaDeNegocio: 'KR' }, [
    ['100', 'Hamburguesa de queso', 2, 25],
    ['300', 'Jalapeños', 1, 7.5],
    ['210', 'Refresco', 2, 5.5],
  ]),
  ticket({ Ceco: '2001', IdTienda: '201', IdTicket: '891', LineaDeNegocio: 'DS' }, [
    ['410', 'Café con leche', 2, 3.8],
    ['411', 'Tostada con tomate', 2, 5.2],
  ]),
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
