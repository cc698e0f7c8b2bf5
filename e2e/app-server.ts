/*
 * Serves the web build on a local port, with the backend's address written into its scripts. A
 * request is mapped to a file, and a reader that belongs to this one server loads it and keeps it.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { serve } from '@hono/node-server';
import { BACKEND_PLACEHOLDER, TEST_BUILD } from '../scripts/web-build.mjs';

const BUILD = join(import.meta.dirname, '..', TEST_BUILD);
const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** Serves the build as a web host does, every address the one page, and points it at the given backend. */
export function serveApp(backendUrl: string): Promise<{ url: string; close(): void }> {
  const read = createReader(backendUrl);
  const answer = async ({ url }: Request) => {
    const { pathname } = new URL(url);
    // `/settings` has no known ending and gets the page, while `/main.js` is read as a file.
    const file = extname(pathname) in TYPES ? normalize(pathname) : '/index.html';
    const content = await read(file);
    if (!content) return new Response('not found', { status: 404 });
    return new Response(content, { headers: { 'content-type': TYPES[extname(file)] ?? '' } });
  };
  return new Promise((resolve) => {
    // Port 0 lets the system choose a free one, so the address is known only in the callback.
    const server = serve({ port: 0, hostname: '127.0.0.1', fetch: answer }, ({ port }) =>
      resolve({ url: `http://127.0.0.1:${port}`, close: () => server.close() }),
    );
  });
}

/** Reads and rewrites each file once: every test loads the same ones. */
function createReader(backendUrl: string) {
  const kept = new Map<string, Promise<Uint8Array<ArrayBuffer> | null>>();
  const load = async (file: string) => {
    // A file that cannot be read becomes null, which is answered with a 404.
    const content = await readFile(join(BUILD, file)).catch(() => null);
    if (!content || extname(file) !== '.js') return content;
    return Buffer.from(content.toString().replaceAll(BACKEND_PLACEHOLDER, backendUrl));
  };
  return (file: string) => {
    // The promise is kept, not its result, so requests at the same moment share one read.
    const content = kept.get(file) ?? load(file);
    kept.set(file, content);
    return content;
  };
}
