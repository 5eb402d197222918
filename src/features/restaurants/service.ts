import { config } from '@/core/config';
import { asRecord, HttpService, TokenType } from '@/core/http';

import type { RestaurantRecord } from './record';

/** The catalogue of restaurants. */
export class RestaurantsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async getStore(id: string): Promise<RestaurantRecord> {
    const path = `/stores/${encodeURIComponent(id)}`;
    return asRecord((await this.get(path, { params: { app: true } })).data);
  }
}

declare module '@/core/store' {
  interface Services {
    restaurants: RestaurantsService;
  }
}
