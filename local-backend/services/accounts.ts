import { type Service } from '../backend';
import { findAccount } from './pool/accounts';

/** Tells the state of an address's account. The app reads the body's status, not the answer's. */
export const accounts: Service = (app, { state }) => {
  app.get<{ Querystring: { email?: string } }>('/api/users/validate/mail', async ({ query }) => {
    const account = findAccount(state.pool, query.email ?? '');
    return account
      ? { response: { statusCode: 200, response: { UserStatus: account.status } } }
      : { response: { statusCode: 422 } };
  });
};
