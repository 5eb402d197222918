import { config } from '@/core/config';
import { asList, asRecord, HttpService, TokenType } from '@/core/http';

import { type HistoryMovement, mapHistoryPoints } from './movements';

/** The points that a member has earned and lost. */
export class HistoryService extends HttpService {
  constructor() {
    super(TokenType.COGNITO, config('LOYALTY_HEROKU_BASE_URL'));
  }

  async fetchHistoryPoints(partnerId: string | number, signal?: AbortSignal) {
    const member = encodeURIComponent(partnerId);
    const path = `/loyaltyheroku/transactions/historical/members/${member}/`;
    const { consumos = [] } = asRecord<{ consumos?: unknown }>(
      (await this.get(path, { signal })).data,
    );
    return mapHistoryPoints(asList<HistoryMovement>(consumos));
  }
}

declare module '@/core/store' {
  interface Services {
    history: HistoryService;
  }
}
