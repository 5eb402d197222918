/*
 * Reads the benefits catalogue from the content service and returns it already sorted into lists
 * by level.
 */
import { config } from '@/core/config';
import { HttpService, list, readAs, record, TokenType } from '@/core/http';

import { benefitRecord, type BenefitsCatalog, mapBenefitsRecords } from './catalog';

const catalogue = record({ records: list(benefitRecord) });

export class BenefitsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async fetchBenefits(signal?: AbortSignal): Promise<BenefitsCatalog> {
    const { data } = await this.get('/catalogs/beneficios', { signal });
    // An answer without records counts as an empty catalogue, so the mapper still gets an array to
    // work on.
    const { records = [] } = readAs(catalogue, data);
    return mapBenefitsRecords(records);
  }
}

declare module '@/core/store' {
  interface Services {
    benefits: BenefitsService;
  }
}
