import { type ServerType, serve } from '@hono/node-server';
import { createBackend } from './app.ts';

/** Loopback only: the stand-in is for this machine. */
const HOST = '127.0.0.1';

interface RunningBackend {
  url: string;
  close(): void;
}

/**
 * Port 0 takes a free one. With a `publicUrl` the addresses in its answers lead there, by whatever address it was
 * asked.
 */
export function startBackend(port: number, publicUrl?: string): Promise<RunningBackend> {
  const backend = createBackend();
  const fetch = (request: Request, env: object) =>
    backend.fetch(publicUrl ? askedAt(publicUrl, request) : request, env);
  return new Promise((resolve, reject) => {
    const server: ServerType = serve({ fetch, port, hostname: HOST }, (info) => {
      resolve({ url: `http://${HOST}:${info.port}`, close: () => server.close() });
    });
    server.on('error', reject);
  });
}

function askedAt(publicUrl: string, request: Request): Request {
  const { pathname, search } = new URL(request.url);
  return new Request(publicUrl + pathname + search, request);
}

if (import.meta.main) {
  const backend = await startBackend(Number(process.env.PORT) || 0, process.env.PUBLIC_URL);
  console.log(`The stand-in backend answers at ${backend.url}`);
}
