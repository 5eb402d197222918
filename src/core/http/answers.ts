import type { AxiosResponse } from 'axios';

import { type AppError } from '../errors';

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Back ends write null where a field may be missing; the app knows only missing ones. */
function withoutNulls(value: unknown): unknown {
  if (value === null) return undefined;
  if (Array.isArray(value)) return value.filter(item => item !== null).map(withoutNulls);
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, field]) => field !== null)
      .map(([name, field]) => [name, withoutNulls(field)]),
  );
}

const isPage = (data: unknown) => typeof data === 'string' && /^\s*<(!doctype|html)/i.test(data);

/** What services read of an answer. A page in place of data is a network's own, as its sign-in is. */
export function checked(answer: AxiosResponse): AxiosResponse {
  if (isPage(answer.data)) throw unexpected('a web page');
  return { ...answer, data: withoutNulls(answer.data) };
}

const unexpected = (what: string): AppError => ({
  code: 'UNEXPECTED_ANSWER',
  message: `The answer is ${what}`,
});

/** A body that must be a list. Anything else is a failure, not an empty list. */
export function asList<Item>(body: unknown): Item[] {
  if (!Array.isArray(body)) throw unexpected('not a list');
  return body as Item[];
}

/** A body that must be a record. */
export function asRecord<Fields extends object>(body: unknown): Fields {
  if (!isRecord(body)) throw unexpected('not a record');
  return body as Fields;
}
