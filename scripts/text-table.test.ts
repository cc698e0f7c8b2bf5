/*
 * Runs `mergeTexts` in a separate Node process for each case and compares the table its output
 * evaluates to, so spacing and comments in the merged text don't count.
 */
import { execFileSync } from 'node:child_process';

/** The table of a file after the texts of another were added. */
function merge(file: string, added: string): unknown {
  const script = `
    import { mergeTexts, readTables } from './text-table.mjs';
    const [file, added] = ${JSON.stringify([file, added])}.map((text) => [...readTables(text).values()][0]);
    console.log(mergeTexts(file, added));`;
  const words = ['--input-type=module', '--eval', script];
  // Code given to `--eval` resolves its relative import from the working directory, hence `cwd`.
  const text = execFileSync('node', words, { cwd: __dirname, encoding: 'utf8' });
  // Cuts away the `export`, type or call around the table, which `new Function` could not parse.
  return new Function(`return ${text.slice(text.indexOf('{'), text.lastIndexOf('}') + 1)}`)();
}

test.each([
  ['{}', "{ a: 'new' }", { a: 'new' }],
  ["{ a: 'old', b: 'b' }", "{ c: 'c', a: 'new' }", { a: 'new', b: 'b', c: 'c' }],
  [
    "{ a: { b: 'b', c: 'old', }, }",
    "{ a: { c: 'new', d: 'd' } }",
    { a: { b: 'b', c: 'new', d: 'd' } },
  ],
  ["{ a: ['x', 'y'] }", "{ 'a': ['z'], /* why */ 'b-c': 'd' }", { a: ['z'], 'b-c': 'd' }],
])('%s with %s', (old, added, table) => {
  expect(merge(`export const x: T = ${old};`, `export default ${added};`)).toEqual(table);
  // Same case with the table as a call's last argument.
  expect(merge(`export const x = defineTexts('x', ${old});`, `export default ${added};`)).toEqual(
    table,
  );
});
