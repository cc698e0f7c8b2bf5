import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { serve } from '@hono/node-server';
import { BACKEND_PLACEHOLDER } from '../scripts/web-build.mjs';

const BUILD = join(import.meta.dirname, '..', 'dist', 'e2e');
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
  return new Promise((resolve) => {
    const server = serve(
      {
        port: 0,
        hostname: '127.0.0.1',
        fetch: (request) => answer(new URL(request.url).pathname, backendUrl),
      },
      ({ port }) => resolve({ url: `http://127.0.0.1:${port}`, close: () => server.close() }),
    );
  });
}

async function answer(pathname: string, backendUrl: string): Promise<Response> {
  const type = TYPES[extname(pathname)];
  const file = type ? normalize(pathname) : '/index.html';
  try {
    const content = await readFile(join(BUILD, file));
    const isScript = extname(file) === '.js';
    const body = isScript
      ? content.toString().replaceAll(BACKEND_PLACEHOLDER, backendUrl)
      : new Uint8Array(content);
    return new Response(body, { headers: { 'content-type': TYPES[extname(file)] ?? 'text/html' } });
  } catch {
    return new Response('not found', { status: 404 });
  }
}
