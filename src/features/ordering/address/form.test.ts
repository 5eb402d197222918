/*
 * Checks the form's rules and helpers as plain functions, without rendering anything.
 */
import { findErrors } from '@/core/forms';

import { addressRules, completed, isDetailSoFar, postalCodeOf } from './form';
import { phoneToCall } from './phoneToCall';

/**
 * Breaks no rule. Each row below overrides one field, so the expected error can come from that
 * field alone.
 */
const right = { direccion: 'Calle Luna, 8, 28013 Madrid', apendice: '1 A', codigoPostal: '28013' };

it.each([
  [{}, {}],
  [{ direccion: 'Calle  Luna' }, { direccion: 'Indica una dirección válida' }],
  [{ direccion: 'x'.repeat(91) }, { direccion: 'Indica una dirección válida' }],
  [{ apendice: '' }, { apendice: 'Este dato es obligatorio' }],
  [{ codigoPostal: '53000' }, { codigoPostal: 'Introduce un código postal válido' }],
  [{ codigoPostal: '00999' }, { codigoPostal: 'Introduce un código postal válido' }],
])('an address with %j', (values, errors) => {
  expect(findErrors({ ...right, ...values }, addressRules)).toEqual(errors);
});

it('takes only what restaurants can print as a detail', () => {
  // The last four fail for a leading space, a double space, a letter outside the accepted ranges
  // and a sign that isn't a letter. One space at the end passes, as another word may follow.
  const typed = ['', 'Piso 1, puerta A ', 'Ático (dcha.)', ' 1', '1  A', 'à', '1×2'];
  expect(typed.filter(isDetailSoFar)).toEqual(['', 'Piso 1, puerta A ', 'Ático (dcha.)']);
});

it('keeps the postal code that people have added, once', () => {
  const route = { types: ['route'], long_name: 'Luna', short_name: 'Luna' };
  const address = {
    formatted_address: 'Luna',
    geometry: { lat: 1, lng: 2 },
    address_components: [route],
  };
  const once = completed(address, right);
  const twice = completed(once, { ...right, codigoPostal: '28014', apendice: '2 B' });
  expect([address, once, twice].map(postalCodeOf)).toEqual(['', '28013', '28014']);
  // Arrays must match in length here, so the empty object stands for exactly one postal code: the
  // second replaced the first.
  expect(twice).toMatchObject({ detail: '2 B', address_components: [route, {}] });
});

// Covers a number to trim, an empty field that gives way to the other spelling, and text without a
// number.
it.each([
  [{ telefono: ' 910 000 001' }, '910 000 001'],
  [{ telefono: '', Telefono: '910000002' }, '910000002'],
  [{ telefono: 'Sin teléfono' }, undefined],
])('the phone of %j', (restaurant, phone) => {
  expect(phoneToCall(restaurant)).toBe(phone);
});
