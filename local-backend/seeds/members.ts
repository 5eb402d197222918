/*
 * Supplies the member records that the other seeds refer to by number. `newMember` turns a number,
 * an email and whatever else is known into a full record, and `seedMembers` uses it for a set of
 * people in different states: each level, terms accepted or not, and origins in former clubs.
 * `seedFormerRecords` holds the second account of the one member who had both, taking its coupons
 * and movements from the sibling seeds. Balances, levels and dates are stored as given, not
 * computed from the history, so related values have to be changed together.
 */
import { day } from '../days';
import { type Coupon, formerCoupons } from './coupons';
import { formerHistory, type Movement } from './history';

export type Child = {
  nombre: string;
  apellido1: string;
  apellido2: string;
  fechaNacimiento: string;
};

export type Member = {
  /**
   * Ties the record to the coupons, movements, messages and saved cards, which are keyed by the
   * same number. The seeds skip 1004.
   */
  numeroSocio: number;
  /**
   * 'SF-' and the member number unless given, as in 'SF-1001'.
   */
  salesforceId: string;
  email: string;
  /**
   * Present on the members with an `origen`. It equals `email` for 1007 and 1008 but differs for
   * 1002.
   */
  emailAnterior?: string;
  nombre: string;
  apellido1: string;
  apellido2: string;
  sexo: string;
  tipoDocumento: string;
  numeroDocumento: string;
  /**
   * Year, month and day joined by "-", or empty when not told, so check before parsing it.
   */
  fechaNacimiento: string;
  telefono: string;
  movil: string;
  direccion: string;
  tipoVia: string;
  numeroVia: string;
  apendice: string;
  /**
   * Text, because a number would lose the leading zero of '08001'.
   */
  codigoPostal: string;
  poblacion: string;
  pais: string;
  /** Theme id: "66", "10", "70" or "60". */
  marcaPreferida: string;
  /**
   * Absent on members who come from no former club. 'Ambas' is on 1002 alone, the member who also
   * has an entry in `seedFormerRecords`.
   */
  origen?: 'KR' | 'DS' | 'Ambas';
  /**
   * True by default. It is false for 1009, who has not accepted the terms, and for the three
   * members with an `origen`.
   */
  BBLLVelari: boolean;
  /**
   * Not worked out from `saldoPuntos`: giving `newMember` 2500 points without a level leaves
   * 'Bronce'. Set both so that they agree with `rangoPuntos`.
   */
  tierLevel: 'Bronce' | 'Plata' | 'Oro';
  /**
   * For 1002 the 100 here and the 60 in the former record equal the points of the single movement
   * in each history.
   */
  saldoPuntos: number;
  /**
   * Goes with `fechaResetPuntos`. The inbox quotes these figures in its texts: 150 points for
   * 1001, and 300 in twelve days for 1005, so keep them in step.
   */
  saldoProximoaVencer: number;
  fechaResetPuntos: string;
  /**
   * Defaults to 365 days ahead, unlike `fechaResetPuntos`, which is empty until an entry sets it.
   */
  fechaResetTierLevel: string;
  /**
   * The 50 of member 1001 matches the expiry row in that member's history.
   */
  totalPuntosVencidos: number;
  ahorroTotalPromociones: number;
  /**
   * In years, and separate from `fechaAlta`: three years go with `day(-3 * 365)`. Moving the date
   * does not update it.
   */
  antiguedadSocio: number;
  fechaUltimaVisita: string;
  fechaAlta: string;
  hijos: Child[];
  /**
   * The lowest balance of each level, in rising order. A level runs up to one point below the
   * next, so 800 is still 'Bronce' and 801 is 'Plata'. The summary of the loyalty terms in
   * legal.ts quotes 801 and 2.001 as well.
   */
  rangoPuntos: { tierLevel: Member['tierLevel']; rangoInferior: number }[];
};

/** A record as the register opens it: what a new member has not told yet is empty. */
export const newMember = (
  known: Pick<Member, 'numeroSocio' | 'email'> & Partial<Member>,
): Member => ({
  salesforceId: `SF-${known.numeroSocio}`,
  nombre: '',
  apellido1: '',
  apellido2: '',
  sexo: '',
  tipoDocumento: '',
  numeroDocumento: '',
  fechaNacimiento: '',
  telefono: '',
  movil: '',
  direccion: '',
  tipoVia: '',
  numeroVia: '',
  apendice: '',
  codigoPostal: '',
  poblacion: '',
  pais: 'ES',
  marcaPreferida: '10',
  BBLLVelari: true,
  tierLevel: 'Bronce',
  saldoPuntos: 0,
  saldoProximoaVencer: 0,
  fechaResetPuntos: '',
  fechaResetTierLevel: day(365),
  totalPuntosVencidos: 0,
  ahorroTotalPromociones: 0,
  antiguedadSocio: 0,
  fechaUltimaVisita: '',
  fechaAlta: day(0),
  hijos: [],
  rangoPuntos: [
    { tierLevel: 'Bronce', rangoInferior: 0 },
    { tierLevel: 'Plata', rangoInferior: 801 },
    { tierLevel: 'Oro', rangoInferior: 2001 },
  ],
  ...known,
});

/**
 * Some balances sit close to a limit on purpose of the levels: 1003 has 800, one short of 'Plata',
 * and 1006 has 1999, two short of 'Oro'. Records are new on each call, including the `hijos` and
 * `rangoPuntos` lists, so changing one member leaves the others alone.
 */
export const seedMembers = (): Member[] => [
  newMember({
    numeroSocio: 1001,
    email: 'ana@example.com',
    nombre: 'Ana María',
    apellido1: 'López',
    apellido2: 'Gil',
    sexo: 'Femenino',
    tipoDocumento: 'NIF',
    numeroDocumento: '12345678Z',
    fechaNacimiento: '1988-04-12',
    telefono: '611111111',
    movil: '611111111',
    direccion: 'Mayor',
    tipoVia: 'Calle',
    numeroVia: '1',
    apendice: '2º B',
    codigoPostal: '28013',
    poblacion: 'Madrid',
    tierLevel: 'Plata',
    saldoPuntos: 1234,
    saldoProximoaVencer: 150,
    fechaResetPuntos: day(30),
    totalPuntosVencidos: 50,
    ahorroTotalPromociones: 12.5,
    antiguedadSocio: 3,
    fechaUltimaVisita: day(-7),
    fechaAlta: day(-3 * 365),
    hijos: [
      { nombre: 'Leo', apellido1: 'Martín', apellido2: 'López', fechaNacimiento: '2018-09-03' },
    ],
  }),
  newMember({
    numeroSocio: 1002,
    email: 'beto@example.com',
    emailAnterior: 'beto.viejo@example.com',
    nombre: 'Beto',
    apellido1: 'Ruiz',
    apellido2: 'Mora',
    fechaNacimiento: '1979-11-30',
    telefono: '612345678',
    movil: '612345678',
    codigoPostal: '28020',
    origen: 'Ambas',
    BBLLVelari: false,
    saldoPuntos: 100,
    fechaAlta: day(-5 * 365),
    antiguedadSocio: 5,
  }),
  newMember({
    numeroSocio: 1003,
    email: 'carla@example.com',
    nombre: 'Carla',
    apellido1: 'Sanz',
    fechaNacimiento: '1995-02-01',
    telefono: '613333333',
    movil: '613333333',
    codigoPostal: '08001',
    saldoPuntos: 800,
    fechaAlta: day(-200),
  }),
  newMember({
    numeroSocio: 1005,
    email: 'gema@example.com',
    nombre: 'Gema',
    apellido1: 'Prieto',
    apellido2: 'Vega',
    sexo: 'Femenino',
    fechaNacimiento: '1983-06-21',
    telefono: '615555555',
    movil: '615555555',
    codigoPostal: '46002',
    poblacion: 'Valencia',
    marcaPreferida: '66',
    tierLevel: 'Oro',
    saldoPuntos: 2500,
    saldoProximoaVencer: 300,
    fechaResetPuntos: day(12),
    ahorroTotalPromociones: 86.4,
    antiguedadSocio: 6,
    fechaUltimaVisita: day(-1),
    fechaAlta: day(-6 * 365),
  }),
  // Has more coupons and movements than anybody, to scroll through.
  newMember({
    numeroSocio: 1006,
    email: 'muchos@example.com',
    nombre: 'Martín',
    apellido1: 'Muñoz',
    apellido2: 'Chos',
    fechaNacimiento: '1990-01-15',
    telefono: '616666666',
    movil: '616666666',
    codigoPostal: '28045',
    tierLevel: 'Plata',
    saldoPuntos: 1999,
    ahorroTotalPromociones: 1240.75,
    antiguedadSocio: 2,
    fechaAlta: day(-2 * 365),
  }),
  newMember({
    numeroSocio: 1007,
    email: 'kira@example.com',
    emailAnterior: 'kira@example.com',
    nombre: 'Kira',
    apellido1: 'Soler',
    apellido2: 'Rey',
    fechaNacimiento: '1992-08-09',
    telefono: '617777777',
    movil: '617777777',
    codigoPostal: '28004',
    origen: 'KR',
    BBLLVelari: false,
    saldoPuntos: 320,
    fechaAlta: day(-4 * 365),
    antiguedadSocio: 4,
  }),
  newMember({
    numeroSocio: 1008,
    email: 'dora@example.com',
    emailAnterior: 'dora@example.com',
    nombre: 'Dora',
    apellido1: 'Núñez',
    apellido2: 'Cano',
    fechaNacimiento: '1975-03-27',
    telefono: '618888888',
    movil: '618888888',
    codigoPostal: '41001',
    marcaPreferida: '66',
    origen: 'DS',
    BBLLVelari: false,
    tierLevel: 'Plata',
    saldoPuntos: 910,
    fechaAlta: day(-7 * 365),
    antiguedadSocio: 7,
  }),
  // Can sign in, but has not accepted the club's terms.
  newMember({
    numeroSocio: 1009,
    email: 'nora@example.com',
    nombre: 'Nora',
    apellido1: 'Ibáñez',
    apellido2: 'Luz',
    fechaNacimiento: '1998-12-05',
    telefono: '619999999',
    movil: '619999999',
    codigoPostal: '29001',
    BBLLVelari: false,
    saldoPuntos: 45,
    fechaAlta: day(-30),
  }),
];

/** What a member of both former clubs has in the second one. */
export type FormerRecord = Pick<
  Member,
  'saldoPuntos' | 'totalPuntosVencidos' | 'ahorroTotalPromociones'
> & { coupons: Coupon[]; history: Movement[] };

/** By member number, until the member moves over. */
export const seedFormerRecords = (): Record<number, FormerRecord> => ({
  1002: {
    saldoPuntos: 60,
    totalPuntosVencidos: 15,
    ahorroTotalPromociones: 4.5,
    coupons: formerCoupons(),
    history: formerHistory(),
  },
});
