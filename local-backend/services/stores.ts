/*
 * Answers searches for restaurants, reads of a single one and reads of the service catalogue, all
 * from the shared state. A search first filters by services, brand, code and words, then drops and
 * sorts the matches by distance. The page is cut last, so that the total counts every match.
 * Distances and whole picture addresses are put on copies, which leaves the stores in the state as
 * they were seeded.
 */
import { type Service } from '../backend';
import { Refusal } from '../refusal';
import { type Store } from '../seeds/stores';
import { plain } from '../text';

type Query = Record<string, string | string[] | undefined>;

/**
 * A query key arrives as a string, as an array when it is repeated, or not at all. All three
 * become a flat list, which is empty for a missing key.
 */
const listOf = (value: Query[string]) => [value ?? []].flat();
const textOf = (value: Query[string]) => listOf(value)[0] ?? '';

const EARTH_RADIUS = 6371;
/** Asked for when no distance was chosen: the whole country, and places without a position. */
const ANYWHERE = 2500;
/** How far orders are carried. */
const DELIVERY_DISTANCE = 6;

type Point = { latitud: number; longitud: number };

export function kilometres(from: Point, to: Point): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (a: number, b: number) => Math.sin(radians(b - a) / 2) ** 2;
  const height = half(from.latitud, to.latitud);
  const width = half(from.longitud, to.longitud);
  const cosines = Math.cos(radians(from.latitud)) * Math.cos(radians(to.latitud));
  // This is the haversine formula: half gives the squared sine of half an angle, and the cosines
  // shrink the east-west part away from the equator. The radius is in kilometres, so the result is
  // too.
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(height + cosines * width));
}

/** The stores within reach, the nearest first, each with its distance. */
function near(stores: Store[], query: Query): Store[] {
  const from = { latitud: Number(query.latitud), longitud: Number(query.longitud) };
  // A missing coordinate becomes NaN, which is falsy. The stores then keep their order and get no
  // distance.
  if (!from.latitud || !from.longitud) return stores;
  // Without a distance in the query this is NaN, and the filter below falls back to ANYWHERE.
  const reach = query.deliveryarea === 'true' ? DELIVERY_DISTANCE : Number(query.distance);
  return stores
    .map(store => {
      const { latitud, longitud } = store;
      // A store without a position counts as 2500 km away: it drops out of any smaller reach,
      // sorts behind nearer stores and shows no distance.
      if (latitud === null || longitud === null) return { store, distance: ANYWHERE };
      // Rounding comes before the filter, so a store 4.004 km away counts as 4 and is within a
      // reach of 4.
      const distance = Number(kilometres(from, { latitud, longitud }).toFixed(2));
      return { store: { ...store, distance }, distance };
    })
    .filter(({ distance }) => distance <= (reach || ANYWHERE))
    .sort((a, b) => a.distance - b.distance)
    .map(({ store }) => store);
}

function search(stores: Store[], query: Query): Store[] {
  const services = listOf(query.serviciosPorUnidad);
  // An empty text splits into one empty string; filter removes it, so that a blank brand restricts
  // nothing.
  const brands = textOf(query.marca).split(' OR ').filter(Boolean);
  // Both sides of the comparison go through plain, so accents and capitals do not matter. A blank
  // search leaves one empty word, which every text includes. Words match as parts of the text, in
  // any order.
  const words = plain(textOf(query.all)).split(/\s+/);
  const matches = stores.filter(store => {
    const { nombre, direccionUbicacion, localidad, codigoPostal } = store;
    const text = plain([nombre, direccionUbicacion, localidad, codigoPostal].join(' '));
    return (
      services.every(id => store.serviciosPorUnidad?.some(({ servicio }) => servicio === id)) &&
      (!brands.length || brands.includes(store.marca)) &&
      (!query.codigoPos || query.codigoPos === store.codigoPos) &&
      words.every(word => text.includes(word))
    );
  });
  return near(matches, query);
}

/** The directory of restaurants. */
export const stores: Service = (app, { state, only }) => {
  const withAddresses = (store: Store, host: string): Store => {
    const whole = <T extends { urlImagen: string }>(item: T) => ({
      ...item,
      urlImagen: item.urlImagen && `http://${host}${item.urlImagen}`,
    });
    return {
      ...store,
      imagenes: store.imagenes?.map(whole) ?? null,
      serviciosPorUnidad: store.serviciosPorUnidad?.map(whole) ?? null,
    };
  };

  app.get<{ Querystring: Query }>('/stores', { preHandler: only.app }, async ({ query, host }) => {
    const found = search(state.stores, query);
    // A missing size gives NaN and then undefined, which lets slice run to the end of the list.
    const page = found.slice(0, Number(query.size) || undefined);
    return { data: page.map(store => withAddresses(store, host)), total: found.length };
  });

  app.get<{ Params: { id: string } }>(
    '/stores/:id',
    { preHandler: only.app },
    async ({ params, host }) => {
      const store = state.stores.find(({ centroCostosSap }) => centroCostosSap === params.id);
      if (!store) throw new Refusal(404, `There is no store ${params.id}`);
      return withAddresses(store, host);
    },
  );

  app.get('/catalogs/servicios', { preHandler: only.app }, async () => ({
    records: state.serviceCatalogue,
  }));
};
