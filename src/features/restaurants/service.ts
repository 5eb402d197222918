import { config } from '@/core/config';
import { handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';

import type { RestaurantRecord } from './slice';

/** The catalogue of restaurants. */
export class RestaurantsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async getStore(id: string): Promise<RestaurantRecord> {
    try {
      const { data } = await this.get(`/stores/${encodeURIComponent(id)}`, {
        params: { app: true },
      });
      return data;
    } catch (failure) {
      throw handleError(failure);
    }
  }
}

declare module '@/core/store' {
  interface Services {
    restaurants: RestaurantsService;
  }
}
