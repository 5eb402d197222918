const pause = () => new Promise(resolve => setTimeout(resolve, 3000));

/** For code that a screen can't do without: tries again until there is a connection. */
export async function untilLoaded<Module>(load: () => Promise<Module>): Promise<Module> {
  for (;;) {
    try {
      return await load();
    } catch {
      await pause();
    }
  }
}
