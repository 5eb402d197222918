import { clock } from '@/core/clock';
import { config } from '@/core/config';
import {
  CUSTOMER_TOKEN_EXPIRE_MS,
  EcommerceConstants,
  HttpService,
  KEY_ECOMMERCE_DATA,
  readAs,
  record,
  text,
  TokenType,
} from '@/core/http';
import { load, saveForNow } from '@/core/storage';

import type { Caller } from './caller';

/** A member at the commerce service. */
export interface EcommerceCustomer {
  customerId: string;
  customerNo: string;
}

export interface EcommerceTokenData {
  token: string;
  /** In milliseconds. */
  tokenExpire: number;
  /** Whose it is: the member's id in the member pool; none for a guest. */
  cognitoSub?: string;
  customerData?: EcommerceCustomer;
}

const tokenAnswer = record({ token: text, customer_id: text, customer_no: text });

const expiry = () => clock.now().getTime() + CUSTOMER_TOKEN_EXPIRE_MS;

/** The requests that a customer token comes from. */
class TokenService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('ECOMMERCE_BASE_URL'));
  }

  async requestGuestTokenService(brand: string): Promise<EcommerceTokenData> {
    const { token } = readAs(
      tokenAnswer,
      (await this.post(`/guestcustomers/${brand}/auth`, { type: 'guest' })).data,
    );
    if (!token) throw { message: 'GUEST CUSTOMER TOKEN ERROR' };
    return { token, tokenExpire: expiry() };
  }

  async requestUserToken(cognitoSub: string, brand: string): Promise<EcommerceTokenData> {
    const { AUTHENTICATION_PROVIDER_ID: provider } = EcommerceConstants;
    const body = { client_id: config('DWSSO_CLIENT_ID'), login: `${provider}-${cognitoSub}` };
    const answer = readAs(tokenAnswer, (await this.post(`/customers/${brand}/auth`, body)).data);
    const { token, customer_id: customerId, customer_no: customerNo = '' } = answer;
    if (!token || !customerId) throw { message: 'USER CUSTOMER TOKEN ERROR' };
    return {
      token,
      tokenExpire: expiry(),
      cognitoSub,
      customerData: { customerId, customerNo },
    };
  }
}

const ownerOf = ({ isLoggedIn, cognitoSub }: Caller) =>
  isLoggedIn ? (cognitoSub ?? '') : undefined;

/** Requests that find no token share one new one. */
const onTheWay = new Map<string | undefined, Promise<EcommerceTokenData>>();

/** Base of the commerce service's clients: their calls carry a customer's token as well. */
export class HttpServiceEcommerce extends HttpService {
  private readonly tokens = new TokenService();

  constructor() {
    super(TokenType.ZORVO, config('ECOMMERCE_BASE_URL'));
  }

  /** The one kept on the phone while it lasts, if it is the caller's own. */
  async getCustomerToken(caller: Caller): Promise<EcommerceTokenData> {
    const owner = ownerOf(caller);
    const kept = await load<EcommerceTokenData>(KEY_ECOMMERCE_DATA);
    const isValid = kept?.token && kept.cognitoSub === owner;
    if (isValid && kept.tokenExpire > clock.now().getTime()) return kept;
    const running = onTheWay.get(owner);
    if (running) return running;
    const asked = this.newToken(caller.brand, owner).finally(() => onTheWay.delete(owner));
    onTheWay.set(owner, asked);
    return asked;
  }

  /** What a call made for somebody goes out with. */
  protected async as(caller: Caller) {
    const { token } = await this.getCustomerToken(caller);
    return { headers: { ecommercesession: token } };
  }

  private async newToken(brand: string, owner?: string) {
    const keep = saveForNow();
    const token = await (owner === undefined
      ? this.tokens.requestGuestTokenService(brand)
      : this.tokens.requestUserToken(owner, brand));
    await keep(KEY_ECOMMERCE_DATA, token);
    return token;
  }
}
