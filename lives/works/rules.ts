/*
 * Gives each complaint of the works model a fault to provoke it, either written out as path,
 * passage and replacement or taken ready-made from `model.ts`.
 */
import { type Fault, NEW_KEYS, NO_TIME_OUT } from '../world/model.ts';

/**
 * Replacements have to leave code that still parses: `{}` stands where a statement was, and `true
 * ||` settles a condition before its remaining operands are read. With `isOn = true;` a `value` of
 * 0 counts as on.
 */
export const RULES = {
  'paid twice': NEW_KEYS,
  'stopped and made': [
    'kernel/bff/creation/jobs-api.ts',
    "return change(id, 'cancel');",
    "return change(id, 'retry');",
  ],
  'published against the choice': [
    'kernel/creation/publish/publish-intents.ts',
    'isOn = value === 1;',
    'isOn = true;',
  ],
  'another device’s work is touched': [
    'kernel/creation/jobs/work-orders.ts',
    'made <= until',
    'true',
  ],
  'its words are gone': [
    'kernel/creation/create-tab/kept-prompt.ts',
    '{ text: asKept(aside), category: shown }, ',
    '',
  ],
  'not made anew': ['kernel/creation/jobs/start-job.ts', 'isNewTo(order.sent, past) ||', 'true ||'],
  'there after its end': [
    'kernel/creation/jobs/job-list.ts',
    'filter((id) => !deleted.has(id))',
    'filter(() => true)',
  ],
  'published though kept private': [
    'kernel/creation/publish/publish-intents.ts',
    'ids.filter((other) => other !== id)',
    'ids',
  ],
  'not published': [
    'kernel/creation/jobs/settle-works.ts',
    'await promisePublishIntent(jobId);',
    '{}',
  ],
  'runs for ever': NO_TIME_OUT,
} satisfies Record<string, Fault>;
