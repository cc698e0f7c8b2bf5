/*
 * Holds a port open on one address while a separate Node process asks `freePort` for that same
 * port, and expects a higher one back.
 */
import { execFileSync } from 'node:child_process';
import { type AddressInfo, createServer } from 'node:net';
import { networkInterfaces } from 'node:os';

const addresses = Object.values(networkInterfaces()).flatMap((known) => known ?? []);
/**
 * Without `::1` the listen would fail, and the promise that waits for it would never resolve.
 */
const hasIpv6 = addresses.some(({ address }) => address === '::1');

// Other development servers listen on any of these.
test.each(['127.0.0.1', '0.0.0.0', ...(hasIpv6 ? ['::1', '::'] : [])])(
  'a port that is taken on %s is passed over',
  async (address) => {
    const server = createServer();
    await new Promise<void>((resolve) => server.listen(0, address, resolve));
    const { port } = server.address() as AddressInfo;
    const ask = `import { freePort } from './ports.mjs'; console.log(await freePort(${port}));`;
    const words = ['--input-type=module', '--eval', ask];
    // The import in `ask` resolves against `cwd`. This call blocks, yet the system keeps the port
    // taken until `close`.
    const found = execFileSync('node', words, { cwd: __dirname, encoding: 'utf8' });
    server.close();
    expect(Number(found)).toBeGreaterThan(port);
  },
);
