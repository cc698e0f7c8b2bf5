import type { Random } from './random.ts';
import type { World } from './world.ts';

/** A line of the app, or a part of one, and what a fault puts in its place. */
export type Fault = readonly [file: string, line: string, instead: string];

/** The lives of one kind of people. */
export interface Model<Step = unknown, Rule extends string = string> {
  /** What they do and what befalls them, laid out before anything happens, so that any of it can be left out. */
  plan(random: Random): Step[];
  live(world: World, steps: readonly Step[], complain: Complain<Rule>): Promise<void>;
  /** What must hold, each with a fault that breaks it: `--plant` shows that it would be told. */
  rules: Record<Rule, Fault>;
}

type Complain<Rule extends string> = (rule: Rule, more: string) => void;

/** With it the app waits for answers that never come. */
export const NO_TIME_OUT: Fault = [
  'kernel/net/http-attempt.ts',
  "timer = setTimeout(() => end('timeout'), timeoutMs);",
  '',
];
/** The server makes a work anew each time that it is asked for it. */
export const NEW_KEYS: Fault = [
  'kernel/bff/creation/submit-body.ts',
  'body[key] = value;',
  "body[key] = option === 'idempotencyKey' ? value + Math.random() : value;",
];
