/*
 * Reads fields out of a request body whose shape is not known yet. A route gets the body as a
 * record from `bodyOf` and then takes each field by name with the reader for its type. A field
 * that is absent or of the wrong type ends the request with a 400 that names it, so routes need no
 * checks of their own for that.
 */
import { type FastifyRequest } from 'fastify';

import { Refusal } from './refusal';

export type Body = Record<string, unknown>;

export const isRecord = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What a request carries; anything but an object counts as empty. */
export const bodyOf = ({ body }: FastifyRequest): Body => (isRecord(body) ? body : {});

const refuse = (name: string) => new Refusal(400, `Missing or invalid field: ${name}`);

/** A text that must be there. */
export function textIn(body: Body, name: string, form = /\S/): string {
  const value = body[name];
  // With the usual `form` a text of blanks is refused like a missing one.
  if (typeof value !== 'string' || !form.test(value)) throw refuse(name);
  return value;
}

/** A whole number, also when it comes as text. */
export function numberIn(body: Body, name: string): number {
  const value = body[name];
  if (typeof value !== 'number' && typeof value !== 'string') throw refuse(name);
  // Digits only, so "007" gives 7, while "", "-1" and "1.5" are refused. Fifteen digits stay below
  // Number.MAX_SAFE_INTEGER, so the conversion is exact.
  if (!/^\d{1,15}$/.test(String(value))) throw refuse(name);
  return Number(value);
}

export function flagIn(body: Body, name: string): boolean {
  const value = body[name];
  if (typeof value !== 'boolean') throw refuse(name);
  return value;
}

export function listIn(body: Body, name: string): Body[] {
  const value = body[name];
  // An empty list passes; one entry that is not an object refuses the whole list.
  if (!Array.isArray(value) || !value.every(isRecord)) throw refuse(name);
  return value;
}

export function recordIn(body: Body, name: string): Body {
  const value = body[name];
  if (!isRecord(value)) throw refuse(name);
  return value;
}
