// Holds the screens in `routes/(tabs)` and the table of the tabs together: what the table lacks is never drawn, and its
// address leads to Home.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { buildSync } from 'esbuild';
import { ROOT } from './install.mjs';

const TABLE = 'kernel/nav/tab-table.ts';

const { ALL_TABS, SHELF_TAB_IDS } = await load(TABLE);
const known = [...ALL_TABS.map(({ id }) => id), ...SHELF_TAB_IDS];
const routes = readdirSync(join(ROOT, 'routes/(tabs)'))
  .map((file) => file.replace(/\.tsx?$/, ''))
  .filter((name) => name !== '_layout');

const faults = [
  ...routes
    .filter((name) => !known.includes(name))
    .map((name) => `routes/(tabs)/${name} stands in neither ALL_TABS nor SHELF_TAB_IDS (${TABLE})`),
  ...known
    .filter((id) => !routes.includes(id))
    .map((id) => `${TABLE} names "${id}", which has no file in routes/(tabs)`),
];
for (const fault of faults) console.log(fault);
process.exitCode = faults.length > 0 ? 1 : 0;

async function load(file) {
  const { outputFiles } = buildSync({
    absWorkingDir: ROOT,
    entryPoints: [file],
    bundle: true,
    write: false,
    format: 'esm',
  });
  return import(`data:text/javascript,${encodeURIComponent(outputFiles[0].text)}`);
}
