export interface MemberChild {
  nombre: string;
  apellido1: string;
  apellido2: string;
  fechaNacimiento: string;
}

export interface TierRange {
  tierLevel: string;
  rangoInferior: number;
}

/** What a member wants to hear of; one consent for each brand beside the club's own. */
export interface OptInRecord {
  optInVelari: boolean;
  brands: { brandId: string; brandName: string; brandOptin: boolean }[];
}

/** A QR code's text, as the QR service makes it. */
export interface QrResult {
  chain: string;
  requestId: string;
}

/** A member as the register keeps them. Dates are "YYYY-MM-DD". */
export interface MemberRecord {
  numeroSocio: number;
  salesforceId?: string;
  email: string;
  emailAnterior?: string;
  nombre?: string;
  apellido1?: string;
  apellido2?: string;
  sexo?: string;
  tipoDocumento?: string;
  numeroDocumento?: string;
  fechaNacimiento?: string;
  telefono?: string;
  movil?: string;
  direccion?: string;
  tipoVia?: string;
  numeroVia?: string;
  apendice?: string;
  codigoPostal?: string;
  poblacion?: string;
  pais?: string;
  /** Favourite brand, as a theme id. */
  marcaPreferida?: string;
  origen?: string;
  /** The member has accepted the club's legal terms. */
  BBLLVelari?: boolean;
  tierLevel?: string;
  saldoPuntos?: number;
  saldoProximoaVencer?: number;
  fechaResetPuntos?: string;
  fechaResetTierLevel?: string;
  totalPuntosVencidos?: number;
  ahorroTotalPromociones?: number;
  antiguedadSocio?: number;
  fechaUltimaVisita?: string;
  fechaAlta?: string;
  hijos?: MemberChild[];
  rangoPuntos?: TierRange[];
}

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
