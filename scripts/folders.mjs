import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './install.mjs';

/** The folders of `kernel/`, each with its line, as `kernel/README.md` has them; what lies deeper comes first. */
export const FOLDERS = [
  ...readFileSync(join(ROOT, 'kernel/README.md'), 'utf8').matchAll(/^\| (\d+) +\| `([^`]+)`/gm),
]
  .map(([, line, folder]) => ({ folder, line: Number(line) }))
  .sort((a, b) => b.folder.length - a.folder.length);

/** 0 for a folder without a row. */
export function lineOf(folder) {
  return FOLDERS.find((row) => row.folder === folder)?.line ?? 0;
}

/** The features stand between the shell and what all of them open. */
export function isFeature(folder) {
  return lineOf(folder) > lineOf('shell') && lineOf(folder) < lineOf('surfaces');
}
