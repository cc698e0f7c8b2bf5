import { type Fault, NEW_KEYS, NO_TIME_OUT } from '../world/model.ts';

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
  'runs for ever': NO_TIME_OUT,
} satisfies Record<string, Fault>;
