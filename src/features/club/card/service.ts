/*
 * Asks the server for the codes of member cards and promotions, and declares itself in the store's
 * services as qr. Both public methods only choose a path and a body; the shared private one posts
 * them and reads the answer.
 */
import { config } from '@/core/config';
import { HttpService, readAs, record, text, TokenType } from '@/core/http';
import type { QrResult } from '@/features/account';

export interface PromoQrRequest {
  partnerId: number;
  promoId: string | number;
}

const code = record({ chain: text, requestId: text });

/** Makes the codes that a restaurant scans. */
export class QRService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('QR_URL'));
  }

  /** The member card's code. */
  generatePartnerQr(memberNumber: number) {
    return this.generate('/qr/crm/socio', { id: memberNumber });
  }

  generatePromoQr({ partnerId, promoId }: PromoQrRequest) {
    return this.generate('/qr/crm/cupon', { idSocio: partnerId, idCupon: promoId });
  }

  private async generate(path: string, body: object): Promise<QrResult> {
    // An answer that only says "accepted" brings no code.
    const validateStatus = (status: number) => status === 200 || status === 201;
    const { data } = await this.post(path, body, { validateStatus });
    // Fields missing from the answer become empty strings, so the result has both; useCouponQr
    // treats an empty chain as no code.
    const { chain = '', requestId = '' } = readAs(code, data);
    return { chain, requestId };
  }
}

declare module '@/core/store' {
  interface Services {
    qr: QRService;
  }
}
