import { config } from '../config';

/** Whether the published version is newer. Only as many parts count as the running one has. */
export function validateAppVersion(published: string, running = config('VERSION')): boolean {
  const parts = published.split('.').map(Number);
  const own = running.split('.').map(Number);
  const different = own.findIndex((part, index) => part !== parts[index]);
  return different >= 0 && (parts[different] ?? NaN) > (own[different] ?? NaN);
}
