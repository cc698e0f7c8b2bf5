// Holds the order in which the folders of `kernel/` may know one another.
import { readdirSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { ROOT } from './install.mjs';

/** From the top down. A folder imports from its own line and from those below it, types too. */
const LAYERS = [
  ['shell'],
  ['(features)'],
  ['surfaces'],
  ['prefs', 'modules'],
  ['ui'],
  ['stage', 'keyboard', 'nav'],
  ['bff', 'telemetry'],
  ['i18n', 'net', 'env', 'workspace', 'session', 'storage', 'signals', 'platform'],
];
const FEATURES = LAYERS.findIndex(([folder]) => folder === '(features)');

/** The design system knows no backend, though it stands above it. */
const NEVER = { ui: ['bff', 'telemetry'] };

/** The texts that draw themselves, and the two entry points that offer them. */
const STANDS_WITH = {
  'i18n/i18n-text': 'ui',
  'i18n/keyed-i18n-text': 'ui',
  'i18n/index': 'ui',
  'i18n/slim': 'ui',
};

const IMPORT = /(?:from|import|import\(|require\()\s*'(@\/kernel\/|@\/|\.{1,2}\/)([^']+)'/g;

const files = readdirSync(join(ROOT, 'kernel'), { recursive: true })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file));

const faults = files.flatMap((file) => {
  const from = folderOf(file);
  const text = readFileSync(join(ROOT, 'kernel', file), 'utf8');
  return [...text.matchAll(IMPORT)]
    .filter(([, start]) => start !== '@/')
    .map(([, start, path]) =>
      start === '@/kernel/' ? path : posix.join(posix.dirname(file), path),
    )
    .filter((path) => !mayKnow(from, folderOf(path)))
    .map((path) => `kernel/${file} must not import kernel/${path}`);
});

for (const fault of faults) console.log(fault);
if (faults.length > 0) console.log('\nThe layers, from the top down, stand in scripts/layers.mjs.');
process.exitCode = faults.length > 0 ? 1 : 0;

/** What lies in `kernel/` itself joins the hooks of the preferences for the screens. */
function folderOf(path) {
  const standsWith = STANDS_WITH[path.replace(/\.tsx?$/, '')];
  if (standsWith) return standsWith;
  return path.includes('/') ? path.split('/')[0] : 'prefs';
}

function mayKnow(from, to) {
  return layerOf(from) <= layerOf(to) && !NEVER[from]?.includes(to);
}

function layerOf(folder) {
  const at = LAYERS.findIndex((layer) => layer.includes(folder));
  return at < 0 ? FEATURES : at;
}
