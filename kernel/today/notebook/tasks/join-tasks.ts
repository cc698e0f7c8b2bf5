import {
  LONGEST_TASK,
  LONGEST_TASK_TITLE,
  type WorkspaceTask,
} from '@/kernel/bff/workspace/task-row';
import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { cutText } from '@/kernel/i18n/cut-text';
import { createIsOne } from '@/kernel/today/notebook/sync/shown-rows';
import { isSampleTask } from './sample-tasks';
import { isDraftTask, type TodayTask } from './task-record';
import { orderCloudTaskRows, pendingFirst } from './urgency';

/** A done and an open to-do with the same words are two: something may have to be done again. */
export const isOneTask = createIsOne<TodayTask>((one, other) => one.done === other.done);

/** The same object when nothing has changed, so that no row is drawn anew. */
export function taskOfRow(row: WorkspaceTask, own?: TodayTask): TodayTask {
  const { id, createdAt } = row;
  // Trimmed, as every to-do is that somebody saves: a blank at the cut must not make a change of it.
  const title = cutText(row.title, LONGEST_TASK_TITLE).trim();
  const body = cutText(row.text, LONGEST_TASK).trim();
  const done = row.done ?? own?.done ?? false;
  const isCut = row.text.length > LONGEST_TASK;
  const isSame = own?.title === title && own.body === body && own.done === done;
  const isKnown = own?.id === id && !!own.isCut === isCut;
  if (isSame && isKnown && (!createdAt || own.createdAt === createdAt)) return own;
  return {
    ...(own ?? { tag: '' }),
    ...{ id, title, body, done, isCut: isCut || undefined },
    createdAt: createdAt || (own?.createdAt ?? new Date().toISOString()),
  };
}

/** Drafts, then the others by their urgency. The samples go once there is something of the user's own. */
export function placeTasks(
  held: readonly TodayTask[],
  added: readonly TodayTask[],
  { rows }: WorkspacePage<WorkspaceTask>,
): readonly TodayTask[] {
  const all = [...held, ...added].filter(({ id }) => !isSampleTask(id) || rows.length === 0);
  const byId = new Map(all.map((task) => [task.id, task]));
  const listed = new Set(orderCloudTaskRows(rows).flatMap(({ id }) => byId.get(id) ?? []));
  const rest = all.filter((task) => !isDraftTask(task) && !listed.has(task));
  return [...all.filter(isDraftTask), ...pendingFirst([...listed], rest)];
}
