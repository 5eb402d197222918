/*
 * Builds the coupons that members start with, and the ones they receive on joining or moving over
 * from a former club. Everything goes through `coupon`, which lays the given fields over general
 * defaults; `leisure` puts partner defaults in between, so the order of strength is entry,
 * partner, general. Members 1001 and 1005 get hand-written cases, while 1006 gets 500 computed
 * ones for long lists. Dates are offsets from `day`, so a coupon meant to be valid or expired
 * stays so whenever the data is built.
 */
import { day } from '../days';

export type Coupon = {
  codPromocion: string;
  numeroDeCupon: string;
  nombrePromocion: string;
  descripcion: string;
  /** Paths on this server; the answer needs the whole addresses. */
  imagenPromocion?: string;
  /**
   * Set on some partner offers only; 6102 and 6103 have none, so a reader must cope without it.
   */
  logo?: string;
  /**
   * The match is on exact spelling, including capitals and apostrophes, so copy a value from an
   * entry that works, such as "Dorrel's Sandera".
   */
  marca: string;
  categoria: string;
  categoriaDeOcio: string;
  /**
   * One or more codes joined by ";", or 'Nacional'. Split it before comparing: '28;46' covers both
   * 28 and 46.
   */
  provincia?: string;
  /**
   * Channels joined by ";". `aplicaEn` says the same in words for the reader, and nothing derives
   * one from the other, so change both together.
   */
  canal: string;
  fechaDesde: string;
  fechaHasta: string;
  fechaUltimaRedencion?: string;
  vecesRedimible: number;
  /**
   * A coupon is used up once this reaches `vecesRedimible`, and `fechaUltimaRedencion` is then
   * given as well.
   */
  vecesRedimido: number;
  /**
   * Holds a number only where an entry sets one, such as 15 on 5001; otherwise the text default
   * stays.
   */
  consumoMinimo: number | 'ver condiciones';
  aplicaEn: string;
  instruccionesDeRedencion: string;
  condicionesLegales: string;
  /**
   * True on what `leisure` builds and absent, not false, on the rest.
   */
  ocio?: boolean;
};

/**
 * These three fields identify a coupon and have no default; the others are optional here because
 * `coupon` supplies them or `Coupon` lets them be absent.
 */
type KnownCoupon = Pick<Coupon, 'numeroDeCupon' | 'nombrePromocion' | 'marca'> & Partial<Coupon>;

/**
 * `picture('coffee')` gives '/images/promotions/coffee.svg', a path without a host.
 */
const picture = (name: string) => `/images/promotions/${name}.svg`;

/**
 * The spread of `known` must stay last: placed earlier, the defaults would overwrite the entry's
 * own dates, channels and conditions. It also carries over the partner texts that `leisure` passes
 * in.
 */
const coupon = (known: KnownCoupon): Coupon => ({
  codPromocion: `P${known.numeroDeCupon}`,
  descripcion: `${known.nombrePromocion}: un detalle del club para tu próxima visita.`,
  categoria: 'Promoción',
  categoriaDeOcio: '',
  canal: 'POS;Take-Away;Delivery',
  fechaDesde: day(-30),
  fechaHasta: day(10),
  vecesRedimible: 1,
  vecesRedimido: 0,
  consumoMinimo: 'ver condiciones',
  aplicaEn: 'Restaurante, a domicilio y para recoger',
  instruccionesDeRedencion:
    '<ol><li>Abre la promoci&oacute;n en la aplicaci&oacute;n.</li><li>Ens&eacute;&ntilde;ale el c&oacute;digo QR a tu camarero antes de pedir la cuenta.</li><li>En tu pedido a domicilio o para recoger, elige la promoci&oacute;n antes de pagar.</li></ol>',
  condicionesLegales:
    '<p>V&aacute;lida una vez por socio y mesa, hasta la fecha indicada. No acumulable a men&uacute;s ni a otras promociones. No canjeable por dinero.</p>',
  ...known,
});

/** Offered by a partner of the club: redeemed there, with no code of ours. */
const leisure = (known: KnownCoupon): Coupon =>
  coupon({
    categoria: 'Acuerdo con Partner',
    ocio: true,
    aplicaEn: 'Establecimientos del colaborador',
    instruccionesDeRedencion:
      '<p>Presenta tu tarjeta Velari en la taquilla o introduce el c&oacute;digo <b>VELARI</b> al reservar en la web del colaborador.</p>',
    condicionesLegales:
      '<p>Sujeto a disponibilidad. La oferta la presta el colaborador, que responde de ella.</p>',
    ...known,
  });

/**
 * One coupon for each state a list has to handle: valid, used up (5004), ended 15 days ago (5005),
 * ended 16 days ago (5006) and unknown brand (5007). Some have no picture, so that case is covered
 * too. Numbers 5001 to 5008 are ordinary and 5101 onwards are leisure.
 */
const ofAna = (): Coupon[] => [
  coupon({
    numeroDeCupon: '5001',
    nombrePromocion: 'Postre gratis',
    marca: 'KIRO',
    imagenPromocion: picture('dessert'),
    consumoMinimo: 15,
  }),
  coupon({
    numeroDeCupon: '5002',
    nombrePromocion: 'Café gratis',
    marca: "Dorrel's Sandera",
    imagenPromocion: picture('coffee'),
  }),
  coupon({
    numeroDeCupon: '5003',
    nombrePromocion: '10% en todo',
    marca: 'multimarca',
    imagenPromocion: picture('table'),
  }),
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
    imagenPromocion: picture('burger'),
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
  coupon({
    numeroDeCupon: '5008',
    nombrePromocion: 'Tacos',
    marca: "Quenta's",
    imagenPromocion: picture('tacos'),
  }),
  leisure({
    numeroDeCupon: '5101',
    nombrePromocion: 'Cine 2x1',
    marca: 'multimarca',
    categoriaDeOcio: 'Cine y teatro',
    provincia: '28;8',
    imagenPromocion: picture('cinema'),
    logo: '/images/partners/cine-lumbre.svg',
  }),
  leisure({
    numeroDeCupon: '5102',
    nombrePromocion: 'Hotel -20%',
    marca: 'multimarca',
    categoriaDeOcio: 'Viajes',
    provincia: 'Nacional',
    imagenPromocion: picture('hotel'),
    logo: '/images/partners/hoteles-brisa.svg',
  }),
];

/** The point of sale refuses this one as incompatible, whatever the ticket or order. */
export const INCOMPATIBLE_COUPON = '6004';

/**
 * Varies the channels: 6001 keeps all three, 6002 drops Delivery and 6003 is for POS alone. 6005
 * has a partner's logo but is built by `coupon`, so it lacks the `ocio` mark and keeps the
 * instructions for showing a code in the restaurant.
 */
const ofGema = (): Coupon[] => [
  coupon({
    numeroDeCupon: '6001',
    nombrePromocion: 'Hamburguesa Oro a mitad de precio',
    marca: 'KIRO',
    imagenPromocion: picture('burger'),
    fechaHasta: day(30),
    consumoMinimo: 20,
  }),
  coupon({
    numeroDeCupon: '6002',
    nombrePromocion: 'Pizza para compartir',
    marca: 'PELLINI',
    imagenPromocion: picture('pizza'),
    fechaHasta: day(20),
    canal: 'POS;Take-Away',
    aplicaEn: 'Restaurante y para recoger',
  }),
  coupon({
    numeroDeCupon: '6003',
    nombrePromocion: 'Merienda para dos',
    marca: "Dorrel's Sandera",
    imagenPromocion: picture('coffee'),
    fechaHasta: day(15),
    canal: 'POS',
    aplicaEn: 'Restaurante',
  }),
  coupon({
    numeroDeCupon: INCOMPATIBLE_COUPON,
    nombrePromocion: '15% de aniversario',
    marca: 'multimarca',
    imagenPromocion: picture('table'),
    condicionesLegales: '<p>No compatible con pedidos que ya tengan precios especiales.</p>',
  }),
  coupon({
    numeroDeCupon: '6005',
    nombrePromocion: 'Cata de aceites',
    marca: 'multimarca',
    categoria: 'Acuerdo comercial',
    imagenPromocion: picture('oil'),
    logo: '/images/partners/oleo-sur.svg',
  }),
  leisure({
    numeroDeCupon: '6101',
    nombrePromocion: 'Parque acuático -30%',
    marca: 'multimarca',
    categoriaDeOcio: 'Parques de ocio',
    provincia: '28;46',
    imagenPromocion: picture('park'),
    logo: '/images/partners/nubeluz.svg',
  }),
  leisure({
    numeroDeCupon: '6102',
    nombrePromocion: 'Tres meses de música',
    marca: 'multimarca',
    categoriaDeOcio: 'Música y podcast',
    provincia: 'Nacional',
    imagenPromocion: picture('music'),
  }),
  leisure({
    numeroDeCupon: '6103',
    nombrePromocion: 'Sala de escape -25%',
    marca: 'multimarca',
    categoriaDeOcio: 'Juegos y aventuras',
    provincia: '28',
    imagenPromocion: picture('games'),
  }),
];

/**
 * Name, brand and picture name, in that order; `many` unpacks the rows by position.
 */
const DISHES: [string, string, string][] = [
  ['Hamburguesa', 'KIRO', 'burger'],
  ['Café y tostada', "Dorrel's Sandera", 'coffee'],
  ['Pizza', 'PELLINI', 'pizza'],
  ['Tacos', "Quenta's", 'tacos'],
  ['Postre', 'multimarca', 'dessert'],
];
/**
 * Name, leisure category and picture name. The second column differs in meaning from that of
 * `DISHES`.
 */
const PLANS: [string, string, string][] = [
  ['Cine', 'Cine y teatro', 'cinema'],
  ['Hotel', 'Viajes', 'hotel'],
  ['Parque', 'Parques de ocio', 'park'],
  ['Concierto', 'Música y podcast', 'music'],
  ['Sala de juegos', 'Juegos y aventuras', 'games'],
];
/**
 * Mixes the national, single-code and two-code forms, so the long list exercises each of them.
 */
const PROVINCES = ['Nacional', '28', '8', '46', '41;29', '15'];

/** More than anybody has, to scroll through: every fifth is leisure, every tenth is used up. */
const many = (count: number): Coupon[] =>
  Array.from({ length: count }, (_, i) => {
    // 500 coupons get the numbers 70000 to 70499. The end date runs from 1 to 60 days ahead and
    // then starts over, so none of them has expired at first.
    const common = { numeroDeCupon: String(70000 + i), fechaHasta: day(1 + (i % 60)) };
    // Catches i = 4, 9, 14 and so on.
    if (i % 5 === 4) {
      // `i / 5` rounded down counts the leisure coupons so far, which steps through the plans in
      // order. i = 9 gives 1, 'Hotel', and the name 'Hotel -19%'.
      const [name, categoriaDeOcio, drawing] = PLANS[Math.floor(i / 5) % PLANS.length]!;
      return leisure({
        ...common,
        nombrePromocion: `${name} -${10 + (i % 30)}%`,
        marca: 'multimarca',
        categoriaDeOcio,
        provincia: PROVINCES[i % PROVINCES.length],
        imagenPromocion: picture(drawing),
      });
    }
    // The remainder by 7 comes first because `i % 5` is never 4 at this point, so using it
    // directly would never pick 'Postre'. For i = 11, 11 % 7 is 4 and 'Postre' is chosen.
    // Remainders 5 and 6 wrap round to the first two dishes.
    const [name, marca, drawing] = DISHES[(i % 7) % DISHES.length]!;
    // Multiples of ten never reach the leisure branch, so used coupons are restaurant ones. For i
    // = 30 the last use was 30 % 28 = 2 days ago.
    const used = i % 10 === 0 ? { vecesRedimido: 1, fechaUltimaRedencion: day(-(i % 28)) } : {};
    return coupon({
      ...common,
      ...used,
      nombrePromocion: `${name} n.º ${i + 1}`,
      marca,
      imagenPromocion: picture(drawing),
    });
  });

/** What everybody gets who joins. */
export const welcomeCoupon = (memberNumber: number) =>
  coupon({
    numeroDeCupon: `9${memberNumber}`,
    nombrePromocion: '10% de bienvenida',
    marca: 'multimarca',
    imagenPromocion: picture('table'),
    fechaHasta: day(30),
  });

/** Coupons by member number. */
export const seedCoupons = (): Record<number, Coupon[]> => ({
  1001: ofAna(),
  1002: [
    coupon({
      numeroDeCupon: '5201',
      nombrePromocion: 'Bienvenido a Velari',
      marca: 'KIRO',
      imagenPromocion: picture('burger'),
    }),
  ],
  1005: ofGema(),
  1006: many(500),
});

/** What Beto has in the other of his two former clubs. */
export const formerCoupons = (): Coupon[] => [
  coupon({
    numeroDeCupon: '5202',
    nombrePromocion: 'Desayuno de la casa',
    marca: "Dorrel's Sandera",
    imagenPromocion: picture('coffee'),
  }),
];
