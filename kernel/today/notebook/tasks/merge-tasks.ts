import {
  LONGEST_TASK,
  LONGEST_TASK_TITLE,
  type WorkspaceTask,
} from '@/kernel/bff/workspace/task-row';
import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { cutText } from '@/kernel/i18n/cut-text';
import { joinRows } from '@/kernel/today/notebook/sync/join-rows';
import type { JoinedRows } from '@/kernel/today/notebook/sync/list-parts';
import { isSampleTask } from './sample-tasks';
import { isDraftTask, type TodayTask } from './task-record';
import { orderCloudTaskRows, pendingFirst } from './urgency';

/**
 * Joins two lists and leaves out duplicates. A done and an open to-do with the same words both stay: something may have
 * to be done again.
 */
export function mergeTodos(
  first: readonly TodayTask[],
  second: readonly TodayTask[],
): readonly TodayTask[] {
  return joinRows(first, second, { withExtras, isOne: (a, b) => a.done === b.done }).rows;
}

/**
 * The device's to-dos after the workspace has been read: drafts, then the others by their urgency. One that the
 * workspace doesn't list stays.
 */
export function joinWorkspaceTasks(
  device: readonly TodayTask[],
  { rows }: WorkspacePage<WorkspaceTask>,
  isOurs: (id: string) => boolean,
): JoinedRows<TodayTask> {
  const held = new Map(device.map((task) => [task.id, task]));
  const server = orderCloudTaskRows(rows).flatMap((row) => {
    const own = held.get(row.id);
    return isOurs(row.id) ? (own ?? []) : taskOfRow(row, own);
  });
  const listed = new Set(rows.map(({ id }) => id));
  const drafts = device.filter(isDraftTask);
  const kept = device.filter(
    (task) =>
      !isDraftTask(task) && !listed.has(task.id) && !(isSampleTask(task.id) && rows.length > 0),
  );
  return joinRows(drafts, pendingFirst(server, kept), {
    withExtras,
    // A draft may be in the workspace already, with only the answer lost. It is the same to-do even if it was ticked
    // since.
    isOne: (a, b) => a.done === b.done || (isDraftTask(a) && !held.has(b.id)),
  });
}

/** The same object when nothing has changed, so that no row is drawn anew. */
function taskOfRow({ id, done, createdAt, ...words }: WorkspaceTask, own?: TodayTask): TodayTask {
  // Trimmed, as every to-do is that somebody saves: a blank at the cut must not make a change of it.
  const title = cutText(words.title, LONGEST_TASK_TITLE).trim();
  const body = cutText(words.text, LONGEST_TASK).trim();
  const isCut = words.text.length > LONGEST_TASK;
  const isSame =
    own?.title === title && own.body === body && own.done === done && !!own.isCut === isCut;
  if (own && isSame && (!createdAt || own.createdAt === createdAt)) return own;
  return {
    ...(own ?? { tag: '' }),
    ...{ id, title, body, done, isCut: isCut || undefined },
    createdAt: createdAt || (own?.createdAt ?? new Date().toISOString()),
  };
}

/** What the user has done to a draft counts, also what the workspace has not heard of. */
function withExtras({ id, createdAt }: TodayTask, draft: TodayTask): TodayTask {
  return { ...draft, id, ...(createdAt && { createdAt }) };
}
