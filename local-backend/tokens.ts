import { createHmac, timingSafeEqual } from 'crypto';

import { type Config } from './config';

export type Claims = { exp: number; iat: number } & Record<string, unknown>;

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const signature = (text: string, key: string) =>
  createHmac('sha256', key).update(text).digest('base64url');

/** The key outlives a restart, so that a browser that is still open keeps its tokens. */
export const tokenKey = (config: Config, use: 'service' | 'member' | 'customer') =>
  `${config.APP_PWD}:${use}`;

/** A signed JWT that ends so many seconds from now. */
export function signToken(claims: object, seconds: number, key: string): string {
  const iat = Math.floor(Date.now() / 1000);
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, iat, exp: iat + seconds })}`;
  return `${text}.${signature(text, key)}`;
}

/** What a token signed with this key says, past its end too; nothing when it is not ours. */
export function readToken(token: string, key: string): Claims | undefined {
  const [header, payload, given, ...rest] = token.split('.');
  if (!header || !payload || !given || rest.length) return undefined;
  const expected = Buffer.from(signature(`${header}.${payload}`, key));
  const actual = Buffer.from(given);
  if (expected.length !== actual.length || !timingSafeEqual(expected, actual)) return undefined;
  return JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
}

export const hasEnded = ({ exp }: Claims) => exp * 1000 <= Date.now();
