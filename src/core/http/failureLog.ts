import type { AxiosResponse } from 'axios';

import { config } from '../config';

/** One failed back-end call, as the developer overlay shows it. */
export interface ServiceLogEntry {
  status: number;
  baseURL: string;
  url: string;
  method: string;
  headers: string;
  request: string;
  data: string;
}

type FailureLog = (entry: ServiceLogEntry) => void;

let log: FailureLog | undefined;

/** Where failed calls are recorded; the shell registers it at start. */
export function registerFailureLog(failureLog: FailureLog) {
  log = failureLog;
}

const MASK = '•••';
const SECRET_HEADER = /^(authorization|paycomet-api-token|ecommercesession)$/i;
const SECRET_FIELD =
  /passw|pwd|contrase|token|secret|iduser|challengeurl|cv[cvn]|^pan$|^ecommercesession$/i;

const parsed = (body: unknown): unknown => {
  if (typeof body !== 'string') return body;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
};

const masked = (value: unknown, secret: RegExp) =>
  JSON.stringify(value, (name, held) => (held && secret.test(name) ? MASK : held)) ?? '';

function reportsError(body: unknown): boolean {
  if (!body) return false;
  if (typeof body !== 'object') return body === 'undefined';
  const { Result, error, errorCode, code } = body as Record<string, unknown>;
  return Result === 'KO' || !!error || !!errorCode || code === 400 || Number(code) > 401;
}

/** Records an answer that tells of a failure, in developer builds that ask for it. */
export function logFailure(answer?: AxiosResponse) {
  if (!log || !answer || config('RUN_SERVICE_LOGGER') !== 'TRUE') return;
  const { status, data, config: request } = answer;
  const failed = status < 300 ? reportsError(data) : status === 400 || status > 401;
  if (!failed) return;
  try {
    log({
      status,
      baseURL: request.baseURL ?? '',
      url: request.url ?? '',
      method: request.method ?? '',
      headers: masked(request.headers, SECRET_HEADER),
      request: masked(parsed(request.data), SECRET_FIELD),
      data: masked(parsed(data), SECRET_FIELD),
    });
  } catch (failure) {
    // The record is an aid: the call's own outcome must not depend on it.
    console.warn('[SERVICE_LOGGER]', failure);
  }
}
