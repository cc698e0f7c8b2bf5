// Puts texts of a feature into all 20 languages: `node scripts/add-texts.mjs market /tmp/market.ts`, where the file
// holds them side by side: `export default { en: { title: 'App Center' }, zh: { title: '应用中心' }, … };`. Makes the
// feature's table in each language, or adds the keys to the one that stands there; a key that is there gets the new
// text. A file without English corrects only the languages that it names.
import { spawnSync } from 'node:child_process';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmdirSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { ENV, ROOT } from './install.mjs';
import { entriesOf, mergeTexts, readTables } from './text-table.mjs';

const [feature, source] = process.argv.slice(2);
if (!/^[a-z][a-z0-9]*(-[a-z0-9]+)*$/.test(feature ?? '') || !source) {
  fail('Usage: node scripts/add-texts.mjs <feature-in-kebab-case> <file with the texts>');
}
const name = feature.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
const constant = `${feature.toUpperCase().replaceAll('-', '_')}_TEXTS`;
const folder = join(ROOT, 'kernel/i18n');
const english = join(folder, 'english', `${feature}.ts`);

const codes = ['en', ...readdirSync(join(folder, 'first-texts')).map((file) => file.slice(0, -3))];
const given = readTables(readFileSync(source, 'utf8')).get('default');
if (!given) fail(`${source} has no \`export default { en: { … }, … }\`.`);
const texts = new Map(entriesOf(given).map(([code, table]) => [code.toLowerCase(), table]));
const isCorrection = !texts.has('en') && existsSync(english);
const missing = codes.filter((code) => !texts.has(code));
if (missing.length > 0 && !isCorrection) fail(`There are no texts for ${missing.join(', ')}.`);
const unknown = [...texts.keys()].filter((code) => !codes.includes(code));
if (unknown.length > 0) fail(`There is no language ${unknown.join(', ')}.`);

alone(() => {
  if (!existsSync(english)) begin();
  for (const [code, added] of texts) {
    const file = code === 'en' ? english : fileOf(code);
    const table = readTables(readFileSync(file, 'utf8')).get(code === 'en' ? constant : name);
    writeFileSync(file, mergeTexts(table, added));
  }
});
spawnSync('biome', ['format', '--write', folder], { cwd: ROOT, env: ENV, stdio: 'inherit' });

/** A language has two files: what the first screen shows lies apart. */
function fileOf(code) {
  const files = ['first-texts', 'languages'].map((part) => join(folder, part, `${code}.ts`));
  return files.find((file) => readFileSync(file, 'utf8').includes(`\nexport const ${name}:`));
}

/** An empty table in each language. */
function begin() {
  const first = `import { defineTexts } from '@/kernel/i18n/define-texts';\n\n`;
  writeFileSync(english, `${first}export const ${constant} = defineTexts('${name}', {});\n`);
  for (const code of codes) {
    const file = join(folder, 'languages', `${code}.ts`);
    const text = readFileSync(file, 'utf8');
    const lines = [
      ...text.trim().split('\n'),
      `export { ${constant} as ${name} } from '@/kernel/i18n/english/${feature}';`,
    ];
    const empty = `\nexport const ${name}: LanguageTables['${name}'] = {};\n`;
    // The linter wants the English ones in their order.
    writeFileSync(file, code === 'en' ? `${lines.sort(byPath).join('\n')}\n` : text + empty);
  }
}

function byPath(one, other) {
  const [a, b] = [one, other].map((line) => line.slice(line.indexOf(' from '), -2));
  return a < b ? -1 : 1;
}

/** Others may be adding theirs at the same moment. */
function alone(write) {
  const lock = join(ROOT, 'node_modules/.add-texts');
  for (let tries = 0; ; tries += 1) {
    try {
      mkdirSync(lock);
      break;
    } catch {
      if (tries === 100) fail(`Somebody else is adding texts. If not, delete ${lock}.`);
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 50);
    }
  }
  try {
    write();
  } finally {
    rmdirSync(lock);
  }
}

function fail(message) {
  console.error(message);
  process.exit(1);
}
