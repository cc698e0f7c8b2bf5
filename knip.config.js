// What `npm run check` takes for a leftover: a file or an export that nobody uses, or tests alone, and that doesn't say
// `@public`. Patterns that end in "!" hold for the app without its tests as well.
const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/** A comment of its own at the head of a file speaks for all that stands in it. */
const ALL_PUBLIC = /^\/\*\*(?:(?!\*\/)[\s\S])*@public\s*\*\/(?:\r?\n){2}/;

const offered = readdirSync(join(__dirname, 'kernel'), { recursive: true })
  .map((file) => `kernel/${file.replaceAll('\\', '/')}`)
  .filter((file) => /\.tsx?$/.test(file))
  .filter((file) => ALL_PUBLIC.test(readFileSync(join(__dirname, file), 'utf8')))
  .map((file) => `${file}!`);

module.exports = {
  entry: [
    'routes/**/*.{ts,tsx}!',
    'scripts/*.{js,mjs}',
    // What the lives are started by, and the names by which they enter the app.
    'lives/{lives,worker,doors}.ts',
    // What the bundler puts in another file's place, and what runs inside pages.
    'kernel/**/*.{web,harmony}.{ts,tsx}!',
    'kernel/ui/icons/browser-svg.tsx!',
    'kernel/**/page/entry.ts!',
    // Stand whole for a module in unit tests.
    'testing/fake-*.{ts,tsx}',
    ...offered,
  ],
  project: [
    '**/*.{ts,tsx,js,mjs}!',
    '!**/*.test.{ts,tsx}!',
    '!{backend,e2e,gallery,lives,phone,scripts,testing}/**!',
  ],
  include: ['files', 'exports', 'types'],
  ignoreExportsUsedInFile: true,
};
