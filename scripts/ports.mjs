import { createServer } from 'node:net';

/** Ports whose addresses the app rewrites to the platform's own. */
const REWRITTEN = new Set([8208, 8220, 8221, 8288, 9000]);

/** A server on one of them leaves the others free, but whoever then opens "localhost" may reach the wrong one. */
const ADDRESSES = ['::', '::1', '127.0.0.1'];

/** The wanted port, or the next free one after it. */
export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 50; port++) {
    if (!REWRITTEN.has(port) && (await isFree(port))) return port;
  }
  throw new Error(`No free port between ${wanted} and ${wanted + 50}: end what holds them.`);
}

export async function isFree(port) {
  for (const address of ADDRESSES) if (await isTaken(port, address)) return false;
  return true;
}

function isTaken(port, address) {
  return new Promise((resolve) => {
    const probe = createServer();
    // Any other error means that this machine lacks the address.
    probe.once('error', ({ code }) => resolve(code === 'EADDRINUSE' || code === 'EACCES'));
    probe.listen(port, address, () => probe.close(() => resolve(false)));
  });
}
