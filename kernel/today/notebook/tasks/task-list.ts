import { isRecord } from '@/kernel/net/values';
import type { RowStore } from '@/kernel/today/notebook/sync/list-parts';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { mergeTodos } from './merge-tasks';
import { isSampleTask, SAMPLE_TASKS } from './sample-tasks';
import { isDraftTask, parseStoredTask, type TodayTask } from './task-record';

/** As it is stored. */
export interface TodayTaskState {
  local: readonly TodayTask[];
  /** Earlier releases stored here what was ticked. Where this differs from the to-do's own `done`, this counts. */
  doneById: Readonly<Record<string, boolean>>;
}

const MOST_TASKS = 200;

/** The to-dos of whoever uses the app, and their one home. */
export const todayTasks = createKeptRecord<TodayTaskState>({
  prefix: 'orvanta.today.tasks',
  empty: stateOf(SAMPLE_TASKS),
  parse: parseState,
  merge: (account, guest) =>
    stateOf(
      mergeTodos(
        guest.local.filter(({ id }) => !isSampleTask(id)),
        account.local,
      ),
    ),
  former: ['orvanta.today.tasks'],
});

export const taskRows: RowStore<TodayTask> = {
  get: () => todayTasks.get()?.local ?? null,
  load: async () => (await todayTasks.load()).local,
  async change(update) {
    const state = await todayTasks.change(({ local }) => {
      const next = update(local);
      return next && stateOf(next);
    });
    return state?.local ?? null;
  },
};

/**
 * An emptied list gets the samples back. The done one is left out, since the user may just have cleared the done
 * to-dos.
 */
function stateOf(tasks: readonly TodayTask[]): TodayTaskState {
  const local = tasks.length > 0 ? boundTasks(tasks) : SAMPLE_TASKS.filter(({ done }) => !done);
  return { local, doneById: Object.fromEntries(local.map(({ id, done }) => [id, done])) };
}

/** Limits the number of to-dos. Done ones go first, drafts that the workspace has never received go last. */
function boundTasks(tasks: readonly TodayTask[]): readonly TodayTask[] {
  const tooMany = tasks.length - MOST_TASKS;
  if (tooMany <= 0) return tasks;
  const worth = (task: TodayTask) => (isDraftTask(task) ? 2 : 0) + (task.done ? 0 : 1);
  const goes = new Set(
    tasks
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
