/*
 * Builds the bodies of the requests that register, move over or edit a member and update consents,
 * from what a form holds and what the register last sent. Nothing is sent from here; the member
 * service does that and refuses an edit or a consent update without a valid member number. An edit
 * starts as a full copy of the loaded record with one page's fields laid over it. Just before
 * sending, `ontoLatest` moves the fields that really changed onto a newer copy.
 */
import { ThemeIds } from '@/core/brands';
import { config, isDorrelsEdition } from '@/core/config';
import { DATE_FORMAT, dayjs } from '@/core/dates';
import { splitSurnames } from '@/core/text';

import type { MemberChild, MemberRecord } from './memberRecord';

/** The brand that a new member of this edition starts with. */
const brandOfEdition = () => (isDorrelsEdition() ? ThemeIds.Dorrels : ThemeIds.Kiro);

export interface RegistrationForm {
  name?: string;
  surname?: string;
  lastname?: string;
  phone?: string;
  /** "DD/MM/YYYY" */
  birthdate?: string;
  zipcode?: string;
}

/**
 * Missing form fields become '', so the body has the same fields whatever was filled in. The one
 * phone number goes into both `telefono` and `movil`.
 */
export const registrationRequest = (email: string, form: RegistrationForm, idMovil: string) => ({
  email,
  nombre: form.name || '',
  apellido1: form.surname || '',
  apellido2: form.lastname || '',
  telefono: form.phone || '',
  movil: form.phone || '',
  idMovil,
  idApp: config('ID_APP'),
  codigoPostal: form.zipcode || '',
  marcaPreferida: brandOfEdition() as string,
  fechaNacimiento: registerDate(form.birthdate),
  pais: 'ES',
  canalAlta: 'APP',
  BBLLVelari: true,
});
/**
 * `keptRegistration` stores this as JSON and reads it back without checking its shape, so a
 * registration kept before a field was added comes back without that field.
 */
export type MemberRegistrationRequest = ReturnType<typeof registrationRequest>;

function registerDate(text = '') {
  // Strict parsing refuses text in another layout and days that don't exist: '09/02/1990' becomes
  // '1990-02-09', while '31/02/1990' becomes ''. Reading and formatting both in UTC keeps the day
  // from shifting with the phone's time zone.
  const date = dayjs.utc(text, DATE_FORMAT['DD/MM/YYYY'], true);
  return date.isValid() ? date.format(DATE_FORMAT['YYYY-MM-DD']) : '';
}

/** What a former club's member confirms or corrects; the surnames are one text. */
export interface DataConfirmationForm {
  nombre: string;
  apellidos: string;
  movil: string;
  /** "YYYY-MM-DD" */
  fechaNacimiento: string;
  codigoPostal: string;
}

export function confirmedData({ apellidos, ...form }: DataConfirmationForm) {
  // 'Ruiz de la Torre' gives 'Ruiz' and 'de la Torre', so a surname of several words stays whole.
  const [apellido1, apellido2] = splitSurnames(apellidos);
  return {
    nombre: form.nombre,
    apellido1,
    apellido2,
    movil: form.movil,
    fechaNacimiento: form.fechaNacimiento,
    codigoPostal: form.codigoPostal,
    marcaPreferida: brandOfEdition() as string,
  };
}
export type ConfirmedData = ReturnType<typeof confirmedData>;

/**
 * Names, mobile number, birth date, postal code and brand come from `confirmed` alone, so the
 * former record can't overwrite a correction. The rest is copied from the record, with '' , 0 or
 * an empty list for what is missing. `fechaAlta` has no such default and drops out of the JSON
 * when undefined. `FechaUltimaVisita` is spelled with a capital here, unlike in the record.
 */
export const unificationRequest = (
  confirmed: ConfirmedData,
  record: MemberRecord,
  idMovil: string,
) => ({
  BBLLVelari: true,
  ...confirmed,
  tipoDocumento: record.tipoDocumento ?? '',
  numeroDocumento: record.numeroDocumento ?? '',
  sexo: record.sexo ?? '',
  email: record.email ?? '',
  telefono: record.telefono ?? '',
  direccion: record.direccion ?? '',
  tipoVia: record.tipoVia ?? '',
  numeroVia: record.numeroVia ?? '',
  apendice: record.apendice ?? '',
  poblacion: record.poblacion ?? '',
  pais: record.pais ?? '',
  fechaResetTierLevel: record.fechaResetTierLevel ?? '',
  saldoPuntos: record.saldoPuntos ?? 0,
  saldoProximoaVencer: record.saldoProximoaVencer ?? 0,
  fechaResetPuntos: record.fechaResetPuntos ?? '',
  totalPuntosVencidos: record.totalPuntosVencidos ?? 0,
  ahorroTotalPromociones: record.ahorroTotalPromociones ?? 0,
  FechaUltimaVisita: record.fechaUltimaVisita ?? '',
  tierLevel: record.tierLevel ?? '',
  hijos: record.hijos ?? [],
  idMovil,
  idApp: config('ID_APP'),
  fechaAlta: record.fechaAlta,
});
export type MemberUnificationRequest = ReturnType<typeof unificationRequest>;

/** The member's own page of personal data. */
export interface PersonalData {
  hijos?: MemberChild[];
  nombre?: string;
  apellido1?: string;
  apellido2?: string;
  sexo?: string;
  tipoDocumento?: string;
  numeroDocumento?: string;
  /** "YYYY-MM-DD" */
  fechaNacimiento?: string;
}

export interface ContactData {
  movil?: string;
  direccion?: string;
  apendice?: string;
  codigoPostal?: string;
}

/**
 * The required fields are those that neither page edits. Since an edit replaces the whole record,
 * the type makes each builder carry them along.
 */
export type MemberEditRequest = PersonalData &
  ContactData & {
    numeroSocio: number;
    telefono: string;
    tipoVia: string;
    numeroVia: string;
    poblacion: string;
    pais: string;
    marcaPreferida: string;
    idApp: string;
  };

/** An edit replaces the whole record: what a page doesn't show goes back as it came. */
const unchanged = (record?: MemberRecord) => ({
  numeroSocio: record?.numeroSocio ?? 0,
  nombre: record?.nombre ?? '',
  apellido1: record?.apellido1 ?? '',
  apellido2: record?.apellido2 ?? '',
  sexo: record?.sexo ?? '',
  tipoDocumento: record?.tipoDocumento ?? '',
  numeroDocumento: record?.numeroDocumento ?? '',
  fechaNacimiento: record?.fechaNacimiento ?? '',
  hijos: record?.hijos ?? [],
  movil: record?.movil ?? '',
  telefono: record?.telefono ?? '',
  direccion: record?.direccion ?? '',
  apendice: record?.apendice ?? '',
  tipoVia: record?.tipoVia ?? '',
  numeroVia: record?.numeroVia ?? '',
  codigoPostal: record?.codigoPostal ?? '',
  poblacion: record?.poblacion ?? '',
  pais: record?.pais ?? '',
  marcaPreferida: record?.marcaPreferida ?? '',
  idApp: config('ID_APP'),
});

/** What people haven't changed stays as the register has it by now: they may have changed it on another phone. */
export function ontoLatest(
  request: MemberEditRequest,
  known?: MemberRecord,
  latest?: MemberRecord,
): MemberEditRequest {
  // Compares with the record the form was filled from, not with the latest one; otherwise a change
  // made on another phone would look like an edit made here.
  const before: Record<string, unknown> = unchanged(known);
  // Values are compared as JSON because `hijos` is a list of objects, which `!==` would find
  // different even with equal contents. The order of the children counts as well.
  const changed = Object.entries(request).filter(
    ([name, value]) => JSON.stringify(value) !== JSON.stringify(before[name]),
  );
  // If only `movil` was edited here and `poblacion` changed from 'A' to 'B' elsewhere, the result
  // has the new `movil` and 'B'.
  return { ...unchanged(latest), ...Object.fromEntries(changed) };
}

/**
 * The page's fields come after the spread so that they replace the record's, `hijos` as a whole
 * list and not child by child.
 */
export const personalEdit = (data: PersonalData, record?: MemberRecord): MemberEditRequest => ({
  ...unchanged(record),
  hijos: data.hijos,
  nombre: data.nombre,
  apellido1: data.apellido1,
  apellido2: data.apellido2,
  sexo: data.sexo,
  tipoDocumento: data.tipoDocumento,
  numeroDocumento: data.numeroDocumento,
  fechaNacimiento: data.fechaNacimiento,
});

/**
 * `??` falls back to the record only when the form has no `movil` at all; a number emptied to ''
 * is kept as the member's change.
 */
export const contactEdit = (data: ContactData, record?: MemberRecord): MemberEditRequest => ({
  ...unchanged(record),
  movil: data.movil ?? record?.movil,
  direccion: data.direccion,
  apendice: data.apendice,
  codigoPostal: data.codigoPostal,
});

/** One consent for each brand, by theme id, and the club's own under "club". */
export type OptInValues = Record<string, boolean>;

/**
 * The club's consent is sent twice, as the entry 'club' among the brands and as `optInVelari`. A
 * missing or zero member number becomes '', which `updateOptIn` refuses before sending.
 */
export const optInUpdate = (values: OptInValues, memberNumber?: number) => ({
  memberNumber: memberNumber ? String(memberNumber) : '',
  brands: Object.entries(values).map(([brandId, brandOptin]) => ({ brandOptin, brandId })),
  optInVelari: values.club,
});
export type OptInUpdate = ReturnType<typeof optInUpdate>;
