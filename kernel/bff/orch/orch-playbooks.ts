/** For hosts that offer plans to choose from. @public */

import { ask } from '@/kernel/net/ask';
import { flagOf, listOf, recordOf, textOf } from '@/kernel/net/fields';
import { valueOr } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';
import type { Playbook } from './orch-model';
import { readOrchSteps } from './read-steps';

export const ORCH_PLAYBOOKS_PATH = '/v1/orch/playbooks';

/** Part of an address: dots alone would lead to another one. */
const PLAYBOOK_ID = /^(?!\.+$)[A-Za-z0-9._-]{1,80}$/;
const LONGEST_TITLE = 200;

/**
 * A failed request, and an answer without `ok`, end as an empty list too, so callers can't tell
 * them from an account with no playbooks.
 */
export function listOrchPlaybooks(): Promise<Playbook[]> {
  return ask(ORCH_PLAYBOOKS_PATH, (answer) =>
    flagOf(answer, 'ok') ? listOf(answer, 'items', readPlaybook) : null,
  ).then(valueOr([]));
}

export async function getOrchPlaybook(playbookId: string): Promise<Playbook | null> {
  // Tested before the address is built, as the id goes into it unencoded.
  if (!PLAYBOOK_ID.test(playbookId)) return null;
  return ask(`${ORCH_PLAYBOOKS_PATH}/${playbookId}`, (answer) =>
    flagOf(answer, 'ok') ? readPlaybook(recordOf(answer, 'playbook')) : null,
  ).then(valueOr(null));
}

function readPlaybook(row: unknown): Playbook | null {
  const id = textOf(row, 'id', { pattern: PLAYBOOK_ID });
  const title = textOf(row, 'title', { max: LONGEST_TITLE });
  const kind = textOf(row, 'kind');
  const fingerprint = textOf(row, 'fingerprint');
  // An empty list of steps will do, but no list at all drops the playbook. `isRecord` is here for
  // the type, so that `row.steps` can be read.
  if (!id || !title || !kind || !fingerprint || !isRecord(row) || !Array.isArray(row.steps)) {
    return null;
  }
  // Steps that can't be read are left out, and the playbook stays.
  return { id, title, kind, fingerprint, steps: readOrchSteps(row.steps) };
}
