import { clock } from '@/core/clock';
import { ageOf, DATE_FORMAT, isDay, isValidStringDate } from '@/core/dates';
import { REQUIRED, type Rule, type Rules } from '@/core/forms';
import {
  isAllowedNameInput,
  isEmail,
  NAME_FIELD_MAX_LENGTH,
  phoneRegExp,
  postalCodeRegExp,
  SURNAMES_MAX_LENGTH,
  validaNumeroDocumento,
} from '@/core/text';
import type { MemberChild } from '@/features/account';

type TextRules = Rule<unknown, string>[];

const isBetween = (from: number, to: number) => (text: string) =>
  text.length >= from && text.length <= to;
const isEmpty = (text: string) => text === '';
const isFilled = (text: string) => text !== '';

/**
 * What a field holds after an edit that `allows` may refuse. A text that was wrong before can
 * always be shortened, or the delete key would do nothing.
 */
export const edited = (allows: (text: string) => boolean, held: string, text: string) =>
  allows(text) || (!allows(held) && text.length < held.length) ? text : held;

export const allowsName = isAllowedNameInput;
/** Words with single blanks between and behind them. */
export const allowsAddress = (text: string) => !/^\s|\s\s/.test(text);

/** As the register names them. */
export const DOCUMENT_TYPES = { nif: 'NIF', passport: 'Pasaporte', nie: 'NIE' } as const;
const PASSPORT = /^[A-Z]{3}[0-9]{6}[A-Z]?$/;

const isDocument = (number: string, type: string) => {
  if (type === DOCUMENT_TYPES.nif) return validaNumeroDocumento('nif', number);
  if (type === DOCUMENT_TYPES.nie) return validaNumeroDocumento('nie', number);
  return type !== DOCUMENT_TYPES.passport || PASSPORT.test(number);
};

/** A document's number as it is typed; only passports' numbers are left alone. */
export const documentInput = (text: string, type: string) =>
  type === DOCUMENT_TYPES.passport ? text : text.replace(/[^A-Za-z0-9]/g, '').toUpperCase();

export interface PersonalValues {
  nombre: string;
  apellido1: string;
  apellido2: string;
  /** "DD/MM/YYYY" */
  fechaNacimiento: string;
  sexo?: string;
  tipoDocumento: string;
  numeroDocumento: string;
  hijos: MemberChild[];
}

export const personalRules: Rules<PersonalValues> = {
  nombre: [[isBetween(2, NAME_FIELD_MAX_LENGTH), 'Indica tu nombre']],
  apellido1: [[isBetween(2, SURNAMES_MAX_LENGTH), 'Indica tu apellido']],
  apellido2: [
    [
      text => isEmpty(text) || isBetween(2, SURNAMES_MAX_LENGTH)(text),
      'Indica un segundo apellido válido',
    ],
  ],
  numeroDocumento: [
    [(number, { tipoDocumento }) => isDocument(number, tipoDocumento), 'Indica un número válido'],
  ],
};

export const OLDEST_CHILD = 50;

/** The birth date is "DD/MM/YYYY" here. */
export const childRules: Rules<MemberChild> = {
  nombre: [[isBetween(2, NAME_FIELD_MAX_LENGTH), REQUIRED]],
  apellido1: [[isBetween(2, NAME_FIELD_MAX_LENGTH), REQUIRED]],
  apellido2: [[isBetween(0, NAME_FIELD_MAX_LENGTH), REQUIRED]],
  fechaNacimiento: [
    [isFilled, REQUIRED],
    [isDay, 'Indica una fecha válida.'],
    [day => isValidStringDate(day, DATE_FORMAT['DD/MM/YYYY']), 'Indica una fecha válida'],
    [day => ageOf(day, clock.now()) <= OLDEST_CHILD, 'Indica una fecha válida'],
  ],
};

export interface ContactValues {
  email: string;
  movil: string;
  direccion: string;
  apendice: string;
  codigoPostal: string;
}

export const ADDRESS_LENGTH = 55;

export const contactRules: Rules<ContactValues> = {
  // Nothing to be said beside a field that can't be changed.
  email: [[isEmail, '']],
  movil: [[phone => phoneRegExp.test(phone), 'Indica un teléfono válido']],
  direccion: [
    [isFilled, REQUIRED],
    [text => allowsAddress(text) && text.length <= ADDRESS_LENGTH, 'Indica una dirección válida'],
  ],
  apendice: [[isBetween(0, ADDRESS_LENGTH), `El número maximo de caracteres es ${ADDRESS_LENGTH}`]],
  codigoPostal: [
    [isFilled, REQUIRED],
    [code => postalCodeRegExp.test(code), 'Indica un código postal válido.'],
  ] satisfies TextRules,
};
