import { config } from '@/core/config';
import { HttpService, TokenType } from '@/core/http';

import type { RestaurantRecord } from './slice';

/** The catalogue of restaurants. */
export class RestaurantsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async getStore(id: string): Promise<RestaurantRecord> {
    return (await this.get(`/stores/${encodeURIComponent(id)}`, { params: { app: true } })).data;
  }
}

declare module '@/core/store' {
  interface Services {
    restaurants: RestaurantsService;
  }
}
