import type { RestaurantRecord } from '../restaurants';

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
export interface MenuText {
  es?: string;
}

/** A price as shown: a text with two decimals, or 0 where the restaurant has none. */
export type ShownPrice = string | 0;

export interface MenuQualifier {
  /** The option's own product. */
  IdCalificativo: string;
  IdGrupo: string;
  DesCalificativo?: MenuText;
  DesGrupo?: MenuText;
  TipoCalificativo?: string;
  PVPIncremento?: number;
  Canal?: number;
  Suplemento?: number;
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

/** A part of a set menu. */
export interface MenuComponent {
  IdProducto: string;
  /** "A" in even weeks, "B" in odd ones, empty in all. */
  Secuencia?: string;
  Suplemento?: number;
  /** The course. */
  GuiaMenu?: MenuText;
  Canal?: number;
  LineaNegocio?: string;
  Producto?: MenuProduct;
}

export interface MenuProduct {
  IdProducto: string;
  DesProducto?: MenuText;
  DesCorta?: MenuText;
  Observaciones?: MenuText;
  /** Name of its family. */
  DesFamilia?: string;
  /** "O" for a choice, which costs what its options cost. */
  TipoProducto?: string;
  Canal?: number;
  Imagen?: string;
  PreviewImagen?: string;
  Calificadores?: MenuQualifier[];
  TiendasExcluidas?: string[] | string;
  subProducts?: unknown[];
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
export interface MenuRestaurantRow {
  /** Its code at the point of sale, without the leading "UNI0". */
  IdTienda?: string;
  DesTienda?: string;
  TarifaVenta?: string;
}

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
}

/** A category as the list shows it. */
export interface MenuSection {
  id: string;
  name: string;
  product: MenuProduct[];
  subgroups: MenuProduct[];
}
