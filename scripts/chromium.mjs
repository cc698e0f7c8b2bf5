import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The first can show no window, and so the tests take a quarter less time in it. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

export const HOW_TO_GET_ONE = 'install Chromium or Chrome, or name one in CHROMIUM.';

/** The browser named by CHROMIUM, else one on the path, else null (Playwright then looks for its own). */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return places.find(isProgram) ?? null;
}

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** Gets a browser where there is none; false when that failed. */
export function installChromium(env) {
  if (findChromium()) return true;
  console.log('Getting a browser for the tests…');
  const run = (command, ...words) =>
    spawnSync(command, words, { stdio: ['ignore', 'ignore', 'inherit'], env }).status === 0;
  const isDebianRoot = process.getuid?.() === 0 && isProgram('/usr/bin/apt-get');
  const isInstalled =
    isDebianRoot &&
    run('apt-get', 'update') &&
    NAMES.slice(0, 2).some((name) => run('apt-get', 'install', '-y', name));
  if (isInstalled && findChromium()) return true;
  return run('playwright', 'install', '--only-shell', 'chromium');
}

/** For scripts that are nothing without a browser. */
export function requireChromium(env) {
  if (installChromium(env)) return;
  console.error(`No browser: ${HOW_TO_GET_ONE}`);
  process.exit(1);
}
