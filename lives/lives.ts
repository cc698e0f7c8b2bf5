// Random lives, lived against the app's own screens and stores. README.md tells how to read what they tell.
//
//   npm run lives -- [works …] [--lives 1000] [--seed 1] [--jobs 8] [--plant]
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { createCrew } from './crew.ts';
import type { Broken, Told } from './live.ts';
import { MODELS } from './models.ts';
import { plant, readAppCode } from './world/app-code.ts';

// A life is the same on every machine.
process.env.TZ = 'UTC';

const AT_ONCE = 20;
/** So many lives of each broken rule are shortened, and the shortest is told. */
const SHORTENED = 6;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    lives: { type: 'string', default: '1000' },
    seed: { type: 'string', default: '1' },
    jobs: { type: 'string', default: String(availableParallelism()) },
    plant: { type: 'boolean', default: false },
  },
});
const [lives, first] = [Number(values.lives), Number(values.seed)];
const names = positionals.length > 0 ? positionals : Object.keys(MODELS);
const unknown = names.find((name) => !(name in MODELS));
if (unknown) throw new Error(`There is no ${unknown}: ${Object.keys(MODELS).join(', ')}`);
const crew = createCrew(await readAppCode(), Number(values.jobs));
for (const name of names) await (values.plant ? plantFaults(name) : report(name));
await crew.dismiss();

/** By the rule that broke, the seeds of the lives. */
async function liveAll(name: string, faulty = {}): Promise<Map<string, number[]>> {
  const starts = Array.from({ length: Math.ceil(lives / AT_ONCE) }, (_, at) => at * AT_ONCE);
  const groups = starts.map((start) =>
    Array.from({ length: Math.min(AT_ONCE, lives - start) }, (_, at) => first + start + at),
  );
  const answers = await Promise.all(
    groups.map((seeds) => crew.give<Broken>({ name, seeds, faulty })),
  );
  const broken = new Map<string, number[]>();
  answers.flat().forEach((rules, at) => {
    for (const rule of rules) broken.set(rule, [...(broken.get(rule) ?? []), first + at]);
  });
  return broken;
}

async function report(name: string): Promise<void> {
  const broken = await liveAll(name);
  console.log(`${name}: ${new Set([...broken.values()].flat()).size} of ${lives} lives broke`);
  for (const [rule, seeds] of broken) {
    process.exitCode = 1;
    const told = await Promise.all(
      seeds.slice(0, SHORTENED).map((seed) => crew.give<Told>({ name, seeds: [seed], rule })),
    );
    const [shortest] = told.flat().sort((one, other) => one.steps - other.steps);
    console.log(`\n  ${rule}: ${seeds.length} lives (${seeds.slice(0, 8).join(', ')})`);
    for (const line of shortest?.lines ?? []) console.log(`    ${line.slice(0, 200)}`);
  }
  for (const [rule, fault] of Object.entries(MODELS[name]?.rules ?? {})) {
    if (await plant(fault)) continue;
    process.exitCode = 1;
    console.log(`  The fault for “${rule}” needs a new line: ${fault[0]} has no ${fault[1]}`);
  }
}

/** Shows for each rule that a fault which breaks it is told. */
async function plantFaults(name: string): Promise<void> {
  const before = await liveAll(name);
  for (const [rule, fault] of Object.entries(MODELS[name]?.rules ?? {})) {
    const faulty = await plant(fault);
    const count = faulty ? ((await liveAll(name, faulty)).get(rule)?.length ?? 0) : 0;
    const usual = before.get(rule)?.length ?? 0;
    const isTold = count > usual;
    if (!isTold) process.exitCode = 1;
    const found = faulty ? `in ${count} of ${lives} lives, without it in ${usual}` : 'no such line';
    console.log(`${isTold ? 'told    ' : 'NOT TOLD'} ${name}: ${rule} (${found})`);
  }
}
