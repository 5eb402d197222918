/*
 * Builds starting coupons and movements of points for member 1001, both keyed by member number.
 * `coupon` completes a short description with shared defaults, so an entry spells out only what
 * sets it apart. Dates come from `day`, as offsets in days, which keeps the valid, used and
 * expired cases in the same state whenever the data is built. The seed functions return new
 * objects on each call, so changes to one result do not reach the next.
 */
import { day } from '../days';

export type Coupon = {
  /**
   * 'P' and the coupon number unless an entry gives its own: '5001' becomes 'P5001'.
   */
  codPromocion: string;
  numeroDeCupon: string;
  nombrePromocion: string;
  descripcion: string;
  /**
   * Compared by exact spelling, capitals included: 'KIRO' and 'Kiro' are different values.
   * 'multimarca' stands in place of a single brand.
   */
  marca: string;
  categoria: string;
  categoriaDeOcio: string;
  /**
   * Codes joined by ";", as in '28;8', or the word 'Nacional'. Absent on the coupons that are not
   * partner deals.
   */
  provincia?: string;
  canal: string;
  fechaDesde: string;
  /**
   * Coupons 5005 and 5006 ended 15 and 16 days ago, one on either side of the limit for showing an
   * expired coupon.
   */
  fechaHasta: string;
  fechaUltimaRedencion?: string;
  vecesRedimible: number;
  /**
   * Counts up to `vecesRedimible`. Coupon 5004 has 1 of 1, so no use is left.
   */
  vecesRedimido: number;
  /**
   * Either an amount or a fixed text, so check the type before doing arithmetic with it.
   */
  consumoMinimo: number | 'ver condiciones';
  aplicaEn: string;
  instruccionesDeRedencion: string;
  condicionesLegales: string;
};

/**
 * The number, name and brand have no sensible default and must be given; any other field may be
 * given to replace its default.
 */
type KnownCoupon = Pick<Coupon, 'numeroDeCupon' | 'nombrePromocion' | 'marca'> & Partial<Coupon>;

/**
 * `known` is spread last so that its fields win over the defaults. A field passed explicitly as
 * undefined would also win and blank the default.
 */
const coupon = (known: KnownCoupon): Coupon => ({
  codPromocion: `P${known.numeroDeCupon}`,
  descripcion: known.nombrePromocion,
  categoria: 'Promoción',
  categoriaDeOcio: '',
  canal: 'POS;Take-Away;Delivery',
  fechaDesde: day(-30),
  fechaHasta: day(10),
  vecesRedimible: 1,
  vecesRedimido: 0,
  consumoMinimo: 'ver condiciones',
  aplicaEn: 'Restaurante, a domicilio y para recoger',
  instruccionesDeRedencion: 'Muestra el código en el restaurante.',
  condicionesLegales: '<p>No acumulable a otras promociones.</p>',
  ...known,
});

/** Coupons by member number. */
export const seedCoupons = (): Record<number, Coupon[]> => ({
  1001: [
    coupon({ numeroDeCupon: '5001', nombrePromocion: 'Postre gratis', marca: 'KIRO' }),
    coupon({ numeroDeCupon: '5002', nombrePromocion: 'Café gratis', marca: "Dorrel's Sandera" }),
    coupon({ numeroDeCupon: '5003', nombrePromocion: '10% en todo', marca: 'multimarca' }),
    coupon({
      numeroDeCupon: '5004',
      nombrePromocion: 'Ya usada',
      marca: 'multimarca',
      vecesRedimido: 1,
      fechaUltimaRedencion: day(-3),
    }),
    coupon({
      numeroDeCupon: '5005',
      nombrePromocion: 'Caducada visible',
      marca: 'KIRO',
      fechaHasta: day(-15),
    }),
    coupon({
      numeroDeCupon: '5006',
      nombrePromocion: 'Caducada oculta',
      marca: 'KIRO',
      fechaHasta: day(-16),
    }),
    // No brand is spelt like this: the app leaves the coupon out.
    coupon({ numeroDeCupon: '5007', nombrePromocion: 'Marca mal escrita', marca: 'Kiro' }),
    coupon({ numeroDeCupon: '5008', nombrePromocion: 'Tacos', marca: "Quenta's" }),
    coupon({
      numeroDeCupon: '5101',
      nombrePromocion: 'Cine 2x1',
      marca: 'multimarca',
      categoria: 'Acuerdo con Partner',
      categoriaDeOcio: 'Cine y teatro',
      provincia: '28;8',
    }),
    coupon({
      numeroDeCupon: '5102',
      nombrePromocion: 'Hotel -20%',
      marca: 'multimarca',
      categoria: 'Acuerdo con Partner',
      categoriaDeOcio: 'Viajes',
      provincia: 'Nacional',
    }),
  ],
});

export type Movement = {
  tipoConsumo: string;
  /**
   * Left out, like `restaurante`, when points expire, since no visit lies behind that movement.
   */
  canalConsumo?: 'POS' | 'Delivery' | 'Take-Away';
  restaurante?: string;
  fechaTransaccion: string;
  /**
   * Positive even when points are lost: the expiry row holds 50, not -50. The direction has to be
   * read from `tipoConsumo`.
   */
  puntos: number;
  /** A path on this server; the answer needs the whole address. */
  urlDeFactura?: string;
  subioAOro?: boolean;
  subioAPlata?: boolean;
  bajoAPlata?: boolean;
  bajoABronce?: boolean;
};

/** Movements of points by member number, oldest first. */
export const seedHistory = (): Record<number, Movement[]> => ({
  1001: [
    {
      tipoConsumo: 'Comida',
      canalConsumo: 'POS',
      restaurante: 'Kiro Centro',
      fechaTransaccion: day(-90),
      puntos: 120,
      urlDeFactura: '/images/tickets/1001-1.pdf',
      subioAPlata: true,
    },
    {
      tipoConsumo: 'Desayuno',
      canalConsumo: 'POS',
      restaurante: 'Dorrel Norte',
      fechaTransaccion: day(-60),
      puntos: 20,
    },
    {
      tipoConsumo: 'Cena',
      canalConsumo: 'Take-Away',
      restaurante: 'Kiro Centro',
      fechaTransaccion: day(-30),
      puntos: 90,
      // This ticket does not exist.
      urlDeFactura: '/images/tickets/missing.pdf',
      subioAPlata: true,
    },
    { tipoConsumo: 'Vencimiento puntos', fechaTransaccion: day(-7), puntos: 50 },
  ],
});
