import { createServer } from 'node:net';

/** Ports whose addresses the app rewrites to the platform's own. */
const REWRITTEN = new Set([8208, 8220, 8221, 8288, 9000]);

/** The wanted port, or the next free one after it. */
export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 50; port++) {
    if (!REWRITTEN.has(port) && (await isFree(port))) return port;
  }
  throw new Error(`No free port between ${wanted} and ${wanted + 50}: end what holds them.`);
}

function isFree(port) {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });
}
