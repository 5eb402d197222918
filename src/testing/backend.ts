import { startForTests } from '../../local-backend/testing';

/** The local back end's real server, which the app's services speak to until it is closed. */
export async function startRealBackend() {
  const server = await startForTests();
  const before = globalThis.VELARI_CONFIG;
  globalThis.VELARI_CONFIG = Object.fromEntries(
    Object.entries(before ?? {}).map(([key, value]) => [
      key,
      value.replace('http://127.0.0.1:4600', server.url),
    ]),
  );
  const close = async () => {
    globalThis.VELARI_CONFIG = before;
    await server.close();
  };
  return { ...server, close };
}
