/*
 * Starts the back end on this machine and prints where to reach it. The project's .env must be
 * loaded before the settings are read, since the host and port wanted come from BACKEND_URL. A
 * taken port leads to the next one, and SIGINT or SIGTERM closes the server.
 */
import { loadProjectEnv } from '@expo/env';
import { networkInterfaces } from 'os';
import { join } from 'path';

import { readSettings } from '../scripts/settings';
import { startBackend } from './server';

// As the app's builds do.
loadProjectEnv(join(__dirname, '..'), { silent: true });
const config = readSettings(process.env);
const { hostname, port: wantedPort } = new URL(config.BACKEND_URL!);

/** Where phones in the same network find this machine. */
const ownAddresses = Object.values(networkInterfaces())
  .flatMap(addresses => addresses ?? [])
  .filter(({ family, internal }) => family === 'IPv4' && !internal)
  .map(({ address }) => address);
/**
 * Only when BACKEND_URL names one of this machine's network addresses does the server listen
 * beyond the loopback address.
 */
const isForPhones = ownAddresses.includes(hostname);

const isTaken = (error: unknown) => (error as NodeJS.ErrnoException).code === 'EADDRINUSE';

async function startOnFreePort(port: number) {
  try {
    const host = isForPhones ? '0.0.0.0' : '127.0.0.1';
    return { ...(await startBackend({ port, host, config })), port };
  } catch (error) {
    // If 4600 is taken, 4601 is tried, and so on; any other error ends the search.
    if (isTaken(error)) return startOnFreePort(port + 1);
    throw error;
  }
}

// PORT goes before the port in BACKEND_URL. An address without a port gives an empty string, which
// counts as 0 and leads to 4600.
startOnFreePort(Number(process.env.PORT || wantedPort) || 4600).then(
  ({ port, close }) => {
    console.log(`Velari runs on http://127.0.0.1:${port}`);
    // These carry the port actually used, so after a move to another port BACKEND_URL no longer
    // matches and the hint is printed.
    const forPhones = ownAddresses.map(address => `http://${address}:${port}`);
    if (forPhones.includes(config.BACKEND_URL!))
      console.log(`Phones find it on ${config.BACKEND_URL}`);
    else if (forPhones.length)
      console.log(`For phones, put BACKEND_URL=${forPhones.join(' or ')} into .env`);
    for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void close());
  },
  error => {
    console.error(error);
    process.exitCode = 1;
  },
);
