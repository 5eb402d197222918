import { delay } from '@/core/dates';

/** For code that no screen can do without: tries again until there is a connection. */
export async function untilLoaded<Module>(load: () => Promise<Module>): Promise<Module> {
  for (;;) {
    try {
      return await load();
    } catch {
      await delay(3000);
    }
  }
}
