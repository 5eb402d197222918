/*
 * Checks the field rules and typing filters against tables of accepted and refused values. Schema
 * rules run through findErrors, as in a form, while the password pattern and filters are called
 * directly. The clock is fixed before each test because the age rule depends on the current day.
 */
import { isEmail } from '@/core/text';
import { clock } from '@/core/clock';
import { findErrors, type Rule } from '@/core/forms';

import { isNameSoFar, keepEmailCharacters, strongRegex } from './rules';
import { memberFieldSchemas } from './schemas';

// This is 00:30 on the 26th in Madrid, so someone born on 26/12/2012 is just 14 and someone born a
// day later is still 13.
beforeEach(() => clock.setForTests('2026-12-25T23:30:00Z'));

/**
 * Wraps one value in a form with a single field and returns that field's message, or undefined if
 * it passes.
 */
const problem = (rules: Rule<unknown, string>[], value: string) =>
  findErrors({ value }, { value: rules as Rule<{ value: string }, string>[] }).value;

const NO_DATE = 'Indica una fecha válida.';
const TOO_YOUNG = 'Debes ser mayor de 14 años para registrarte';
// In Madrid it is already the 26th.
it.each([
  ['26/12/2012', undefined],
  ['27/12/2012', TOO_YOUNG],
  ['31/04/1990', NO_DATE],
  ['29/02/2001', NO_DATE],
  ['29/02/2000', undefined],
  ['1/2/1990', NO_DATE],
  ['', NO_DATE],
])('a birth date of %p', (date, expected) => {
  expect(problem(memberFieldSchemas.birthDate, date)).toBe(expected);
});

it.each([
  ['00999', false],
  ['01000', true],
  ['28013', true],
  ['52999', true],
  ['53000', false],
  ['2801', false],
])('a postal code of %p', (code, valid) => {
  expect(problem(memberFieldSchemas.postalCode, code) === undefined).toBe(valid);
});

// Each refused password breaks one condition: no symbol, no capital, five characters instead of
// eight, and Ñ, which is outside A-Z.
it.each([
  ['Abcdef1!', true],
  ['Abcdef1?', true],
  ['Abcdef1-', true],
  ['Abcdefg1', false],
  ['abcdef1!', false],
  ['Abc1!', false],
  ['Ñbcdef1!', false],
])('a password of %p', (password, valid) => {
  expect(strongRegex.test(password)).toBe(valid);
});

it.each([
  ['ana@example.com', true],
  ['ana.lopez@mail.example.com', true],
  ['ana@example', false],
  ['ana@', false],
  ['@example.com', false],
  ['ana@example..com', false],
])('an address of %p', (email, valid) => {
  expect(isEmail(email)).toBe(valid);
});

it('drops what addresses and names never hold as they are typed', () => {
  expect(keepEmailCharacters('ána+ñ 1@ex_a-m.com')).toBe('na1@ex_a-m.com');
  // The last three fail for a second blank, a digit and an exclamation mark at the end.
  const typed = ['', 'Ana ', 'José', 'D’Or', 'Ana  ', 'Ana3', 'Ana!'];
  expect(typed.filter(isNameSoFar)).toEqual(['', 'Ana ', 'José', 'D’Or']);
});
