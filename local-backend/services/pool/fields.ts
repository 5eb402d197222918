/*
 * Checks request bodies of unknown shape, so that a missing or wrongly typed parameter ends as an
 * InvalidParameterException and not as a crash further on.
 */
import { invalidParameter } from './errors';

export type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * An empty string passes.
 */
export function text(fields: Fields, name: string): string {
  const value = fields[name];
  if (typeof value !== 'string') throw invalidParameter(`Missing required parameter ${name}`);
  return value;
}

export function section(fields: Fields, name: string): Fields {
  const value = fields[name];
  if (!isRecord(value)) throw invalidParameter(`Missing required parameter ${name}`);
  return value;
}
