/*
 * Hands the content parameters to callers with the app's token.
 */
import { type Service } from '../backend';

export const cmsApi: Service = (app, { state, only }) => {
  app.get('/parametros', { preHandler: only.app }, async () => state.parameters);
};
