// Puts texts of a feature into all 20 languages: `node scripts/add-texts.mjs market /tmp/market.ts`, where the file
// holds them side by side: `export default { en: { title: 'App Center' }, zh: { title: '应用中心' }, … };`. Makes the
// feature's folder and its line in each language, or adds the keys to the tables that stand there; a key that is there
// gets the new text. A file without English corrects only the languages that it names.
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
import { entriesOf, mergeTexts, readTable } from './text-table.mjs';

const [feature, source] = process.argv.slice(2);
if (!/^[a-z][a-z0-9]*(-[a-z0-9]+)*$/.test(feature ?? '') || !source) {
  fail('Usage: node scripts/add-texts.mjs <feature-in-kebab-case> <file with the texts>');
}
const name = feature.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
const constant = `${feature.toUpperCase().replaceAll('-', '_')}_TEXTS`;
const languages = join(ROOT, 'kernel/i18n/languages');
const folder = join(ROOT, 'kernel/i18n/modules', feature);

const codes = readdirSync(languages).flatMap((file) => /^([a-z-]+)\.ts$/.exec(file)?.[1] ?? []);
const given = readTable(readFileSync(source, 'utf8'));
if (!given) fail(`${source} has no \`export default { en: { … }, … }\`.`);
const texts = new Map(entriesOf(given).map(([code, table]) => [code.toLowerCase(), table]));
const isCorrection = !texts.has('en') && existsSync(folder);
const missing = codes.filter((code) => !texts.has(code));
if (missing.length > 0 && !isCorrection) fail(`There are no texts for ${missing.join(', ')}.`);
const unknown = [...texts.keys()].filter((code) => !codes.includes(code));
if (unknown.length > 0) fail(`There is no language ${unknown.join(', ')}.`);

alone(() => {
  mkdirSync(folder, { recursive: true });
  for (const [code, added] of texts) {
    const file = join(folder, `${code}.ts`);
    const table = readTable(existsSync(file) ? readFileSync(file, 'utf8') : emptyTable(code));
    if (!table) throw new Error(`${file} doesn't end with its table. Write the texts in by hand.`);
    writeFileSync(file, mergeTexts(table, added));
    addLine(join(languages, `${code}.ts`), code);
  }
});
spawnSync('biome', ['format', '--write', folder], { cwd: ROOT, env: ENV, stdio: 'inherit' });

function emptyTable(code) {
  return code === 'en'
    ? `import { defineTexts } from '@/kernel/i18n/define-texts';

export const ${constant} = defineTexts('${name}', {
});
`
    : `import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ${constant} } from './en';

export const ${name}: TextsOf<typeof ${constant}> = {
};
`;
}

function addLine(file, code) {
  const from = `'@/kernel/i18n/modules/${feature}/${code}'`;
  const lines = readFileSync(file, 'utf8').trim().split('\n');
  if (lines.some((line) => line.includes(from))) return;
  lines.push(`export { ${code === 'en' ? `${constant} as ${name}` : name} } from ${from};`);
  // In the linter's order, for which "home" stands before "home-lab".
  const place = (line) => line.slice(line.indexOf(' from '), line.lastIndexOf('/'));
  lines.sort((a, b) => (place(a) < place(b) ? -1 : 1));
  writeFileSync(file, `${lines.join('\n')}\n`);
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
