import { config } from '@/core/config';
import { HttpService, list, readAs, type ReadBy, record, text, TokenType } from '@/core/http';

/** A legal text: its HTML in short, for consent boxes, and in full. */
const termsDocument = record({ title: text, summary: text, body: text });
export type TermsDocument = Required<ReadBy<typeof termsDocument>>;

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

  getTermsReservationTyC(signal?: AbortSignal) {
    return this.read(paths.TYCRESERVAS, signal);
  }

  getTermsTAD(signal?: AbortSignal) {
    return this.read(paths.TYC_TAD, signal);
  }

  private async read(path: string, signal?: AbortSignal): Promise<TermsDocument> {
    const [document] = readAs(list(termsDocument), (await this.get(path, { signal })).data);
    const { title = '', summary = '', body = '' } = document ?? {};
    // Nobody can agree to a text that isn't there.
    if (!summary && !body) throw new Error('ERROR');
    return { title, summary, body };
  }
}
