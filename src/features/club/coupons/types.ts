export type {
  FilterChoice,
  FilterOptionData,
  FilterSegmentData,
  FilterSet,
} from '@/Components/Organisms/Filters';

/** A coupon of the member, as the loyalty back end lists it. */
export interface Coupon {
  codPromocion?: string;
  /** Identifies the coupon. */
  numeroDeCupon: string | number;
  nombrePromocion?: string;
  descripcion?: string;
  imagenPromocion?: string;
  /** A partner's logo, in place of the brand's. */
  logo?: string;
  marca: string;
  categoria?: string;
  categoriaDeOcio?: string;
  /** "Nacional", or province codes joined by ";". */
  provincia?: string;
  /** The channels that accept it. */
  canal?: string;
  fechaDesde?: string;
  fechaHasta?: string;
  fechaUltimaRedencion?: string;
  vecesRedimible?: number;
  vecesRedimido?: number;
  /** Euros, or "ver condiciones". */
  consumoMinimo?: number | string;
  aplicaEn?: string;
  /** HTML. */
  instruccionesDeRedencion?: string;
  /** HTML. */
  condicionesLegales?: string;
  ocio?: boolean;

  /** Expired, and still listed for some days. Set by the app. */
  disabled?: boolean;
  /** Valid in every brand. Set by the app. */
  isMultimarca?: boolean;
}

/** A coupon that the order or ticket at hand accepts. */
export interface UsableCoupon extends Coupon {
  brand: string;
  id: string;
  tabName: TabName;
}

export interface CouponsAnswer {
  cupones?: Coupon[];
}

export type TabName = 'promos' | 'ocio' | 'canjeadas';
/** The tabs that can be filtered. */
export type FilteredTab = Exclude<TabName, 'canjeadas'>;
export type PromotionsByTab = Record<TabName, Coupon[]>;

/** A club picture meant for the members of one level. */
export interface PromotionTeaser {
  tier_level: string;
  image: string;
}
