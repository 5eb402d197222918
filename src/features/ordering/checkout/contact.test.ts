/*
 * Feeds plain values to the contact helpers: the rules for guests and members, the cleaning of
 * text while it is typed, and the change from a club record to a contact and from a name to its
 * two parts. Nothing is rendered.
 */
import { findErrors } from '@/core/forms';

import { contactOf, contactRules, splitName, typedEmail, typedName } from './contact';

const REQUIRED = 'Este dato es obligatorio';
const PHONE = 'Introduce un número de teléfono válido';
const EMAIL = 'Introduce un email válido';
const ana = { name: 'Ana', email: 'ana@example.com', phone: '612345678' };

// Each field reports its first broken rule only. A name of one letter counts as missing, and a
// member's address isn't checked at all.
it.each([
  [
    'a guest who has typed nothing',
    { name: '', email: '', phone: '' },
    false,
    { name: REQUIRED, email: REQUIRED, phone: REQUIRED },
  ],
  ['a complete guest', ana, false, {}],
  ['half an address', { ...ana, email: 'ana@' }, false, { email: EMAIL }],
  ['a member without an address', { ...ana, email: '' }, true, {}],
  [
    'one letter and eight digits',
    { ...ana, name: 'A', phone: '61234567' },
    true,
    { name: REQUIRED, phone: PHONE },
  ],
])('tells what is wrong with %s', (_who, contact, isLoggedIn, errors) => {
  expect(findErrors(contact, contactRules(isLoggedIn))).toEqual(errors);
});

// Only runs of two or more blanks shrink, so a single tab stays. A digit goes with its keycap, but
// '1#' without one is kept.
it.each([
  ['Ana  María', 'Ana María'],
  ['Ana\t María', 'Ana María'],
  ['Ana\tMaría', 'Ana\tMaría'],
  ['Ana🇪🇸', 'Ana'],
  ['Ana1️⃣', 'Ana'],
  ['Ana 1#', 'Ana 1#'],
])('keeps of %j what a name may hold', (typed, kept) => {
  expect(typedName(typed)).toBe(kept);
});

it('takes pictures and blanks out of an address', () => {
  expect(typedEmail('ana☀@example.com👩‍🍳 ')).toBe('ana@example.com');
});

it('leaves empty what the club does not know of a member', () => {
  const member = {
    numeroSocio: 7,
    email: 'ana@example.com',
    nombre: 'Ana',
    movil: '+34 612 345 678',
  };
  expect(contactOf(member)).toEqual(ana);
  expect(contactOf()).toEqual({ name: '', email: '', phone: '' });
});

it.each([
  ['Ana', 'Ana', ''],
  ['Ana María López', 'Ana', 'María López'],
])('splits %s', (name, firstName, lastName) => {
  expect(splitName(name)).toEqual({ firstName, lastName });
});
