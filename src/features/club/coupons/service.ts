/*
 * Fetches coupon data over HTTP through two services that differ in token type and base address.
 * `PromotionService` builds full URLs from the configuration and reads each answer through a shape
 * from `types`. `LoyaltyService` posts to paths under its own base address and hands the data on
 * as `unknown`.
 */
import { config } from '@/core/config';
import { HttpService, list, readAs, TokenType } from '@/core/http';

import { couponsAnswer, promotionTeaser } from './types';

/**
 * The number becomes a path segment, so it is encoded: a slash in it would otherwise change the
 * path.
 */
const couponsUrl = (memberNumber: string | number) =>
  `${config('LOYALTY_HEROKU_BASE_URL')}/loyaltyheroku/coupons/members/${encodeURIComponent(memberNumber)}?couponOrder=DESC&agreementOrder=DESC`;

/** No other status counts as an answer here, not even a success. */
const validateStatus = (status: number) => status === 200;
/** Of a member without coupons. */
const NOTHING = 204;

/** The member's coupons, and the pictures that lead to the club. */
export class PromotionService extends HttpService {
  constructor() {
    super(TokenType.COGNITO);
  }

  async getPromotions(memberNumber: string | number, signal?: AbortSignal) {
    const { data, status } = await this.get(couponsUrl(memberNumber), {
      signal,
      // Without the second condition, a member who has no coupons would end up as a failed
      // request.
      validateStatus: code => validateStatus(code) || code === NOTHING,
    });
    // A 204 has no body to read. The empty object simply lacks `cupones`.
    return status === NOTHING ? {} : readAs(couponsAnswer, data);
  }

  async getPromotionsTeaser(signal?: AbortSignal) {
    const url = `${config('CMS_URL')}/statics/v2/promotions`;
    const { data } = await this.get(url, { signal, validateStatus });
    return readAs(list(promotionTeaser), data);
  }
}

/** The loyalty programme's own service. */
export class LoyaltyService extends HttpService {
  constructor() {
    super(TokenType.NONE, config('LEALTAD_BASE_URL'));
  }

  async getPromociones(signal?: AbortSignal): Promise<unknown> {
    const { data } = await this.post('/programa_lealtad/promociones', undefined, { signal });
    return data;
  }

  async getContent(signal?: AbortSignal): Promise<unknown> {
    const body = { tipo: ['C', 'T', 'F'], fecha: '2022-10-19' };
    return (await this.post('/contenidos/obtener_contenido_app', body, { signal })).data;
  }
}

declare module '@/core/store' {
  interface Services {
    promotions: PromotionService;
  }
}
