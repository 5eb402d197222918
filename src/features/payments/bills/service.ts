/*
 * Sends the requests about tables' bills and reads the answers into the shapes from `records`.
 * Reading a ticket and syncing an order throw when `Ceco` or `CECO` is absent, whereas linking
 * diners returns a refusal like any other answer, so its callers have to look for one.
 */
import { config } from '@/core/config';
import { HttpService, readAs, record, TokenType } from '@/core/http';

import type { BillPlace } from '../cards/charges';
import {
  type PosTicket,
  posTicket,
  type TicketMember,
  type TicketSync,
  ticketSync,
} from './records';

export interface TicketRequest {
  brand: string;
  data: { IdTienda: string; IdFactura: string; Socios: TicketMember[] };
}

export const requestFor = ({ brand, unit, ticket }: BillPlace): TicketRequest => ({
  brand,
  data: { IdTienda: unit, IdFactura: ticket, Socios: [] },
});

export interface LinkRequest {
  IdTienda: string;
  ceco: string;
  LineaDeNegocio: string;
  IdFactura: string;
  Socios: TicketMember[];
}

/**
 * Here the ticket sits one level deeper, under the body's own `data`; `setTicket` gets it as the
 * body itself.
 */
const found = record({ data: posTicket });

const TIMEOUT = { timeout: 20_000 };

/** The tables' bills. */
export class TicketsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO);
  }

  /** Puts diners on a ticket. A refusal comes inside the answer. */
  async setTicket({ IdTienda, ceco, LineaDeNegocio, IdFactura, Socios }: LinkRequest) {
    const { data } = await this.post(
      `${config('POS_BASE_URL')}/api/v1/pay-and-go/socio`,
      { IdTienda, ceco, LineaDeNegocio, IdFactura, Socios },
      TIMEOUT,
    );
    return readAs(posTicket, data);
  }

  async getTicket({ brand, data }: TicketRequest): Promise<PosTicket> {
    const url = `${config('POS_TICKET_URL')}/tickets/${encodeURIComponent(brand)}`;
    const answer = await this.post(url, data, TIMEOUT);
    const { data: ticket } = readAs(found, answer.data);
    // A ticket without a `Ceco` counts as no ticket. What is thrown is the body as it came, not an
    // `Error`, so a handler can't rely on a `message`.
    if (!ticket?.Ceco) throw answer.data;
    return ticket;
  }

  /** Tells the back office which ticket a payment order is for. */
  async syncTicket(record: TicketSync) {
    const { IdFactura, OrderId, CECO, IdTienda, IdSocio, Descripcion, LineaDeNegocio } = record;
    // Checked before the request, so nothing is sent for such an order; callers see a rejected
    // promise.
    if (!CECO) throw { code: 'ERROR_CECO', message: 'Centro de costos indefindo' };
    const { data } = await this.post(
      `${config('LOYALTY_HEROKU_BASE_URL')}/orderTicket`,
      { IdFactura, OrderId, CECO, IdTienda, IdSocio, Descripcion, LineaDeNegocio },
      TIMEOUT,
    );
    return readAs(ticketSync, data);
  }
}

declare module '@/core/store' {
  interface Services {
    tickets: TicketsService;
  }
}
