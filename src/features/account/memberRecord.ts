import { flag, list, number, type ReadBy, type Reader, record, text } from '@/core/http/answers';

const knownOfChild = record({
  nombre: text,
  apellido1: text,
  apellido2: text,
  fechaNacimiento: text,
});
export type MemberChild = Required<ReadBy<typeof knownOfChild>>;

const memberChild: Reader<MemberChild> = sent => {
  const known = knownOfChild(sent);
  return known && { nombre: '', apellido1: '', apellido2: '', fechaNacimiento: '', ...known };
};

const tierRange = record({ tierLevel: text, rangoInferior: number }, 'tierLevel', 'rangoInferior');
export type TierRange = ReadBy<typeof tierRange>;

/** What a member wants to hear of; one consent for each brand beside the club's own. */
export const optInRecord = record({
  optInVelari: flag,
  brands: list(record({ brandId: text, brandName: text, brandOptin: flag }, 'brandId')),
});
export type OptInRecord = ReadBy<typeof optInRecord>;

/** A QR code's text, as the QR service makes it. */
export interface QrResult {
  chain: string;
  requestId: string;
}

/** A member as the register keeps them. Dates are "YYYY-MM-DD". */
export const memberRecord = record(
  {
    numeroSocio: number,
    salesforceId: text,
    email: text,
    emailAnterior: text,
    nombre: text,
    apellido1: text,
    apellido2: text,
    sexo: text,
    tipoDocumento: text,
    numeroDocumento: text,
    fechaNacimiento: text,
    telefono: text,
    movil: text,
    direccion: text,
    tipoVia: text,
    numeroVia: text,
    apendice: text,
    codigoPostal: text,
    poblacion: text,
    pais: text,
    /** Favourite brand, as a theme id. */
    marcaPreferida: text,
    origen: text,
    /** The member has accepted the club's legal terms. */
    BBLLVelari: flag,
    tierLevel: text,
    saldoPuntos: number,
    saldoProximoaVencer: number,
    fechaResetPuntos: text,
    fechaResetTierLevel: text,
    totalPuntosVencidos: number,
    ahorroTotalPromociones: number,
    antiguedadSocio: number,
    fechaUltimaVisita: text,
    fechaAlta: text,
    hijos: list(memberChild),
    rangoPuntos: list(tierRange),
  },
  'numeroSocio',
);
export type MemberRecord = ReadBy<typeof memberRecord> & { email: string };

export const mapProfile = (record: MemberRecord) => ({
  firstName: record.nombre || '',
  lastName: record.apellido1 || '',
  surName: record.apellido2 || '',
  birthDate: record.fechaNacimiento || '',
  children: record.hijos || [],
  genre: record.sexo || '',
  documentNumber: record.numeroDocumento || '',
  documentType: record.tipoDocumento || '',
  address: record.direccion || '',
});

export const mapContact = (record: MemberRecord) => ({
  email: record.email,
  // Joining fills in both with one number; the member changes the mobile one.
  phoneNumber: record.movil || record.telefono || '',
  areaCode: '+34',
  postalCode: record.codigoPostal || '',
  /** The member number, which the rest of the app sends. */
  partnerId: record.numeroSocio as number | '',
  direccion: record.direccion,
  apendice: record.apendice,
});

export const mapLoyalty = (record: MemberRecord) => ({
  tierLevel: record.tierLevel || '',
  saldoProximoaVencer: record.saldoProximoaVencer || 0,
  fechaResetTierLevel: record.fechaResetTierLevel,
  saldoPuntos: record.saldoPuntos || 0,
  fechaResetPuntos: record.fechaResetPuntos || '',
  ahorroTotalPromociones: record.ahorroTotalPromociones || 0,
  totalPuntosVencidos: record.totalPuntosVencidos || 0,
  antiguedadSocio: record.antiguedadSocio || 0,
});

export const mapRankPoints = (record: MemberRecord): TierRange[] => record.rangoPuntos || [];

export type MemberProfile = ReturnType<typeof mapProfile>;
export type MemberContact = ReturnType<typeof mapContact>;
export type MemberLoyalty = ReturnType<typeof mapLoyalty>;
