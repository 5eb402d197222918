import { readSettings } from '../scripts/settings';

export type Config = Record<string, string>;

/** What follows the address of the local back end, for a setting that names it. */
const ownPath = (value: string, { BACKEND_URL = '' }: Config) =>
  value.startsWith(`${BACKEND_URL}/`) ? value.slice(BACKEND_URL.length) : undefined;

/** The first part of each back end's path: "cms", "pool" and so on. */
export function serviceNames(): string[] {
  const all = readSettings();
  return Object.values(all).flatMap(value => ownPath(value, all)?.split(/[/?]/)[1] ?? []);
}

/** The script that gives the browser build these settings, and points it to the server it was loaded from. */
export function configScript(config: Config, origin: string): string {
  const values = Object.fromEntries(
    Object.entries(config).map(([key, value]) => {
      const path = key === 'BACKEND_URL' ? '' : ownPath(value, config);
      return [key, path === undefined ? value : origin + path];
    }),
  );
  return `globalThis.VELARI_CONFIG = Object.assign(${JSON.stringify(values, null, 2)}, globalThis.VELARI_CONFIG);\n`;
}
