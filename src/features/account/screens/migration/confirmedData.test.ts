/*
 * Pins down how stored member data turns into the form's starting values, phone numbers first and
 * then a whole record.
 */
import { ownDigits } from '@/core/text';
import { knownData } from './confirmedData';

// A leading 34 goes only when a full number remains: 344612345 has nine digits already and stays
// whole.
it.each([
  ['612345678', '612345678'],
  ['+34 612 345 678', '612345678'],
  ['0034-612-345-678', '612345678'],
  ['34612345678', '612345678'],
  ['344612345', '344612345'],
  ['+34 61234', '3461234'],
  [undefined, ''],
])('a mobile number stored as %p', (stored, expected) => {
  expect(ownDigits(stored)).toBe(expected);
});

it('starts from what the record holds, with nothing in place of what it lacks', () => {
  const record = { numeroSocio: 7, email: 'a@b.es', nombre: 'Ana', apellido1: 'Gil' };
  expect(knownData({ ...record, fechaNacimiento: '1988-04-12' })).toEqual({
    nombre: 'Ana',
    apellidos: 'Gil',
    movil: '',
    fechaNacimiento: '12/04/1988',
    codigoPostal: '',
  });
  // A missing date must give an empty field.
  expect(knownData(record).fechaNacimiento).toBe('');
});
