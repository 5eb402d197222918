/*
 * Asks for the QR code of a member card or of a coupon, and reduces either answer to a chain and a
 * requestId. The two calls differ in how they fail and in whether they check the status.
 */
import { config } from '@/core/config';
import { handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';
import type { QrResult } from '@/features/account';

export interface PromoQrRequest {
  partnerId: number;
  promoId: string | number;
}

const GENERATE_PARTNER_QR = '/qr/crm/socio';
const GENERATE_PROMO_QR = '/qr/crm/cupon';

/**
 * A missing body, or a field that is null or undefined, gets the default text, so callers find
 * both fields as strings.
 */
const readQr = (body?: Partial<QrResult> | null): QrResult => ({
  chain: body?.chain ?? '',
  requestId: body?.requestId ?? '',
});

/** Makes the codes that a restaurant scans. */
export class QRService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('QR_URL'));
  }

  /** The member card's code. Fails with a text, not with an error record. */
  async generatePartnerQr(memberNumber: number): Promise<QrResult> {
    try {
      const { data } = await this.post(GENERATE_PARTNER_QR, { id: memberNumber });
      return readQr(data);
    } catch (failure) {
      throw handleError(failure).message;
    }
  }

  async generatePromoQr({ partnerId, promoId }: PromoQrRequest): Promise<QrResult> {
    try {
      const body = { idSocio: partnerId, idCupon: promoId };
      const { data, status } = await this.post(GENERATE_PROMO_QR, body);
      // Thrown inside the try, so the answer's body goes through handleError like a failed
      // request.
      if (status !== 200 && status !== 201) throw data;
      return readQr(data);
    } catch (failure) {
      throw handleError(failure);
    }
  }
}

declare module '@/core/store' {
  interface Services {
    qr: QRService;
  }
}
