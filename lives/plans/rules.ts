/*
 * Ties each complaint of the plans model to its fault; two are shared ones from the world's model,
 * the others name their own code.
 */
import { type Fault, NEW_KEYS, NO_TIME_OUT } from '../world/model.ts';

export const RULES = {
  'paid twice': NEW_KEYS,
  'not made, and the goal is gone': [
    'kernel/engine/send/settle-run.ts',
    'if (refusal) {',
    'if (refusal && !refusal) {',
  ],
  'can’t be had': [
    'kernel/engine/branches/run-intent-branch.ts',
    'return (await getImHost().invokePlugin(plugin)).ok;',
    'return false;',
  ],
  'busy for ever': NO_TIME_OUT,
} satisfies Record<string, Fault>;
