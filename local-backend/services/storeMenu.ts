import { type Service } from '../backend';
import { Refusal } from '../refusal';

/** The service that a restaurant must offer for each channel. */
const CHANNELS: Record<string, string> = { Take_Away: '7', Delivery: '9' };

/** What each restaurant sells to take away, or delivers. */
export const storeMenu: Service = (app, { state, only }) => {
  app.get<{ Params: { id: string; channel: string } }>(
    '/menu/store/:id/channel/:channel',
    { preHandler: only.app },
    async ({ params: { id, channel } }) => {
      const store = state.stores.find(({ centroCostosSap }) => centroCostosSap === id);
      const menu = store && state.menus[store.lineaDeNegocio];
      const isOffered = store?.serviciosPorUnidad?.some(
        ({ servicio }) => servicio === CHANNELS[channel],
      );
      if (!menu || !isOffered) throw new Refusal(404, `Store ${id} has no menu for ${channel}`);
      const items = menu.products.map(({ IdProducto: id, DesProducto }) => [
        id,
        { id, title: { translations: DesProducto } },
      ]);
      return { items: Object.fromEntries(items) };
    },
  );
};
