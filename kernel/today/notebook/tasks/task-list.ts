import { isRecord } from '@/kernel/net/values';
import { createShown, rowsLookAs, shownRows } from '@/kernel/today/notebook/sync/shown-rows';
import type { RowStore } from '@/kernel/today/notebook/sync/synced-options';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { mergeById } from '@/kernel/workspace/merge-by-id';
import { isOneTask } from './join-tasks';
import { isSampleTask, SAMPLE_TASKS } from './sample-tasks';
import { isDraftTask, parseStoredTask, type TodayTask } from './task-record';

/** As it is stored. */
interface TodayTaskState {
  local: readonly TodayTask[];
  /** Earlier releases stored here what was ticked. Where this differs from the to-do's own `done`, this counts. */
  doneById: Readonly<Record<string, boolean>>;
}

const MOST_TASKS = 200;

const record = createKeptRecord<TodayTaskState>({
  prefix: 'orvanta.today.tasks',
  empty: stateOf(SAMPLE_TASKS),
  parse: parseState,
  merge: (account, guest) =>
    stateOf(
      mergeById(
        guest.local.filter(({ id }) => !isSampleTask(id)),
        account.local,
      ),
    ),
  former: ['orvanta.today.tasks'],
});

/** The to-dos of whoever uses the app, and their one home. */
export const todayTasks = createShown(
  record,
  ({ local }) => ({ local: shownRows(local, isOneTask) }),
  (one, other) => rowsLookAs(one.local, other.local),
);

export const taskRows: RowStore<TodayTask> = {
  get: () => record.get()?.local ?? null,
  load: async () => (await record.load()).local,
  async change(update, options) {
    const state = await record.change(({ local }) => {
      const next = update(local);
      return next && stateOf(next);
    }, options);
    return state?.local ?? null;
  },
};

/**
 * An emptied list gets the samples back. The done one is left out, since the user may just have cleared the done
 * to-dos.
 */
function stateOf(tasks: readonly TodayTask[]): TodayTaskState {
  const isEmpty = tasks.every(({ gone }) => gone);
  const local = isEmpty
    ? [...SAMPLE_TASKS.filter(({ done }) => !done), ...tasks]
    : boundTasks(tasks);
  return { local, doneById: Object.fromEntries(local.map(({ id, done }) => [id, done])) };
}

/** Limits the number of to-dos. Done ones go first, drafts that the workspace has never received go last. */
function boundTasks(tasks: readonly TodayTask[]): readonly TodayTask[] {
  const shown = tasks.filter(({ gone }) => !gone);
  const tooMany = shown.length - MOST_TASKS;
  if (tooMany <= 0) return tasks;
  const worth = (task: TodayTask) => (isDraftTask(task) ? 2 : 0) + (task.done ? 0 : 1);
  const goes = new Set(
    shown
      .toReversed()
      .sort((a, b) => worth(a) - worth(b))
      .slice(0, tooMany),
  );
  return tasks.filter((task) => !goes.has(task));
}

function parseState(stored: unknown): TodayTaskState | null {
  if (!isRecord(stored) || !Array.isArray(stored.local)) return null;
  const marks = isRecord(stored.doneById) ? stored.doneById : {};
  const tasks = stored.local.flatMap((value) => {
    const task = parseStoredTask(value);
    const done = task && Object.hasOwn(marks, task.id) ? marks[task.id] : task?.done;
    return task ? { ...task, done: typeof done === 'boolean' ? done : task.done } : [];
  });
  return tasks.length > 0 ? stateOf(tasks) : stateOf(SAMPLE_TASKS);
}
