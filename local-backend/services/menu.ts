/*
 * Answers the restaurants' menus per business line, for callers that only.app lets in. Five lists
 * come from one stored menu and differ just in the part that they read. The list of restaurants is
 * built from the stores instead, with each store's tariff and its code without "UNI0": "UNI0101"
 * would give "101".
 */
import { type Service } from '../backend';
import { type BrandMenu, tariffOf } from '../seeds/menu';

/** What the restaurants serve, in flat lists for each business line. */
export const menu: Service = (app, { state, only }) => {
  // Registers one route per list. The path parameter is the key into state.menus.
  const list = (path: string, read: (menu: BrandMenu) => unknown) =>
    app.get<{ Params: { brand: string } }>(
      `/${path}/:brand`,
      { preHandler: only.app },
      async ({ params }) => {
        // An unknown brand gives an empty list, not an error.
        const brandMenu = state.menus[params.brand];
        return brandMenu ? read(brandMenu) : [];
      },
    );

  list('cms/getcategoriesweights', ({ categories }) => categories);
  list('getrestaurantgroups', ({ groups }) => groups);
  list('getrestaurantproducts', ({ products }) => products);
  // The exception among the lists: a brand without set menus gets an object with an error mark in
  // place of an empty array.
  list('getrestaurantmenus', ({ setMenus }) => (setMenus.length ? setMenus : { error: true }));
  list('getrestaurantprices', ({ tariffs }) => tariffs);

  app.get<{ Params: { brand: string } }>(
    '/getrestaurants/:brand',
    { preHandler: only.app },
    async ({ params }) =>
      state.stores
        .filter(({ lineaDeNegocio }) => lineaDeNegocio === params.brand)
        .map(({ codigoPos, nombre }) => ({
          IdTienda: codigoPos.replace('UNI0', ''),
          DesTienda: nombre,
          TarifaVenta: tariffOf(codigoPos),
        })),
  );
};
