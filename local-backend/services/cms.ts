import { type Service } from '../backend';

export const cms: Service = (app, { state, only }) => {
  app.get('/statics/v2/notification', { preHandler: only.app }, async () => state.versionNotices);

  app.get('/statics/tycclub', { preHandler: only.app }, async () => state.clubTerms);

  // At its very start the app asks for a brand that does not exist yet.
  app.get<{ Querystring: { brand_id?: string } }>(
    '/statics/control-buttons',
    { preHandler: only.app },
    async ({ query }) => state.controlButtons[query.brand_id ?? ''] ?? [],
  );
};
