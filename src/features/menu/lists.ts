import type { AppError } from '@/core/errors';

import type { MenuComponent, MenuProduct, MenuRequest, MenuUnit } from './model';
import type { MenusService } from './service';

export interface MenuCategoryRow {
  id: string;
  name: string;
}

/** Puts an article into a category, or an option into a group of options. */
export interface MenuGroupRow {
  IdArticulo: string;
  IdGrupo: string;
  /** Channel. */
  GTipoPed: number;
  Visible?: string;
  /** "1" for a set menu. */
  EsMenu?: string;
  /** Set for a sub-product of the category. */
  Subgrupo?: unknown;
  Nivel?: number;
  /** A "1" for each day on which the row holds, Monday first. */
  DiasSemana?: string;
  /** From and to, each day: "HH:mm:ss". */
  DeHora?: string;
  HastaHora?: string;
  /** First and last day: "DD/MM/YYYY". */
  DeFecha?: string;
  AFecha?: string;
  /** Highest first. */
  Orden?: number;
}

/** What a set menu consists of. Its other fields take the place of the product's. */
export interface MenuDefinitionRow {
  IdProducto: string;
  Componentes?: MenuComponent[];
}

export interface MenuPriceRow {
  IdArticulo: string;
  /** Euros. */
  PVP?: number;
  /** Euros on top of a set menu. */
  SuplementoMenu?: number;
  /** First day: "DD/MM/YYYY". */
  FechaVigor?: string;
}

export interface MenuTariff {
  IdTarifa: string;
  Articulos?: MenuPriceRow[];
}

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

const LANGUAGES = new Set(['ca', 'en', 'eu', 'gl', 'de', 'fr']);

/** The same without the texts that the app doesn't read. */
export function payloadCleanup<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(payloadCleanup) as Value;
  if (typeof value !== 'object' || value === null) return value;
  const kept: Record<string, unknown> = {};
  for (const key in value) if (!LANGUAGES.has(key)) kept[key] = payloadCleanup(value[key]);
  return kept as Value;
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
