import { type Service } from '../backend';

export const menu: Service = (app, { state, only }) => {
  app.get<{ Params: { brand: string } }>(
    '/getrestaurantgroups/:brand',
    { preHandler: only.app },
    async ({ params }) => state.menuGroups[params.brand] ?? [],
  );
};
