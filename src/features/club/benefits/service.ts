import { config } from '@/core/config';
import { asList, asRecord, HttpService, TokenType } from '@/core/http';

import { type BenefitRecord, type BenefitsCatalog, mapBenefitsRecords } from './catalog';

export class BenefitsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async fetchBenefits(signal?: AbortSignal): Promise<BenefitsCatalog> {
    const { data } = await this.get('/catalogs/beneficios', { signal });
    const { records = [] } = asRecord<{ records?: unknown }>(data);
    return mapBenefitsRecords(asList<BenefitRecord>(records));
  }
}

declare module '@/core/store' {
  interface Services {
    benefits: BenefitsService;
  }
}
