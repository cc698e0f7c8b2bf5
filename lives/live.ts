/*
 * Plays one seeded life of a model in a fresh world and collects the rules that it broke. `live`
 * hands the model a `complain` that files each rule once, and adds errors that were thrown or left
 * as unhandled rejections. `tell` replays the life with fewer steps, then once more to record its
 * lines.
 */
import type { AppCode } from './world/app-code.ts';
import type { Model } from './world/model.ts';
import { createRandom } from './world/random.ts';
import { createWorld } from './world/world.ts';

/** What broke, each rule once. */
export type Broken = readonly string[];

interface Life {
  model: Model;
  code: AppCode;
  seed: number;
}

const planOf = ({ model, seed }: Life) => model.plan(createRandom(seed));

export async function live(
  life: Life,
  steps = planOf(life),
  log = (_: string) => {},
): Promise<Broken> {
  const { model, code, seed } = life;
  const broken = new Set<string>();
  const complain = (rule: string, more = '') => {
    broken.add(rule);
    log(`  !!! ${rule}: ${more}`);
  };
  const world = createWorld(code, seed, log);
  const onError = (error: unknown) => {
    if (world.clock.now() > world.endedAt) complain('an error that nobody caught', String(error));
  };
  process.on('unhandledRejection', onError);
  try {
    await model.live(world, steps, complain);
  } catch (error) {
    onError(error instanceof Error ? error.stack : error);
  } finally {
    process.off('unhandledRejection', onError);
  }
  return [...broken];
}

/** A life line by line. */
export interface Told {
  steps: number;
  lines: string[];
}

/** The same life with as few steps as still break the rule. */
export async function tell(life: Life, rule: string): Promise<Told> {
  let steps = planOf(life);
  // Cuts out ever smaller runs of steps: 8 steps are tried in runs of 4, 2 and 1. After a cut that
  // still breaks the rule `at` stays, because the following steps have moved up to it.
  for (let size = Math.ceil(steps.length / 2); size > 0; size = Math.floor(size / 2)) {
    for (let at = 0; at < steps.length; ) {
      const fewer = steps.toSpliced(at, size);
      if ((await live(life, fewer)).includes(rule)) steps = fewer;
      else at += size;
    }
  }
  const lines: string[] = [];
  await live(life, steps, (line) => void lines.push(line));
  return { steps: steps.length, lines };
}
