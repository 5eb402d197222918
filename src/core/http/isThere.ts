import { REQUEST_TIMEOUT } from './constants';

/** Whether a document stands at a web address. One that nobody tells of in time isn't there. */
export async function isThere(address: string): Promise<boolean> {
  const waiting = new AbortController();
  const timer = setTimeout(() => waiting.abort(), REQUEST_TIMEOUT);
  try {
    return (await fetch(address, { method: 'HEAD', signal: waiting.signal })).ok;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
