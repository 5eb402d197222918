/*
 * Holds the rules of the data confirmation form and turns a member record into its starting
 * values.
 */
import { NAME_FIELD_MAX_LENGTH, ownDigits } from '@/core/text';
import { writtenDay } from '@/core/dates';
import type { Rules } from '@/core/forms';

import { memberFieldSchemas } from '../../fields';
import type { MemberRecord } from '../../memberRecord';
import type { DataConfirmationForm } from '../../requests';

/**
 * Room for two surnames in one field. The screen uses the same figure as the input's limit, so
 * typing and checking agree.
 */
export const SURNAMES_LENGTH = 2 * NAME_FIELD_MAX_LENGTH;

export const dataConfirmationSchema: Rules<DataConfirmationForm> = {
  nombre: memberFieldSchemas.name,
  apellidos: memberFieldSchemas.surnames(SURNAMES_LENGTH),
  movil: memberFieldSchemas.phone,
  fechaNacimiento: memberFieldSchemas.birthDate,
  codigoPostal: memberFieldSchemas.postalCode,
};

/** What the former club knew of the member, the birth date as it is typed. */
export function knownData(record?: MemberRecord): DataConfirmationForm {
  // Each gap becomes an empty string. Filtering the surnames before joining avoids a stray space:
  // "Gil" with no second surname stays "Gil".
  return {
    nombre: record?.nombre ?? '',
    apellidos: [record?.apellido1, record?.apellido2].filter(Boolean).join(' '),
    movil: ownDigits(record?.movil),
    fechaNacimiento: writtenDay(record?.fechaNacimiento),
    codigoPostal: record?.codigoPostal ?? '',
  };
}
