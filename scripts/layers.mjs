// Holds the order in which the folders of `kernel/` may know one another.
import { readdirSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { FOLDERS, isFeature, lineOf } from './folders.mjs';
import { ROOT } from './install.mjs';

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

const strangers = [...new Set(files.map(folderOf))]
  .filter((folder) => !lineOf(folder))
  .map((folder) => `kernel/${folder} has no row`);

for (const fault of [...strangers, ...faults]) console.log(fault);
const ok = strangers.length + faults.length === 0;
if (!ok) console.log('\nThe order of the folders stands in kernel/README.md.');
process.exitCode = ok ? 0 : 1;

/** What lies in `kernel/` itself joins the hooks of the preferences for the screens. */
function folderOf(path) {
  const standsWith = STANDS_WITH[path.replace(/\.tsx?$/, '')];
  if (standsWith) return standsWith;
  if (!path.includes('/')) return 'prefs';
  const row = FOLDERS.find(({ folder }) => path.startsWith(`${folder}/`));
  return row?.folder ?? path.split('/')[0];
}

function mayKnow(from, to) {
  if (from === to) return true;
  if (NEVER[from]?.includes(to)) return false;
  // A feature doesn't know its neighbours either, so that there can be no circle.
  return isFeature(from) ? lineOf(from) < lineOf(to) : lineOf(from) <= lineOf(to);
}
