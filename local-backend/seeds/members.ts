import { day } from '../days';

export type Child = {
  nombre: string;
  apellido1: string;
  apellido2: string;
  fechaNacimiento: string;
};

export type Member = {
  numeroSocio: number;
  salesforceId: string;
  email: string;
  emailAnterior?: string;
  nombre: string;
  apellido1: string;
  apellido2: string;
  sexo: string;
  tipoDocumento: string;
  numeroDocumento: string;
  fechaNacimiento: string;
  telefono: string;
  movil: string;
  direccion: string;
  tipoVia: string;
  numeroVia: string;
  apendice: string;
  codigoPostal: string;
  poblacion: string;
  pais: string;
  /** Theme id: "66", "10", "70" or "60". */
  marcaPreferida: string;
  origen?: 'KR' | 'DS' | 'Ambas';
  BBLLVelari: boolean;
  tierLevel: 'Bronce' | 'Plata' | 'Oro';
  saldoPuntos: number;
  saldoProximoaVencer: number;
  fechaResetPuntos: string;
  fechaResetTierLevel: string;
  totalPuntosVencidos: number;
  ahorroTotalPromociones: number;
  antiguedadSocio: number;
  fechaUltimaVisita: string;
  fechaAlta: string;
  hijos: Child[];
  rangoPuntos: { tierLevel: string; rangoInferior: number }[];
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
];
