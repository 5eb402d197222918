/*
 * Checks the confirmation of the address and the upper age limit, comparing the whole set of
 * errors so that an unexpected extra one fails too.
 */
import { clock } from '@/core/clock';
import { findErrors } from '@/core/forms';

import { signUpBirthdaySchema, signUpSchema } from './rules';

/**
 * Valid in every field, so the errors found come from the addresses alone.
 */
const person = { name: 'Nuria', surnames: 'Ruiz', phone: '612345678', password: 'Nueva12!' };
const NO_EMAIL = 'Introduce un email válido';

it.each([
  ['nuria@example.com', 'nuria@example.com', {}],
  [
    'nuria@example.com',
    'otra@example.com',
    { confirmemail: 'Tu e-mail no coincide, asegúrate que sea el mismo' },
  ],
  ['nuria@', 'nuria@', { email: NO_EMAIL, confirmemail: NO_EMAIL }],
])('%s confirmed as %s', (email, confirmemail, errors) => {
  expect(findErrors({ ...person, email, confirmemail }, signUpSchema)).toEqual(errors);
});

it.each([
  ['26/12/1925', true],
  ['26/12/1924', false],
])('somebody born on %s is not too old: %s', (birthday, valid) => {
  // The day before the birthday: born in 1925 is still 100 and passes, born in 1924 is 101.
  clock.setForTests('2026-12-25T12:00:00Z');
  const errors = findErrors({ birthday, postalCode: '28013', terms: true }, signUpBirthdaySchema);
  expect(errors).toEqual(valid ? {} : { birthday: 'Indica una fecha válida.' });
});
