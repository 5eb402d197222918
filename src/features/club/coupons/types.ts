import { asSent, flag, list, number, type ReadBy, record, text } from '@/core/http/answers';

export type {
  FilterChoice,
  FilterOptionData,
  FilterSegmentData,
  FilterSet,
} from '@/Components/Organisms/Filters';

/** A coupon of the member, as the loyalty back end lists it. */
const listedCoupon = record(
  {
    codPromocion: text,
    /** Identifies the coupon. */
    numeroDeCupon: asSent,
    nombrePromocion: text,
    descripcion: text,
    imagenPromocion: text,
    /** A partner's logo, in place of the brand's. */
    logo: text,
    marca: text,
    categoria: text,
    categoriaDeOcio: text,
    /** "Nacional", or province codes joined by ";". */
    provincia: text,
    /** The channels that accept it. */
    canal: text,
    fechaDesde: text,
    fechaHasta: text,
    fechaUltimaRedencion: text,
    vecesRedimible: number,
    vecesRedimido: number,
    /** Euros, or "ver condiciones". */
    consumoMinimo: asSent,
    aplicaEn: text,
    /** HTML. */
    instruccionesDeRedencion: text,
    /** HTML. */
    condicionesLegales: text,
    ocio: flag,
  },
  'numeroDeCupon',
  'marca',
);

export interface Coupon extends ReadBy<typeof listedCoupon> {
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

export const couponsAnswer = record({ cupones: list(listedCoupon) });
export interface CouponsAnswer {
  cupones?: Coupon[];
}

export type TabName = 'promos' | 'ocio' | 'canjeadas';
/** The tabs that can be filtered. */
export type FilteredTab = Exclude<TabName, 'canjeadas'>;
export type PromotionsByTab = Record<TabName, Coupon[]>;

/** A club picture meant for the members of one level. */
export const promotionTeaser = record({ tier_level: text, image: text }, 'tier_level', 'image');
export type PromotionTeaser = ReadBy<typeof promotionTeaser>;
