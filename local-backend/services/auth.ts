/*
 * Exchanges the app's configured user name and password for a signed service token.
 */
import { type Service } from '../backend';
import { Refusal } from '../refusal';
import { signToken, tokenKey } from '../tokens';

export const auth: Service = (app, { config, state }) => {
  app.post<{ Body?: { username?: string; password?: string } }>('/token', async ({ body }) => {
    if (body?.username !== config.APP_USER || body?.password !== config.APP_PWD) {
      throw new Refusal(401, 'Wrong user name or password');
    }
    // Read on each request, so a changed lifetime counts from the next token on.
    const { serviceTokenSeconds } = state.settings;
    const token = signToken(
      { sub: config.APP_USER },
      serviceTokenSeconds,
      tokenKey(config, 'service'),
    );
    return { token: `Bearer ${token}` };
  });
};
