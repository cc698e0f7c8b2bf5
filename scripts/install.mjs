// Runs on the machine's own Node (20 or newer), before anything is installed: plain Node only.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('..', import.meta.url));
const BIN = join(ROOT, 'node_modules', '.bin');

/** The project's own tools, its Node among them, stand first on the path. */
export const ENV = {
  ...process.env,
  PATH: `${BIN}${delimiter}${process.env.PATH ?? ''}`,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
};

export function installMissing() {
  if (isInstalled()) return;
  console.log('Installing the packages…');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: ROOT,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed: see above, and try `npm ci`.');
    process.exit(1);
  }
}

function isInstalled() {
  const written = join(ROOT, 'node_modules', '.package-lock.json');
  if (!existsSync(written) || !existsSync(join(BIN, 'node'))) return false;
  // By contents: a checkout gives the lock file a new date without a change.
  const there = readPackages(written);
  return Object.entries(readPackages(join(ROOT, 'package-lock.json'))).every(
    ([path, { version, optional }]) =>
      path === '' || (path in there ? there[path].version === version : optional),
  );
}

function readPackages(file) {
  return JSON.parse(readFileSync(file, 'utf8')).packages;
}
