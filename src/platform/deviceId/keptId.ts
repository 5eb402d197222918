import { storage } from '../storage';

const KEY = 'DEVICE_ID';
let asked: Promise<string> | undefined;

/** A name drawn once and kept, for a device that tells none of its own. */
export function keptId(draw: () => string): Promise<string> {
  asked ??= (async () => {
    const kept = await storage.getItem(KEY);
    if (kept) return kept;
    const drawn = draw();
    await storage.setItem(KEY, drawn);
    return drawn;
  })().finally(() => {
    asked = undefined;
  });
  return asked;
}
