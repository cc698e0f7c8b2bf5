// Runs on the machine's own Node (20 or newer), before anything is installed: plain Node only.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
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
  const areThere = Object.entries(readPackages(join(ROOT, 'package-lock.json'))).every(
    ([path, { version, optional }]) =>
      path === '' || (path in there ? there[path].version === version : optional),
  );
  return areThere && arePatched();
}

/** Whether the packages read as `patches/` leaves them: an install of an earlier day knows nothing of a new patch. */
function arePatched() {
  const folder = join(ROOT, 'patches');
  const patches = readdirSync(folder).map((name) => readFileSync(join(folder, name), 'utf8'));
  const files = patches.flatMap((patch) => patch.split(/^diff --git .*\n/m).slice(1));
  return files.every((file) => {
    const [head, ...hunks] = file.split(/^@@ .*\n/m);
    const text = readFileSync(join(ROOT, /^\+{3} b\/(.+)$/m.exec(head)[1]), 'utf8');
    return hunks.every((hunk) =>
      text.includes(hunk.replace(/^(?:[-\\].*\n|[ +])/gm, '').trimEnd()),
    );
  });
}

function readPackages(file) {
  return JSON.parse(readFileSync(file, 'utf8')).packages;
}
