// What every start loads before its first screen: all that is imported from the entry and the routes without `import()`.
// Holds it to what the first screen shows, and keeps that screen's texts apart in each language (`--write`), so that a
// start in another language doesn't wait for those of all features.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { isFeature } from './folders.mjs';
import { ROOT } from './install.mjs';

/** Of the features only what the header and the start ask, and what leads to them; never a view. */
const ASKED =
  /^kernel\/(?:(?:inbox|profile|wallet|sign-in)\/.*|.*(?:-links|job-in-front|voice-state))\.ts$/;
/** Libraries that a start does well without, in a browser at least. */
const LIBRARIES = ['expo-image', 'expo-clipboard', 'expo-device', 'expo-localization'];

const ENDS = ['.web.tsx', '.web.ts', '.tsx', '.ts', '/index.ts'];
const IMPORT = /^(?:import|export)\s+(?:([^'";]*?)\sfrom\s+)?'([^']+)'/gm;
const ALL_ARE_TYPES = /^(?:type\b|\{(?:\s*type\s[^,}]+,?)+\s*\}$)/;

const from = findStart();
const files = [...from.keys()];
const faults = files.filter((file) => !mayStart(file)).map(wayTo);
if (faults.length > 0) {
  console.log('These load at every start. Fetch them by `import()` when somebody needs them:\n');
  console.log(faults.slice(0, 12).join('\n'));
}
const stale = sortTexts(process.argv.includes('--write'));
if (stale.length > 0) {
  console.log(
    `The first screen shows other texts: node scripts/start-code.mjs --write\n${stale.join('\n')}`,
  );
}
process.exitCode = faults.length + stale.length > 0 ? 1 : 0;

/** Each file or library of the start, with the one that brings it. */
function findStart() {
  const routes = readdirSync(join(ROOT, 'routes'), { recursive: true });
  const found = new Map([['index.ts', null]]);
  for (const file of routes) if (/\.tsx?$/.test(file)) found.set(`routes/${file}`, null);
  // What is added meanwhile is walked too.
  for (const file of found.keys()) {
    if (!/\.tsx?$/.test(file)) continue;
    const text = readFileSync(join(ROOT, file), 'utf8');
    for (const [, names = '', path] of text.matchAll(IMPORT)) {
      if (ALL_ARE_TYPES.test(names.trim())) continue;
      const next = resolve(file, path);
      if (!found.has(next)) found.set(next, file);
    }
  }
  return found;
}

function resolve(file, path) {
  if (!/^(?:@\/|\.)/.test(path)) return path;
  const bare = path.startsWith('@/') ? path.slice(2) : join(dirname(file), path);
  const end = ENDS.find((ending) => existsSync(join(ROOT, bare + ending))) ?? '';
  return (bare + end).replaceAll('\\', '/');
}

function mayStart(file) {
  const folder = /^kernel\/([^/]+)\//.exec(file)?.[1];
  if (!folder) return !LIBRARIES.includes(file);
  return !isFeature(folder) || ASKED.test(file);
}

function wayTo(file) {
  const way = [];
  for (let at = file; at; at = from.get(at)) way.push(at);
  return way.join('\n    by ');
}

/** A language's tables lie in two files: those that the first screen shows apart. Answers with files that hold others. */
function sortTexts(write) {
  const shown = new Set(['main']);
  for (const file of files) {
    const feature = /^kernel\/i18n\/english\/([^/]+)\.ts$/.exec(file)?.[1];
    if (feature) shown.add(feature.replace(/-(\w)/g, (_, letter) => letter.toUpperCase()));
  }
  const isShown = (table) => shown.has(/^export const (\w+)/.exec(table)[1]);
  const folder = join(ROOT, 'kernel/i18n');
  const names = readdirSync(join(folder, 'first-texts'));
  return names.flatMap((name) => {
    const paths = [join(folder, 'first-texts', name), join(folder, 'languages', name)];
    const texts = paths.map((path) => readFileSync(path, 'utf8'));
    const [first, later] = texts.map((text) => text.split(/^(?=export const )/m));
    const tables = [...first.slice(1), ...later.slice(1)];
    const sorted = [
      [first[0], ...tables.filter(isShown)],
      [later[0], ...tables.filter((table) => !isShown(table))],
    ].map((parts) => `${parts.map((part) => part.trimEnd()).join('\n\n')}\n`);
    const stale = paths.filter((_, at) => sorted[at] !== texts[at]);
    if (write) for (const path of stale) writeFileSync(path, sorted[paths.indexOf(path)]);
    return write ? [] : stale.map((path) => relative(ROOT, path));
  });
}
