/*
 * Holds the checks for the two sign-up pages, built from the shared member rules plus what sign-up
 * adds.
 */
import { isEmail, SURNAMES_MAX_LENGTH } from '@/core/text';
import { clock } from '@/core/clock';
import { ageOf } from '@/core/dates';
import type { Rules } from '@/core/forms';

import { memberFieldSchemas, OLDEST, strongRegex } from '../../fields';

const { name, surnames, phone, birthDate, postalCode } = memberFieldSchemas;
const NO_EMAIL = 'Introduce un email válido';

export interface PersonValues {
  email: string;
  confirmemail: string;
  name: string;
  surnames: string;
  phone: string;
  password: string;
}

/**
 * Two equal but malformed addresses, such as 'nuria@' twice, pass the comparison, so the
 * confirmation needs the format check as well.
 */
export const signUpSchema: Rules<PersonValues> = {
  email: [[isEmail, NO_EMAIL]],
  confirmemail: [
    [
      (confirmed, { email }) => confirmed === email,
      'Tu e-mail no coincide, asegúrate que sea el mismo',
    ],
    [isEmail, NO_EMAIL],
  ],
  name,
  surnames: surnames(SURNAMES_MAX_LENGTH),
  phone,
  // The field itself lists what is missing.
  password: [[password => strongRegex.test(password), '']],
};

export interface BirthdayValues {
  birthday: string;
  postalCode: string;
  terms: boolean;
}

/**
 * The limit is inclusive: an age equal to OLDEST passes. The clock is read at each check, not once
 * at loading.
 */
export const signUpBirthdaySchema: Rules<BirthdayValues> = {
  birthday: [...birthDate, [day => ageOf(day, clock.now()) <= OLDEST, 'Indica una fecha válida.']],
  postalCode,
  terms: [[accepted => accepted, '']],
};
