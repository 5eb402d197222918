import { config } from '@/core/config';
import { HttpService, TokenType } from '@/core/http';

/** A legal text: its HTML in short, for consent boxes, and in full. */
export interface TermsDocument {
  title: string;
  summary: string;
  body: string;
}

const paths = {
  TYCCLUB: '/statics/tycclub',
  TYC_FIDELITY: '/statics/tyc-fidelizacion',
  TYCRESERVAS: '/statics/tycreservas',
  TYC_TAD: '/statics/tycecommerce',
};

/** The legal texts of the content service. */
export class TermsConditionsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  getTermsConditions(signal?: AbortSignal) {
    return this.read(paths.TYCCLUB, signal);
  }

  getTermsFidelity(signal?: AbortSignal) {
    return this.read(paths.TYC_FIDELITY, signal);
  }

  getTermsReservationTyC() {
    return this.read(paths.TYCRESERVAS);
  }

  getTermsTAD() {
    return this.read(paths.TYC_TAD);
  }

  private async read(path: string, signal?: AbortSignal): Promise<TermsDocument> {
    const { data } = await this.get<Partial<TermsDocument>[] | undefined>(path, { signal });
    const { title, summary, body } = data?.[0] ?? {};
    // Nobody can agree to a text that isn't there.
    if (!summary && !body) throw new Error('ERROR');
    return { title: title ?? '', summary: summary ?? '', body: body ?? '' };
  }
}
