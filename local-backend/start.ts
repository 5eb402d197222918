import { startBackend } from './server';

const isTaken = (error: unknown) => (error as NodeJS.ErrnoException).code === 'EADDRINUSE';

async function startOnFreePort(port: number): ReturnType<typeof startBackend> {
  try {
    return await startBackend({ port });
  } catch (error) {
    if (isTaken(error)) return startOnFreePort(port + 1);
    throw error;
  }
}

startOnFreePort(Number(process.env.PORT) || 4600).then(
  ({ url, close }) => {
    console.log(`Velari runs on ${url}`);
    for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void close());
  },
  error => {
    console.error(error);
    process.exitCode = 1;
  },
);
