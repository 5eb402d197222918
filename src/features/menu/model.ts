import { anything, list, number, type ReadBy, record, text } from '@/core/http/answers';

import type { RestaurantRecord } from '@/core/restaurantRecord';

/** Flags of the menu service's rows. */
export enum Check {
  enable = '1',
  disable = '0',
}

/** Where something is sold. */
export enum EChannels {
  LOCAL = 0,
  TAKEAWAYDELIVERY = 1,
  DUDUV = 2,
}

/** Prices up to which a set menu counts as having none, and as one not to show. */
export enum EProductStaticValues {
  NEAR_ZERO = 0.0001,
  ZERO = 0,
  NON_ZERO = 1,
}

/** Where an option's price comes from. */
export enum ETipoCalificativo {
  PRICE_FROM_PVP = 'P',
  PRICE_FROM_PVP_AND_DETAIL_PVP = 'E',
  PRICE_FROM_DETAIL_PVP1 = 'S',
  PRICE_FROM_DETAIL_PVP2 = 'G',
  PRICE_FROM_DETAIL_PVP3 = 'C',
}

/** Texts come by language; the app keeps the Spanish one. */
const menuText = record({ es: text });
export type MenuText = ReadBy<typeof menuText>;

/** A price as shown: a text with two decimals, or 0 where the restaurant has none. */
export type ShownPrice = string | 0;

const qualifierRow = record(
  {
    /** The option's own product. */
    IdCalificativo: text,
    IdGrupo: text,
    DesCalificativo: menuText,
    DesGrupo: menuText,
    TipoCalificativo: text,
    PVPIncremento: number,
    Canal: number,
    Suplemento: number,
  },
  'IdCalificativo',
  'IdGrupo',
);

export interface MenuQualifier extends ReadBy<typeof qualifierRow> {
  Imagen?: string;
  PreviewImagen?: string;
  LineaNegocio?: string;
  PrecioVigente?: ShownPrice;
}

export interface MenuModifier extends MenuQualifier {
  DesProducto?: MenuText;
  Observaciones?: MenuText;
  TipoProducto?: string;
  /** Up to 1 for a component, above or absent for an option. */
  Nivel?: number;
  Calificadores?: MenuQualifier[];
}

const componentRow = record(
  {
    IdProducto: text,
    /** "A" in even weeks, "B" in odd ones, empty in all. */
    Secuencia: text,
    Suplemento: number,
    /** The course. */
    GuiaMenu: menuText,
    Canal: number,
    LineaNegocio: text,
  },
  'IdProducto',
);

/** A part of a set menu. */
export interface MenuComponent extends ReadBy<typeof componentRow> {
  Producto?: MenuProduct;
}

const productFields = {
  IdProducto: text,
  DesProducto: menuText,
  DesCorta: menuText,
  Observaciones: menuText,
  /** Name of its family. */
  DesFamilia: text,
  /** "O" for a choice, which costs what its options cost. */
  TipoProducto: text,
  Canal: number,
  Imagen: text,
  Calificadores: list(qualifierRow),
  /** A list, or all in one text. */
  TiendasExcluidas: (sent: unknown) => list(text)(sent) ?? text(sent),
  subProducts: list(anything),
};

export const productRow = record(productFields, 'IdProducto');

/** What a set menu consists of. Its other fields take the place of the product's. */
export const definitionRow = record(
  { ...productFields, Componentes: list(componentRow) },
  'IdProducto',
);

export interface MenuProduct extends ReadBy<typeof productRow> {
  PreviewImagen?: string;
  LineaNegocio?: string;
  PrecioVigente?: ShownPrice;
  IdGrupo?: string;
  EsMenu?: string;
  /** Options by their group's id. */
  productModifiers?: Record<string, MenuModifier[]>;
  Suplemento?: number;
  Componentes?: MenuComponent[];
}

/** A category and what it holds, under the category's id, which is the only key. */
export type MenuCategoryEntry = Record<
  string,
  { category: string; products: MenuProduct[]; subgroups: MenuProduct[] }
>;

/** A restaurant as the menu service lists it. */
export const restaurantRow = record({
  /** Its code at the point of sale, without the leading "UNI0". */
  IdTienda: text,
  DesTienda: text,
  TarifaVenta: text,
});
export type MenuRestaurantRow = ReadBy<typeof restaurantRow>;

/** The restaurant that a menu was built for, as the menu service and the content service know it. */
export interface MenuUnit extends MenuRestaurantRow, RestaurantRecord {
  marcaPos?: string;
  /** When it was read; an ISO text. */
  consultinOn?: string;
}

/** What a menu is asked for. Without a restaurant it is the brand's own, which has no prices. */
export interface MenuRequest {
  /** Business-line code. */
  brand: string;
  /** Theme id of the brand, under which the restaurant is found. */
  brandId?: string;
  /** The restaurant's code at the point of sale. */
  restaurant?: string;
  groupsChannel: EChannels[];
  productsChannel: EChannels[];
  menuChannel: EChannels[];
}

export interface MenuData {
  /** Business-line code that the menu was built for. */
  brand: string;
  /** Absent for a brand's own menu, which has no prices. */
  restaurant?: MenuUnit;
  menus: MenuProduct[];
  categories: MenuCategoryEntry[];
  /** When something else is served, in milliseconds. */
  until?: number;
}

/** A category as the list shows it. */
export interface MenuSection {
  id: string;
  name: string;
  product: MenuProduct[];
  subgroups: MenuProduct[];
}
