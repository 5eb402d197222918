import { readFileSync } from 'fs';
import { join } from 'path';

export type Config = Record<string, string>;

/** The values of `.env.example`, which describe exactly this server. */
export function readConfig(): Config {
  const text = readFileSync(join(__dirname, '..', '.env.example'), 'utf8');
  return Object.fromEntries(
    [...text.matchAll(/^(\w+)=(.*)$/gm)].map(([, key = '', value = '']) => [key, value.trim()]),
  );
}

const OWN_ADDRESS = /^http:\/\/127\.0\.0\.1:4600(?=\/([^/?]+))/;

/** The first part of each back end's path: "cms", "pool" and so on. */
export const serviceNames = (config: Config): string[] =>
  Object.values(config).flatMap(value => OWN_ADDRESS.exec(value)?.[1] ?? []);

/** The script that points the browser build to the server it was loaded from. */
export function configScript(config: Config, origin: string): string {
  const values = Object.fromEntries(
    Object.entries(config).map(([key, value]) => [key, value.replace(OWN_ADDRESS, () => origin)]),
  );
  return `globalThis.VELARI_CONFIG = Object.assign(${JSON.stringify(values, null, 2)}, globalThis.VELARI_CONFIG);\n`;
}
