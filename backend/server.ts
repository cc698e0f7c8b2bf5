import { type ServerType, serve } from '@hono/node-server';
import { createBackend } from './app.ts';

/** Loopback only: the stand-in is for this machine. */
export const HOST = '127.0.0.1';

export interface RunningBackend {
  url: string;
  close(): void;
}

/** Port 0 takes a free one. */
export function startBackend(port: number): Promise<RunningBackend> {
  return new Promise((resolve, reject) => {
    const server: ServerType = serve(
      { fetch: createBackend().fetch, port, hostname: HOST },
      (info) => {
        resolve({ url: `http://${HOST}:${info.port}`, close: () => server.close() });
      },
    );
    server.on('error', reject);
  });
}

if (import.meta.main) {
  const backend = await startBackend(Number(process.env.PORT) || 0);
  console.log(`The stand-in backend answers at ${backend.url}`);
}
