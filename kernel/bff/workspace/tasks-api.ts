/*
 * Reads and changes the user's workspace tasks. Listing and creating go through `askAsUser` with a
 * reader that turns the raw answer into tasks, or into null when it can't be used; marking,
 * editing and deleting go through `askRow` with the task's id. The readers look at several places
 * in an answer, because the same data may stand at its top or inside an envelope.
 */
import { askAsUser } from '@/kernel/net/ask';
import { isFailure, parseMobileEnvelope } from '@/kernel/net/envelope';
import { fieldOf, recordOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import { askRow } from './ask-row';
import { mapTask, taskId, type WorkspaceTask } from './task-row';
import { titleFromText } from './title-from-text';
import type { WorkspacePage } from './workspace-page';

export const WORKSPACE_TASKS_PATH = '/v1/workspace/tasks';

const PAGE_LIMIT = 200;
/** For a server that cannot give as many at once. */
const SMALL_LIMIT = 50;
/**
 * After one of these statuses the list is asked for once more with the small limit; other failures
 * are returned as they are.
 */
const TOO_MUCH = [400, 502];

interface TaskWrite {
  title: string;
  text: string;
}

export async function fetchWorkspaceTaskPage(): Promise<Result<WorkspacePage<WorkspaceTask>>> {
  const page = await askPage(PAGE_LIMIT);
  if (page.ok || !TOO_MUCH.includes(page.failure.status)) return page;
  const small = await askPage(SMALL_LIMIT);
  // Marked incomplete whatever `askPage` found: 30 rows under a limit of 50 would count as the
  // whole list there, and a caller could then take the absent tasks for deleted.
  return small.ok ? { ok: true, value: { ...small.value, complete: false } } : small;
}

/** Sent again under the same id, it gets the first answer: nothing is stored twice. */
export function postWorkspaceTask(
  task: TaskWrite,
  requestId?: string,
): Promise<Result<WorkspaceTask>> {
  const text = task.text.trim();
  const body = { title: asText(task.title) ?? titleFromText(text), text };
  return askAsUser({ path: WORKSPACE_TASKS_PATH, body, requestId }, (answer) => {
    if (!isRecord(answer) || isFailure(answer)) return null;
    const payload = parseMobileEnvelope(answer);
    const row = mapTask(answer) ?? mapTask(payload);
    const id = taskId(answer) ?? taskId(payload);
    // A readable row wins. With neither a row nor an id this returns null, and the write counts as
    // failed.
    if (row || !id) return row;
    // The server gave only an id, so the task is put together from what was sent, with the
    // device's clock for its time.
    return { ...body, id, done: false, createdAt: new Date().toISOString() };
  });
}

export function completeWorkspaceTask(id: string): Promise<Result<true>> {
  return markTask(id, 'done', ({ found, done }) => found === true || done === true);
}

export function reopenWorkspaceTask(id: string): Promise<Result<true>> {
  return markTask(id, 'reopen', ({ reopened }) => reopened === true);
}

export function updateWorkspaceTask(id: string, { title, text }: TaskWrite): Promise<Result<true>> {
  return askRow({ of: WORKSPACE_TASKS_PATH, id, method: 'put', body: { title, text } });
}

export function deleteWorkspaceTask(id: string): Promise<Result<true>> {
  return askRow({ of: WORKSPACE_TASKS_PATH, id, method: 'delete' });
}

/** The answer may say that there is no such to-do, or that nothing came of it. */
function markTask(
  id: string,
  action: 'done' | 'reopen',
  isConfirmed: (outcome: JsonRecord) => boolean,
): Promise<Result<true>> {
  return askRow({ of: WORKSPACE_TASKS_PATH, id, action, body: {} }, (answer, { status }) => {
    if (isFailure(answer)) return null;
    // An answer that is no record becomes `{}`, so a bare 200 still passes below.
    const outcome = recordOf(answer, 'structured') ?? (isRecord(answer) ? answer : {});
    // An explicit "no" is checked before the status: `{ found: false }` fails even with 200.
    if (outcome.found === false || outcome.reopened === false) return null;
    // With 200, silence is enough. With another status the outcome has to confirm it: for 'done',
    // 202 with `{}` gives null, with `{ done: true }` gives true.
    return status === 200 || isConfirmed(outcome) || null;
  });
}

function askPage(limit: number): Promise<Result<WorkspacePage<WorkspaceTask>>> {
  return askAsUser({ path: WORKSPACE_TASKS_PATH, query: { limit } }, (answer) => {
    const found = rowsIn(answer);
    // Null, not an empty page: an empty page would count as complete, as if every task were gone.
    if (!found) return null;
    const rows = new Map<string, WorkspaceTask>();
    for (const row of found) {
      const task = mapTask(row);
      // The first row of an id is kept, and rows beyond the limit are dropped, should the server
      // send more than it was asked for.
      if (task && !rows.has(task.id) && rows.size < limit) rows.set(task.id, task);
    }
    const ids = found.flatMap((row) => taskId(row) ?? []);
    // A full page may have more behind it, so 200 rows of 200 are not complete. Neither are 120
    // rows with 119 ids: the row without one can't be told from a missing task.
    const complete = found.length < limit && ids.length === found.length;
    return { rows: [...rows.values()], complete, onPage: new Set(ids) };
  });
}

/** Looks for the list in the answer itself first: some answers say "ok: false" although their list is valid. */
function rowsIn(answer: unknown): unknown[] | null {
  const asList = (value: unknown) => (Array.isArray(value) ? value : null);
  const payload = parseMobileEnvelope(answer);
  // The first array found wins, from the outermost place inwards.
  return (
    asList(answer) ??
    fieldOf(answer, ['structured', 'tasks', 'items', 'data'], asList) ??
    fieldOf(recordOf(answer, 'data'), ['structured', 'tasks', 'items'], asList) ??
    asList(payload) ??
    fieldOf(payload, 'structured', asList)
  );
}
