import {
  completeWorkspaceTask,
  deleteWorkspaceTask,
  fetchWorkspaceTaskPage,
  postWorkspaceTask,
  reopenWorkspaceTask,
  updateWorkspaceTask,
} from '@/kernel/bff/workspace/tasks-api';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { textsNow } from '@/kernel/i18n/texts';
import { withoutNone } from '@/kernel/net/fields';
import type { WriteLanding } from '@/kernel/today/notebook/landing';
import { contentKey } from '@/kernel/today/notebook/sync/content-key';
import { createSyncedList } from '@/kernel/today/notebook/sync/synced-list';
import { asNewRow, idsOf } from '@/kernel/today/notebook/sync/synced-row';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { isOneTask, placeTasks, taskOfRow } from './join-tasks';
import { isSampleTask, taskInWords } from './sample-tasks';
import { taskRows, todayTasks } from './task-list';
import { newDraft, newTask, type TodayTask, type TodayTaskInput, taskWords } from './task-record';

const synced = createSyncedList({
  rows: taskRows,
  read: fetchWorkspaceTaskPage,
  post: ({ title, body }: TodayTask, requestId) =>
    postWorkspaceTask({ title, text: body }, requestId),
  reword: ({ id, title }, text) => updateWorkspaceTask(id, { title, text }),
  tick: ({ id, done }) => (done ? completeWorkspaceTask(id) : reopenWorkspaceTask(id)),
  remove: deleteWorkspaceTask,
  rowOf: taskOfRow,
  isOne: isOneTask,
  place: placeTasks,
  keepsUnlisted: true,
  repeatsTitle: true,
  newDraftId: () => newDraft().id,
  isSample: isSampleTask,
});

/** Reads the workspace. Null when that failed, and for a guest. */
export async function hydrateTodayTasksFromWorkspace(): Promise<readonly TodayTask[] | null> {
  return (await synced.read()) ? (await todayTasks.load()).local : null;
}

export const flushPendingDraftTasks = synced.flush;
/** Keeps the to-dos of an account in step with its workspace. */
export const bindTodayTaskCloudSync = synced.bind;
/** A to-do's id now: a draft gets another once the workspace has it, a sample once it is the user's own. */
export const todayTaskId = synced.idOf;

/**
 * Keeps a to-do. If there is an open one with the same words, that one is updated and returned. The id tells whether
 * the workspace has it yet. Null when it was not kept.
 */
export async function appendTodayTask(input: TodayTaskInput): Promise<TodayTask | null> {
  const draft = newTask(input);
  return draft && addTask(draft);
}

function addTask(draft: TodayTask): Promise<TodayTask | null> {
  const key = contentKey(draft);
  return synced.add(draft, (tasks) => {
    const same = tasks.find((task) => !task.done && contentKey(task) === key);
    const { id, title, body, createdAt, formerIds } = same ?? draft;
    const row = { ...same, ...withoutNone(draft), id, title, body, createdAt, formerIds };
    return { row, list: [row, ...tasks.filter((task) => task !== same)] };
  });
}

/** "refused": on this device alone, and nothing waits to be sent: the workspace has no such to-do any more. */
export async function markTodayTaskDone(
  id: string,
  done: boolean,
): Promise<WriteLanding | 'refused'> {
  const changed = await synced.change(id, (task) => ({ ...task, done }));
  if (!changed) return 'missed';
  return ({ taken: 'kept', waiting: 'device', refused: 'refused' } as const)[await changed.sent];
}

/**
 * Changes a to-do on the device, and then in the workspace as soon as possible. A sample becomes the user's own. Null
 * when there is no such to-do, or it would have no words or be too long. `seen` is the to-do as it was when the user
 * began to change it. Only words that differ from it count as changed. If the to-do was deleted since then, it is added
 * again as a new one.
 */
export async function updateTodayTask(
  id: string,
  update: (task: TodayTask) => TodayTask,
  seen?: TodayTask,
): Promise<TodayTask | null> {
  const bucket = workspaceCacheBucket();
  const draft = newDraft();
  let isSound = true;
  const updateWords = (task: TodayTask) => {
    const own = isSampleTask(task.id) ? { ...inWords(task), ...draft } : task;
    const next = update(own);
    const title = next.title === seen?.title ? own.title : next.title;
    const body = next.body === seen?.body ? own.body : next.body;
    // A text that only repeated the old title is made anew from the new title.
    const isRepeat = isCopy(own) && body === own.body && title.trim() !== '';
    const words = taskWords(title, isRepeat ? '' : body);
    isSound = words !== null;
    return words ? { ...next, ...words } : task;
  };
  const changed = await synced.change(id, updateWords, { seen });
  if (!changed && seen && stillSameHand(bucket)) {
    const again = newTask(update(seen));
    return again && addTask({ ...asNewRow(again, again.id), formerIds: idsOf(seen) });
  }
  return changed && isSound ? changed.row : null;
}

/** False when it is still there. */
export async function deleteTodayTask(id: string): Promise<boolean> {
  return (await synced.remove([id])).length > 0 || (await synced.find(id)) === null;
}

/** How many there were. */
export async function clearCompletedTodayTasks(): Promise<number> {
  const done = (await todayTasks.load()).local.filter((task) => task.done);
  return (await synced.remove(done.map(({ id }) => id))).length;
}

function isCopy({ title, body }: TodayTask): boolean {
  return title === body;
}

function inWords(task: TodayTask): TodayTask {
  return taskInWords(task, {
    today: textsNow(TODAY_TEXTS).today,
    options: textsNow(TODAY_TEXTS).taskOptions,
    agents: textsNow(TODAY_TEXTS).agents,
  });
}
