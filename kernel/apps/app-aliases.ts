import { DEMO_APP_ID } from '@/kernel/env/app-id';
import { APP_ALIAS_ROWS } from './app-alias-rows';

const MOST_STEPS = 3;

/** The id of the app that runs today, by every other name. */
export const ALIAS_APP_ID_MAP: ReadonlyMap<string, string> = new Map(
  APP_ALIAS_ROWS.flatMap(([names, appId]) => names.map((name) => [name, appId] as const)),
);

/** Ids of apps that were only ever announced: nothing runs under them. */
export const UNRUNNABLE_PLACEHOLDER_IDS: ReadonlySet<string> = new Set([
  DEMO_APP_ID,
  'app_08c9206d3b',
  'app_566cccc3ac',
  'app_2bc1bc0c4d',
  'app_5c969c8f08',
  'app_b46eb54559',
  'app_ab69c0f68a',
  'app_dw_u_34d0cdcae8',
  'daraz_first_draft',
  'daraz_trial_run',
  'daraz_blank_page',
]);

/** Takes a name as people write it, or an id that may be out of date. What has no other name stays as it is. */
export function normalizeRunnableAppId(value: string | null | undefined): string {
  let id = (value ?? '').trim();
  for (let step = 0; step < MOST_STEPS; step++) {
    const next =
      ALIAS_APP_ID_MAP.get(id.toLowerCase().replace(/\s+/g, '_')) ?? ALIAS_APP_ID_MAP.get(id);
    if (!next || next === id) break;
    id = next;
  }
  return id;
}
