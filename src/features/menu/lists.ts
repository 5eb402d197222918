import type { AppError } from '@/core/errors';
import { anything, list, number, type ReadBy, record, text } from '@/core/http/answers';

import { type definitionRow, type MenuProduct, type MenuRequest, type MenuUnit } from './model';
import type { MenusService } from './service';

export const categoryRow = record({ id: text, name: text }, 'id');
export type MenuCategoryRow = ReadBy<typeof categoryRow>;

/** Puts an article into a category, or an option into a group of options. */
export const groupRow = record(
  {
    IdArticulo: text,
    IdGrupo: text,
    /** Channel. */
    GTipoPed: number,
    Visible: text,
    /** "1" for a set menu. */
    EsMenu: text,
    /** Set for a sub-product of the category. */
    Subgrupo: anything,
    Nivel: number,
    /** A "1" for each day on which the row holds, Monday first. */
    DiasSemana: text,
    /** From and to, each day: "HH:mm:ss". */
    DeHora: text,
    HastaHora: text,
    /** First and last day: "DD/MM/YYYY". */
    DeFecha: text,
    AFecha: text,
    /** Highest first. */
    Orden: number,
  },
  'IdArticulo',
  'IdGrupo',
);
export type MenuGroupRow = ReadBy<typeof groupRow>;

export type MenuDefinitionRow = ReadBy<typeof definitionRow>;

const priceRow = record(
  {
    IdArticulo: text,
    /** Euros. */
    PVP: number,
    /** Euros on top of a set menu. */
    SuplementoMenu: number,
    /** First day: "DD/MM/YYYY". */
    FechaVigor: text,
  },
  'IdArticulo',
);
export type MenuPriceRow = ReadBy<typeof priceRow>;

export const tariff = record({ IdTarifa: text, Articulos: list(priceRow) }, 'IdTarifa');
export type MenuTariff = ReadBy<typeof tariff>;

/** What all of a brand's menus are made of. */
export interface BrandLists {
  categories: MenuCategoryRow[];
  groups: MenuGroupRow[];
  products: MenuProduct[];
  definitions: MenuDefinitionRow[];
}

/** What a restaurant adds. The unit is missing where the menu service knows no restaurants. */
export interface RestaurantLists {
  unit?: MenuUnit;
  prices: MenuPriceRow[];
}

export interface MenuLists extends BrandLists {
  restaurant?: RestaurantLists;
}

const failure = (code: string, message: string): AppError => ({ code, message });

/** Everything that a menu is made of. */
export async function readLists(
  menus: MenusService,
  { brand, brandId, restaurant }: MenuRequest,
  signal?: AbortSignal,
): Promise<MenuLists> {
  const [categories, groups, products, definitions, ofRestaurant] = await Promise.all([
    menus.getCategories(brand, signal),
    menus.getGroups(brand, signal),
    menus.getProducts(brand, signal),
    menus.getMenus(brand, signal),
    restaurant && brandId ? readRestaurantLists(menus, { restaurant, brandId }, signal) : undefined,
  ]);
  return { categories, groups, products, definitions, restaurant: ofRestaurant };
}

/** The restaurant's record in both back ends, and its tariff. */
async function readRestaurantLists(
  menus: MenusService,
  { restaurant, brandId }: { restaurant: string; brandId: string },
  signal?: AbortSignal,
): Promise<RestaurantLists> {
  const [store] = await menus.findStores({ marca: brandId, codigoPos: restaurant }, signal);
  if (!store?.centroCostosSap || !store.lineaDeNegocio) {
    throw failure(
      '404',
      'No unit identifier detected. Verify if this restaurant is provisioned for the APP',
    );
  }
  const [rows, tariffs, record] = await Promise.all([
    menus.getRestaurants(store.lineaDeNegocio, signal),
    menus.getPrices(store.lineaDeNegocio, signal),
    menus.getStore(store.centroCostosSap, signal),
  ]);
  if (!rows || !tariffs) return { prices: [] };

  const id = restaurant.replaceAll('UNI0', '');
  const row = rows.find(({ IdTienda }) => IdTienda === id);
  if (!row) throw failure('404', 'Restaurant not found');
  const unit = { ...row, ...record };
  if (!unit.TarifaVenta) throw failure('ERROR', 'This unit has no fee ID');
  const tariff = tariffs.find(({ IdTarifa }) => IdTarifa === unit.TarifaVenta);
  return { unit, prices: tariff?.Articulos ?? [] };
}
