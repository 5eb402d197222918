import { config } from '@/core/config';
import { HttpService, TokenType } from '@/core/http';

import { type HistoryMovement, mapHistoryPoints, type PointsHistory } from './movements';

/** The points that a member has earned and lost. */
export class HistoryService extends HttpService {
  constructor() {
    super(TokenType.COGNITO, config('LOYALTY_HEROKU_BASE_URL'));
  }

  async fetchHistoryPoints(
    partnerId: string | number,
    signal?: AbortSignal,
  ): Promise<PointsHistory> {
    const member = encodeURIComponent(partnerId);
    const { data } = await this.get<{ consumos?: HistoryMovement[] }>(
      `/loyaltyheroku/transactions/historical/members/${member}/`,
      { signal },
    );
    return mapHistoryPoints(data.consumos ?? []);
  }
}
