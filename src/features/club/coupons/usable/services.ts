import { config } from '@/core/config';
import { anything, HttpService, readAs, type Reader, record, text, TokenType } from '@/core/http';
import { isUnanswered } from '@/features/account';

import {
  type DiscountTicketRequest,
  type OrderAnswer,
  orderAnswer,
  type TicketAnswer,
  ticketAnswer,
} from './requests';

const refused = record({ error: anything, statusCode: text });

const INCOMPATIBLE = 'Incompatible Coupon';
const INCOMPATIBLE_ORDER = 'Incompatible Coupon TAD';

/** Whether a failure is the point of sale's no. Any other tells nothing of the coupon. */
export const isRefusal = (failure: unknown) =>
  !!(failure as { isRefusal?: boolean } | undefined)?.isRefusal;

/** The restaurants' point of sale, which refuses a coupon in the body of a successful answer. */
class PointOfSale extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('POS_BASE_URL'));
  }

  protected async check<Answer>(
    reader: Reader<Answer>,
    path: string,
    body: unknown,
    refusal: string,
    signal?: AbortSignal,
  ): Promise<Answer> {
    const { data } = await this.post(path, body, { signal });
    const { error, statusCode } = readAs(refused, data);
    if (error === refusal) throw { code: String(statusCode), message: refusal, isRefusal: true };
    const isOutOfOrder = !!statusCode && isUnanswered({ code: statusCode });
    if (error !== undefined) throw { ...(data as object), isRefusal: !isOutOfOrder };
    return readAs(reader, data);
  }
}

export class ValidatePromoService extends PointOfSale {
  /** What a ticket would look like with the coupon. */
  validatePromo(body: DiscountTicketRequest, signal?: AbortSignal): Promise<TicketAnswer> {
    return this.check(
      ticketAnswer,
      '/api/v1/pay-and-go/preview/discount',
      body,
      INCOMPATIBLE,
      signal,
    );
  }

  /** Prices a take-away or delivery order with its coupon. */
  validatePromoTAD(body: object, signal?: AbortSignal): Promise<OrderAnswer> {
    return this.check(
      orderAnswer,
      '/api/v1/payment/pedido/validar/cupon',
      body,
      INCOMPATIBLE_ORDER,
      signal,
    );
  }
}

export class DiscountPromoService extends PointOfSale {
  /** Applies the coupon to the ticket. */
  discountPromo(body: DiscountTicketRequest, signal?: AbortSignal): Promise<TicketAnswer> {
    return this.check(ticketAnswer, '/api/v1/pay-and-go/discount', body, INCOMPATIBLE, signal);
  }
}

declare module '@/core/store' {
  interface Services {
    couponChecks: ValidatePromoService;
    couponDiscounts: DiscountPromoService;
  }
}
