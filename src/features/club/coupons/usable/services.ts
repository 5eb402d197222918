import { config } from '@/core/config';
import { asRecord, HttpService, TokenType } from '@/core/http';

import type { DiscountTicketRequest, OrderAnswer, TicketAnswer } from './requests';

const INCOMPATIBLE = 'Incompatible Coupon';
const INCOMPATIBLE_ORDER = 'Incompatible Coupon TAD';

/** The restaurants' point of sale, which refuses a coupon in the body of a successful answer. */
class PointOfSale extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('POS_BASE_URL'));
  }

  protected async check<T extends object>(
    path: string,
    body: unknown,
    refusal: string,
    signal?: AbortSignal,
  ): Promise<T> {
    const answer = asRecord<T & { error?: string; statusCode?: number }>(
      (await this.post(path, body, { signal })).data,
    );
    if (answer.error === refusal) throw { code: String(answer.statusCode), message: refusal };
    if (answer.error !== undefined) throw answer;
    return answer;
  }
}

export class ValidatePromoService extends PointOfSale {
  /** What a ticket would look like with the coupon. */
  validatePromo(body: DiscountTicketRequest, signal?: AbortSignal): Promise<TicketAnswer> {
    return this.check('/api/v1/pay-and-go/preview/discount', body, INCOMPATIBLE, signal);
  }

  /** Prices a take-away or delivery order with its coupon. */
  validatePromoTAD(body: object, signal?: AbortSignal): Promise<OrderAnswer> {
    return this.check('/api/v1/payment/pedido/validar/cupon', body, INCOMPATIBLE_ORDER, signal);
  }
}

export class DiscountPromoService extends PointOfSale {
  /** Applies the coupon to the ticket. */
  discountPromo(body: DiscountTicketRequest, signal?: AbortSignal): Promise<TicketAnswer> {
    return this.check('/api/v1/pay-and-go/discount', body, INCOMPATIBLE, signal);
  }
}

declare module '@/core/store' {
  interface Services {
    couponChecks: ValidatePromoService;
    couponDiscounts: DiscountPromoService;
  }
}
