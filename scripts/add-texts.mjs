// Puts texts of a feature into all 20 languages: `node scripts/add-texts.mjs market /tmp/market.ts`, where the file
// holds them side by side: `export default { en: { title: 'App Center' }, zh: { title: '应用中心' }, … };`. Makes the
// feature's folder and its line in each language, or adds the keys to the tables that stand there.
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
import { parse } from '@babel/parser';
import { ENV, ROOT } from './install.mjs';

const [feature, source] = process.argv.slice(2);
if (!/^[a-z][a-z0-9]*(-[a-z0-9]+)*$/.test(feature ?? '') || !source) {
  fail('Usage: node scripts/add-texts.mjs <feature-in-kebab-case> <file with the texts>');
}
const name = feature.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
const constant = `${feature.toUpperCase().replaceAll('-', '_')}_TEXTS`;
const languages = join(ROOT, 'kernel/i18n/languages');
const folder = join(ROOT, 'kernel/i18n/modules', feature);

const codes = readdirSync(languages).flatMap((file) => /^([a-z-]+)\.ts$/.exec(file)?.[1] ?? []);
const texts = readTexts(readFileSync(source, 'utf8'));
const missing = codes.filter((code) => !texts.has(code));
if (missing.length > 0) fail(`There are no texts for ${missing.join(', ')}.`);

alone(() => {
  mkdirSync(folder, { recursive: true });
  for (const code of codes) {
    const table = join(folder, `${code}.ts`);
    const text = existsSync(table) ? readFileSync(table, 'utf8') : emptyTable(code);
    const end = /\}\)?;\s*$/.exec(text);
    if (!end) throw new Error(`${table} doesn't end with its table. Write the texts in by hand.`);
    writeFileSync(table, `${text.slice(0, end.index)}${texts.get(code)}\n${end[0]}`);
    addLine(join(languages, `${code}.ts`), code);
  }
});
spawnSync('biome', ['format', '--write', folder], { cwd: ROOT, env: ENV, stdio: 'inherit' });

/** By language, the properties as they are written, comments and parameter types too. */
function readTexts(text) {
  const { program } = parse(text, { sourceType: 'module', plugins: ['typescript'] });
  const whole = program.body.find(({ type }) => type === 'ExportDefaultDeclaration')?.declaration;
  if (whole?.type !== 'ObjectExpression')
    fail(`${source} has no \`export default { en: { … }, … }\`.`);
  return new Map(
    whole.properties.map(({ key, value }) => {
      const inner = text.slice(value.start + 1, value.end - 1).trim();
      return [(key.name ?? key.value).toLowerCase(), inner.endsWith(',') ? inner : `${inner},`];
    }),
  );
}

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
