import type { AxiosResponse } from 'axios';

import type { AppError } from '../errors';

/** Reads a value that a back end has sent. Gives nothing for one that can't be used. */
export type Reader<Value> = (sent: unknown) => Value | undefined;
export type ReadBy<Read> = Read extends Reader<infer Value> ? Value : never;

type Fields = Record<string, Reader<unknown>>;
type Flat<Type> = { [Key in keyof Type]: Type[Key] };
type RecordOf<Of extends Fields, Needed extends keyof Of> = Flat<
  { [Name in Needed]: ReadBy<Of[Name]> } & {
    [Name in keyof Of as Exclude<Name, Needed>]?: ReadBy<Of[Name]>;
  }
>;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const A_NUMBER = /^\s*-?\d+(\.\d+)?\s*$/;

/** Back ends write a code such as "0012" as a text, and others that look like one as a number. */
export const text: Reader<string> = sent =>
  typeof sent === 'string' ? sent : typeof sent === 'number' ? String(sent) : undefined;

/** A code that goes back to whoever sent it. */
export const asSent: Reader<string | number> = sent =>
  typeof sent === 'number' ? sent : text(sent);

export const number: Reader<number> = sent =>
  typeof sent === 'number'
    ? sent
    : typeof sent === 'string' && A_NUMBER.test(sent)
      ? Number(sent)
      : undefined;

export const flag: Reader<boolean> = sent =>
  typeof sent === 'boolean' ? sent : sent === 'true' ? true : sent === 'false' ? false : undefined;

/** What the app hands on, or looks into elsewhere. */
export const anything: Reader<unknown> = sent => sent ?? undefined;

/** Without the items that can't be used. */
export const list =
  <Item>(item: Reader<Item>): Reader<Item[]> =>
  sent =>
    Array.isArray(sent)
      ? sent.map(value => item(value)).filter(read => read !== undefined)
      : undefined;

/** Items under keys of their own, without those that can't be used. */
export const table =
  <Item>(item: Reader<Item>): Reader<Record<string, Item>> =>
  sent =>
    isRecord(sent)
      ? Object.fromEntries(
          Object.entries(sent).flatMap(([key, value]) => {
            const read = item(value);
            return read === undefined ? [] : [[key, read]];
          }),
        )
      : undefined;

/** The fields that the app knows. A record that lacks a `needed` one can't be used. */
export function record<Of extends Fields, Needed extends keyof Of & string = never>(
  fields: Of,
  ...needed: Needed[]
): Reader<RecordOf<Of, Needed>> {
  const readers = Object.entries(fields);
  return sent => {
    if (!isRecord(sent)) return undefined;
    const read: Record<string, unknown> = {};
    for (const [name, readField] of readers) {
      const value = readField(sent[name]);
      if (value !== undefined) read[name] = value;
    }
    return needed.some(name => read[name] === undefined)
      ? undefined
      : (read as RecordOf<Of, Needed>);
  };
}

const isPage = (data: unknown) => typeof data === 'string' && /^\s*<(!doctype|html)/i.test(data);

/** A page in place of data is a network's own, as its sign-in is. */
export function checked(answer: AxiosResponse): AxiosResponse {
  if (isPage(answer.data)) throw unexpected('a web page');
  return answer;
}

const unexpected = (what: string): AppError => ({
  code: 'UNEXPECTED_ANSWER',
  message: `The answer is ${what}`,
});

/** What an answer holds. One that can't be used is a failure, not an empty list or record. */
export function readAs<Value>(reader: Reader<Value>, body: unknown): Value {
  const read = reader(body);
  if (read === undefined) throw unexpected('of another kind');
  return read;
}
