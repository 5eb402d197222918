/*
 * Fetches a member's transactions from the loyalty back end and returns them already mapped to
 * rows and totals, so callers never handle the raw answer. It also adds the service's type to the
 * store's Services.
 */
import { config } from '@/core/config';
import { HttpService, list, readAs, record, TokenType } from '@/core/http';

import { historyMovement, mapHistoryPoints } from './movements';

const history = record({ consumos: list(historyMovement) });

/** The points that a member has earned and lost. */
export class HistoryService extends HttpService {
  constructor() {
    super(TokenType.COGNITO, config('LOYALTY_HEROKU_BASE_URL'));
  }

  async fetchHistoryPoints(partnerId: string | number, signal?: AbortSignal) {
    // Encoded so that the id stays a single path segment.
    const member = encodeURIComponent(partnerId);
    const path = `/loyaltyheroku/transactions/historical/members/${member}/`;
    // An answer without consumos counts as an empty history.
    const { consumos = [] } = readAs(history, (await this.get(path, { signal })).data);
    return mapHistoryPoints(consumos);
  }
}

declare module '@/core/store' {
  interface Services {
    history: HistoryService;
  }
}
