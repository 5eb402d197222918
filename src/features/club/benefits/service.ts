import { config } from '@/core/config';
import { handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';

import { type BenefitsCatalog, mapBenefitsRecords } from './catalog';

const GET_BENEFITS = '/catalogs/beneficios';

export class BenefitsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  /** A catalogue that can't be read counts as an empty one. */
  async fetchBenefits(signal?: AbortSignal): Promise<BenefitsCatalog> {
    try {
      const { data } = await this.get(GET_BENEFITS, { signal });
      return mapBenefitsRecords(data?.records ?? []);
    } catch (failure) {
      console.warn('The benefits could not be read', handleError(failure).message);
      return mapBenefitsRecords([]);
    }
  }
}

declare module '@/core/store' {
  interface Services {
    benefits: BenefitsService;
  }
}
