/*
 * Pairs checks on field values with the message shown when a check fails. Signing in and
 * recovering a password share one set, and personal data has another. The checks take the text as
 * typed, and the age check reads the clock on each run, so its result can change from one day to
 * the next.
 */
import { isEmail, NAME_FIELD_MAX_LENGTH, phoneRegExp, postalCodeRegExp } from '@/core/text';
import { clock } from '@/core/clock';
import { ageOf, isDay } from '@/core/dates';
import { REQUIRED, type Rule } from '@/core/forms';

import { YOUNGEST } from './rules';

/**
 * Each rule is a test that must return true, followed by its message.
 */
type TextRules = Rule<unknown, string>[];

/** What signing in and recovering a password ask of their fields. */
export const authFieldSchemas = {
  email: [
    [email => email === '' || isEmail(email), 'Indica un email válido'],
    [email => email !== '', REQUIRED],
  ] as TextRules,
  password: [
    [password => password.length >= 8, REQUIRED],
    [password => password.length <= 256, 'Los datos ingresados no son correctos'],
  ] as TextRules,
  otp: [[code => code.length >= 6, REQUIRED]] as TextRules,
};

/**
 * Both ends count: length(2, 5) accepts "Eva" with 3 characters and refuses "E" with 1.
 */
const length = (from: number, to: number) => (text: string) =>
  text.length >= from && text.length <= to;

/** What the club asks of a member's personal data. */
export const memberFieldSchemas = {
  name: [[length(2, NAME_FIELD_MAX_LENGTH), 'Indica tu nombre']] as TextRules,
  // A function, because the caller sets the upper limit; the lower one stays at 2.
  surnames: (maxLength: number): TextRules => [[length(2, maxLength), 'Indica tus apellidos']],
  phone: [[phone => phoneRegExp.test(phone), 'Indica un teléfono válido']] as TextRules,
  birthDate: [
    [isDay, 'Indica una fecha válida.'],
    [day => ageOf(day, clock.now()) >= YOUNGEST, 'Debes ser mayor de 14 años para registrarte'],
  ] as TextRules,
  postalCode: [
    [code => postalCodeRegExp.test(code), 'Indica un código postal válido.'],
  ] as TextRules,
};
