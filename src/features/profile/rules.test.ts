/*
 * Checks the profile's rules as tables of input and expected outcome, without rendering anything.
 * Whole records go through `findErrors`, which gives an object with the failing fields only, so an
 * empty object means that all the rules passed. The two input helpers, `documentInput` and
 * `edited`, are called directly. The clock is fixed before each test, because the rules for a
 * child's birth date depend on today.
 */
import { clock } from '@/core/clock';
import { findErrors } from '@/core/forms';

import {
  allowsAddress,
  allowsName,
  childRules,
  contactRules,
  documentInput,
  edited,
  personalRules,
  type PersonalValues,
} from './rules';

// In Madrid it is already the 15th.
beforeEach(() => clock.setForTests('2026-06-14T22:30:00Z'));

/**
 * Valid as it stands: with no document type its number isn't checked. Any problem found in a test
 * thus comes from what that test changes.
 */
const ana: PersonalValues = {
  nombre: 'Ana',
  apellido1: 'López',
  apellido2: '',
  fechaNacimiento: '12/04/1988',
  tipoDocumento: '',
  numeroDocumento: '',
  hijos: [],
};

// Each row gives the type, the typed text, the text kept and whether it is valid. A NIF's letter
// follows from its number: 12345678 leaves 14 when divided by 23, which stands for Z, so A is
// refused. Passports are kept as typed, which is why lower case fails there but not for the
// others.
it.each([
  ['NIF', '12345678z', '12345678Z', true],
  ['NIF', '12.345.678-Z', '12345678Z', true],
  ['NIF', '12345678A', '12345678A', false],
  ['NIF', 'X1234567L', 'X1234567L', false],
  ['NIF', '', '', false],
  ['NIE', 'x1234567l', 'X1234567L', true],
  ['NIE', '12345678Z', '12345678Z', false],
  ['Pasaporte', 'ABC123456', 'ABC123456', true],
  ['Pasaporte', 'ABC123456D', 'ABC123456D', true],
  ['Pasaporte', 'abc123456', 'abc123456', false],
  ['Pasaporte', 'ABC123456DE', 'ABC123456DE', false],
  ['', 'whatever', 'WHATEVER', true],
])('a %s typed as %p is %p, valid: %s', (tipoDocumento, typed, numeroDocumento, isValid) => {
  // The rule is then run on the converted number, as in the form.
  expect(documentInput(typed, tipoDocumento)).toBe(numeroDocumento);
  const problem = isValid ? undefined : 'Indica un número válido';
  expect(findErrors({ ...ana, tipoDocumento, numeroDocumento }, personalRules)).toEqual(
    problem ? { numeroDocumento: problem } : {},
  );
});

// The messages tell which rule answered: with a full stop it is `isDay`, refusing text that is no
// real day; without one it is a later rule. Today is 15/06/2026, so the 16th is still to come. A
// child born on 16/06/1975 turns 51 tomorrow and passes at 50; one born on 15/06/1975 is 51
// already.
it.each([
  ['', 'Este dato es obligatorio'],
  ['01/02/20', 'Indica una fecha válida.'],
  ['29/02/2023', 'Indica una fecha válida.'],
  ['31/04/2020', 'Indica una fecha válida.'],
  ['29/02/2024', undefined],
  ['15/06/2026', undefined],
  ['16/06/2026', 'Indica una fecha válida'],
  ['16/06/1975', undefined],
  ['15/06/1975', 'Indica una fecha válida'],
])('a child born on %p', (fechaNacimiento, problem) => {
  const leo = { nombre: 'Leo', apellido1: 'Gil', apellido2: '', fechaNacimiento };
  expect(findErrors(leo, childRules).fechaNacimiento).toBe(problem);
});

// A name needs two characters. The second surname may be empty, as in the base record, but a
// single letter is refused.
it.each([
  [{ apellido2: 'G' }, { apellido2: 'Indica un segundo apellido válido' }],
  [
    { nombre: 'A', apellido1: '' },
    { nombre: 'Indica tu nombre', apellido1: 'Indica tu apellido' },
  ],
])('the names %p', (names, problems) => {
  expect(findErrors({ ...ana, ...names }, personalRules)).toEqual(problems);
});

// 52999 and 53000 lie on either side of the highest postal code accepted. "Calle  Mayor" fails for
// its two blanks in a row.
it.each([
  [{ movil: '' }, { movil: 'Indica un teléfono válido' }],
  [{ direccion: '' }, { direccion: 'Este dato es obligatorio' }],
  [{ direccion: 'Calle  Mayor' }, { direccion: 'Indica una dirección válida' }],
  [{ codigoPostal: '' }, { codigoPostal: 'Este dato es obligatorio' }],
  [{ codigoPostal: '53000' }, { codigoPostal: 'Indica un código postal válido.' }],
  [{ codigoPostal: '52999' }, {}],
  [{ email: 'ana' }, { email: '' }],
])('the contact data %p', (change, problems) => {
  const contact = {
    email: 'ana@example.com',
    movil: '611111111',
    direccion: 'Mayor',
    apendice: '',
    codigoPostal: '28013',
  };
  expect(findErrors({ ...contact, ...change }, contactRules)).toEqual(problems);
});

// The columns are the check, the text held, the text after the edit and whether it is taken. "Mª
// Jos" is itself not allowed, but it passes because the held text wasn't either and 6 characters
// are fewer than 7.
it.each([
  [allowsName, 'José', 'José ', true],
  [allowsName, 'José ', 'José  ', false],
  [allowsName, 'José', 'Jo3sé', false],
  [allowsName, '', ' ', false],
  [allowsName, '', 'D’Or-Núñez Gil', true],
  [allowsName, 'Ana', 'Ana😀', false],
  [allowsAddress, 'Mayor', 'Mayor 1, 2º', true],
  [allowsAddress, 'Mayor ', 'Mayor  ', false],
  // What an old record holds can be deleted, not made longer.
  [allowsName, 'Mª José', 'Mª Jos', true],
  [allowsName, 'Mª José', 'Mª Joséa', false],
])('%p turns %p into %p: %s', (allows, held, text, isTaken) => {
  // A refused edit gives back the held text unchanged.
  expect(edited(allows, held, text)).toBe(isTaken ? text : held);
});
