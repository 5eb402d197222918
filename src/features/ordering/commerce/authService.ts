import { isAxiosError } from 'axios';

import { EcommerceConstants, readAs, record, text } from '@/core/http';

import type { Caller } from './caller';
import { type EcommerceCustomer, HttpServiceEcommerce } from './client';

const customerRecord = record({ customer_id: text, customer_no: text }, 'customer_id');

const isRegistered = (failure: unknown) =>
  isAxiosError<{ fault?: { type?: string } }>(failure) &&
  failure.response?.data?.fault?.type === 'CustomerAlreadyRegisteredException';

const { AUTHENTICATION_PROVIDER_ID: provider } = EcommerceConstants;

/** The commerce service's customers, of whom every member becomes one. */
export class EcommerceAuthService extends HttpServiceEcommerce {
  /** Nothing while the member is none yet, or can't be asked about. */
  async signInCustomer(caller: Caller): Promise<EcommerceCustomer | undefined> {
    try {
      return (await this.getCustomerToken(caller)).customerData;
    } catch {
      return undefined;
    }
  }

  /** Gives the customer that the member is already, if they are one. */
  async createCustomer(caller: Caller, email: string): Promise<EcommerceCustomer> {
    // Nobody has a token of their own before they are a customer.
    const guest = { ...caller, isLoggedIn: false };
    const external_id = caller.cognitoSub ?? '';
    const body = { authentication_provider_id: provider, external_id, email };
    try {
      const path = `/customers/${caller.brand}/auth/signup`;
      return customerOf((await this.post(path, body, await this.as(guest))).data);
    } catch (failure) {
      if (isRegistered(failure)) return this.getCustomer(guest, external_id);
      throw failure;
    }
  }

  private async getCustomer(caller: Caller, externalId: string): Promise<EcommerceCustomer> {
    const params = { external_id: externalId, authentication_provider_id: provider };
    const path = `/customers/${caller.brand}/profile`;
    return customerOf((await this.get(path, { ...(await this.as(caller)), params })).data);
  }
}

function customerOf(body: unknown): EcommerceCustomer {
  const { customer_id: customerId, customer_no: customerNo = '' } = readAs(customerRecord, body);
  return { customerId, customerNo };
}
