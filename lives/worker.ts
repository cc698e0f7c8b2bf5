import { parentPort, workerData } from 'node:worker_threads';
import { live, tell } from './live.ts';
import { MODELS } from './models.ts';
import type { Model } from './world/model.ts';

/** Lives of one model: what breaks in each, or how the rule breaks there. */
export interface Task {
  name: string;
  seeds: readonly number[];
  rule?: string;
  /** Modules with a fault in them. */
  faulty?: Record<string, string>;
}

parentPort?.on('message', async ({ name, seeds, rule, faulty }: Task) => {
  const model = MODELS[name] as Model;
  const code = { ...workerData, ...faulty };
  const answers = [];
  for (const seed of seeds) {
    const life = { model, code, seed };
    answers.push(await (rule ? tell(life, rule) : live(life)));
  }
  parentPort?.postMessage(answers);
});
