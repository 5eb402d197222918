/*
 * Fetches a member's coupons and the teaser pictures, and calls the loyalty programme. Both
 * requests of PromotionService go through `read`, which accepts status 200 only and passes every
 * failure through handleError; LoyaltyService makes its own call and treats failures the same way.
 */
import { config } from '@/core/config';
import { handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';

import type { CouponsAnswer, PromotionTeaser } from './types';

/**
 * The number becomes one path segment, so it is encoded: a value such as 'a/b' goes out as
 * 'a%2Fb'.
 */
const couponsUrl = (memberNumber: string | number) =>
  `${config('LOYALTY_HEROKU_BASE_URL')}/loyaltyheroku/coupons/members/${encodeURIComponent(memberNumber)}?couponOrder=DESC&agreementOrder=DESC`;

/** The member's coupons, and the pictures that lead to the club. */
export class PromotionService extends HttpService {
  constructor() {
    super(TokenType.COGNITO);
  }

  getPromotions(memberNumber: string | number, signal?: AbortSignal): Promise<CouponsAnswer> {
    return this.read(couponsUrl(memberNumber), signal);
  }

  async getPromotionsTeaser(signal?: AbortSignal): Promise<PromotionTeaser[]> {
    const url = `${config('CMS_URL')}/statics/v2/promotions`;
    const teasers = await this.read<PromotionTeaser[]>(url, signal);
    // The type argument of `read` checks nothing at run time, so an answer of another shape must
    // be stopped here.
    if (!Array.isArray(teasers)) throw handleError({ message: 'The teasers are not a list' });
    return teasers;
  }

  private async read<T>(url: string, signal?: AbortSignal): Promise<T> {
    try {
      const { data, status } = await this.get<T>(url, { signal });
      // Thrown inside the try, so the body of a refused answer also passes through handleError.
      if (status !== 200) throw data;
      return data;
    } catch (failure) {
      throw handleError(failure);
    }
  }
}

/** The loyalty programme's own service. */
export class LoyaltyService extends HttpService {
  constructor() {
    super(TokenType.NONE, config('LEALTAD_BASE_URL'));
  }

  async getPromociones(signal?: AbortSignal): Promise<unknown> {
    try {
      const { data } = await this.post('/programa_lealtad/promociones', undefined, { signal });
      return data;
    } catch (failure) {
      throw handleError(failure);
    }
  }
}

declare module '@/core/store' {
  interface Services {
    promotions: PromotionService;
  }
}
