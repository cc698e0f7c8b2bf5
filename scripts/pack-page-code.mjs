// A program that runs inside pages is ordinary TypeScript below a folder `page/`, with `entry.ts` as its start. Pages get
// it as a text: `some-thing/page/entry.ts` is packed into `some-thing/some-thing-source.ts` as `SOME_THING_SOURCE`.
// With `--check` nothing is written; texts that are out of date are named.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { buildSync } from 'esbuild';
import { ENV, ROOT } from './install.mjs';

const isCheck = process.argv.includes('--check');
const entries = readdirSync(join(ROOT, 'kernel'), { recursive: true })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => file.endsWith('/page/entry.ts'));

const stale = entries.map(pack).filter(Boolean);
for (const file of stale) console.log(isCheck ? `${file} is out of date` : `wrote ${file}`);
if (isCheck && stale.length > 0) console.log('\nRun `node scripts/pack-page-code.mjs`.');
process.exitCode = isCheck && stale.length > 0 ? 1 : 0;

/** The text's file when it had to change. */
function pack(entry) {
  const folder = dirname(dirname(entry));
  const name = `${basename(folder)}-source`;
  const file = `kernel/${folder}/${name}.ts`;
  const text = format(
    file,
    `/** Packed from \`page/\` by \`node scripts/pack-page-code.mjs\`. */
export const ${name.replaceAll('-', '_').toUpperCase()} = ${JSON.stringify(bundle(entry))};\n`,
  );
  const path = join(ROOT, file);
  if (existsSync(path) && readFileSync(path, 'utf8') === text) return null;
  if (!isCheck) writeFileSync(path, text);
  return file;
}

/** Packs a program into one function scope, in the JavaScript that the oldest web views still understand. */
function bundle(entry) {
  const { outputFiles } = buildSync({
    absWorkingDir: ROOT,
    entryPoints: [`kernel/${entry}`],
    bundle: true,
    write: false,
    format: 'iife',
    target: 'es2019',
    // Without template strings: inside of a text, their `${…}` would look like a mistake.
    supported: { 'template-literal': false },
    charset: 'utf8',
    minify: true,
    legalComments: 'none',
  });
  return outputFiles[0].text.trim();
}

function format(file, text) {
  const words = ['format', `--stdin-file-path=${file}`];
  const { status, stdout, stderr } = spawnSync('biome', words, {
    cwd: ROOT,
    env: ENV,
    input: text,
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(stderr);
  return stdout;
}
