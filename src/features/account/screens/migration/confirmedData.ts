import { DATE_FORMAT, readMadrid } from '@/core/dates';
import type { Rules } from '@/core/forms';
import { getOnlyNumbers } from '@/core/text';

import { memberFieldSchemas, NAME_FIELD_MAX_LENGTH } from '../../fields';
import type { MemberRecord } from '../../memberRecord';

export interface ConfirmedData {
  nombre: string;
  apellidos: string;
  movil: string;
  /** "DD/MM/YYYY" */
  fechaNacimiento: string;
  codigoPostal: string;
}

export const SURNAMES_LENGTH = 2 * NAME_FIELD_MAX_LENGTH;

export const dataConfirmationSchema: Rules<ConfirmedData> = {
  nombre: memberFieldSchemas.name,
  apellidos: memberFieldSchemas.surnames(SURNAMES_LENGTH),
  movil: memberFieldSchemas.phone,
  fechaNacimiento: memberFieldSchemas.birthDate,
  codigoPostal: memberFieldSchemas.postalCode,
};

/** Nine digits, without the country's prefix that some of the old records have. */
export const ownDigits = (phone = '') =>
  getOnlyNumbers(phone)
    .replace(/^(00)?34(?=[0-9]{9})/, '')
    .slice(0, 9);

/** What the former club knew of the member. */
export function knownData(record?: MemberRecord): ConfirmedData {
  const birth = readMadrid(record?.fechaNacimiento ?? '', DATE_FORMAT['YYYY-MM-DD']);
  return {
    nombre: record?.nombre ?? '',
    apellidos: [record?.apellido1, record?.apellido2].filter(Boolean).join(' '),
    movil: ownDigits(record?.movil),
    fechaNacimiento: birth.isValid() ? birth.format(DATE_FORMAT['DD/MM/YYYY']) : '',
    codigoPostal: record?.codigoPostal ?? '',
  };
}
