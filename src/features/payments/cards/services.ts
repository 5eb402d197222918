/*
 * Talks to three back ends: the card gateway, the members' saved cards and the payment back
 * office. Each class fixes its token type and base address in the constructor, and its methods
 * build a request and read the answer through a record from the types. The raw order information
 * is the exception: it is passed on unread. Operations reach the instances through the store's
 * services, under the names declared at the end.
 */
import { config } from '@/core/config';
import { HttpService, list, readAs, record, text, TokenType } from '@/core/http';

import {
  cardInfo,
  type ChargeRequest,
  type FormRequest,
  orderDetail,
  type PaymentMethod,
  paymentMethod,
  preauthResult,
  savedCardAnswer,
  tokenizedPayment,
} from './types';

const cardForm = record({ challengeUrl: text });
const savedCards = record({ paymentMethods: list(paymentMethod) }, 'paymentMethods');
const tpv = record({ terminal: text });

/**
 * Encodes each part before joining, so that a slash inside an id can't add a segment to the route:
 * "a/b" becomes "a%2Fb".
 */
const path = (...parts: string[]) => parts.map(encodeURIComponent).join('/');

/** What every request about a payment tells of the merchant. */
const merchant = () => ({
  merchantDescriptor: config('PAYCOMET_MERCHANT_DESCRIPTION'),
  urlOk: config('PAYCOMET_OK_URL'),
  urlKo: config('PAYCOMET_KO_URL'),
});

/**
 * Takes the service as an argument because two classes ask the same route, each under its own
 * token type.
 */
const readDetails = async (service: HttpService, order: string) =>
  readAs(tokenizedPayment, (await service.get(`/loyaltypayment/details/${path(order)}`)).data);

/** The card gateway. Refusals come inside its successful answers. */
export class PaycometService extends HttpService {
  constructor() {
    super(TokenType.PAYCOMET, config('PAYCOMET_BASE_URL'));
  }

  /** What the gateway recorded under a payment order. */
  async getPaymentInfo(order: string, terminal?: string): Promise<unknown> {
    // `order: true` is a mere flag here; the order's id itself goes into the route.
    const body = { payment: { terminal, order: true } };
    return (await this.post(`/payments/${path(order)}/info`, body)).data;
  }

  /** Asks for the page on which a card is entered. */
  async getForm(request: FormRequest) {
    const { operationType, productDescription, order, amount, idUser, tokenUser, terminal } =
      request;
    // The terminal and the description go in twice, beside the payment and inside it. A card's
    // pair is undefined when a new card is to be entered, and JSON then leaves both keys out.
    const { data } = await this.post('/form', {
      operationType,
      language: config('PAYCOMET_LANGUAGE'),
      terminal,
      productDescription,
      payment: {
        secure: 1,
        currency: config('PAYCOMET_MERCHANT_CURRENCY'),
        terminal,
        order,
        amount,
        idUser,
        tokenUser,
        productDescription,
        ...merchant(),
      },
    });
    // The address may be absent from what is returned; `getPaymentFormThunk` turns that into a
    // failure.
    return readAs(cardForm, data);
  }

  /** Charges a card. */
  async preauthPayment(request: ChargeRequest) {
    const { productDescription, order, amount, idUser, tokenUser, originalIp, terminal } = request;
    // Built key by key rather than spread from the request, so that just these fields go out.
    // `merchant()` adds the addresses to return to after "ok" or "ko".
    const payment = {
      originalIp,
      terminal,
      order,
      amount,
      currency: config('PAYCOMET_MERCHANT_CURRENCY'),
      methodId: '1',
      secure: 1,
      idUser,
      tokenUser,
      productDescription,
      userInteraction: 1,
      ...merchant(),
      notifyDirectPayment: 1,
      tokenize: 1,
      scoring: 0,
      TRXType: '',
      scaException: '',
      deferred: 0,
    };
    return readAs(preauthResult, (await this.post('/payments/preauth', { payment })).data);
  }

  async getCardInfo(terminal?: string, idUser?: string, tokenUser?: string) {
    const { data } = await this.post('/cards/info', { terminal, idUser, tokenUser });
    return readAs(cardInfo, data);
  }
}

/** The cards that members save. */
export class PaymentMethodsService extends HttpService {
  constructor() {
    super(TokenType.COGNITO, config('LOYALTY_HEROKU_BASE_URL'));
  }

  /**
   * Shared by saving and editing, whose answers have the same shape.
   */
  private async change(operation: string, body: object) {
    const { data } = await this.post(`/loyaltycrmsf/apexrest/${operation}`, body);
    return readAs(savedCardAnswer, data);
  }

  async findPaymentMethods(memberNumber: number) {
    const answer = await this.post('/loyaltycrmsf/apexrest/findPaymentMethods', { memberNumber });
    return readAs(savedCards, answer.data).paymentMethods;
  }

  /** The answer's "KO" means that the card is saved already. */
  async createPaymentMethod(card: PaymentMethod) {
    // The card is spread last, so a `default` or `type` of its own replaces these two.
    const answer = await this.change('createPaymentMethod', {
      default: false,
      type: 'Tarjeta',
      ...card,
    });
    // Fails on codes from 400 up, even inside an answer that arrived normally. An absent code
    // becomes NaN, which is not >= 400, so that answer is returned for the slice to judge by its
    // message.
    if (Number(answer.code) >= 400) throw { message: `Response error code: ${answer.code}` };
    return answer;
  }

  /**
   * `delete` is sent with each edit, as false unless a removal is asked for.
   */
  editPaymentMethods(card: PaymentMethod, remove = false) {
    return this.change('editPaymentMethods', { ...card, delete: remove });
  }

  /** As the payment back office gives them, for the member's own session. */
  getDetails = (order: string) => readDetails(this, order);
}

/** The payment back office. */
export class PaymentService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('LOYALTY_HEROKU_BASE_URL'));
  }

  getDetails = (order: string) => readDetails(this, order);

  /** The gateway's terminal of a restaurant, by its business line and its code at the point of sale. */
  async getTPV(brand: string, restaurant: string) {
    const { data } = await this.get(`/panel/tpv/get_tpv/${path(brand, restaurant)}`);
    return readAs(tpv, data);
  }

  async getOrderDetails(id: string) {
    return readAs(orderDetail, (await this.get(`/loyaltypayment/ordenDetails/${path(id)}`)).data);
  }
}

/**
 * Gives `extra` its types in the operations; the slice registers the instances under these same
 * names.
 */
declare module '@/core/store' {
  interface Services {
    cardGateway: PaycometService;
    savedCards: PaymentMethodsService;
    payments: PaymentService;
  }
}
