/*
 * Sorts to-dos into the filters of the list and counts them. Counting runs through the same
 * function as filtering, so for the same tasks a number agrees with the rows its filter gives.
 */
import { isPlanned, type TodayTask } from '@/kernel/today/notebook/tasks/task-record';

export const TASK_FILTERS = ['all', 'active', 'tovrane', 'done'] as const;
export type TaskFilterKey = (typeof TASK_FILTERS)[number];
export type TaskFilterCounts = Readonly<Record<TaskFilterKey, number>>;

type Tasks = readonly TodayTask[];

export function filterTasks(tasks: Tasks, filter: TaskFilterKey): Tasks {
  switch (filter) {
    case 'active':
      return tasks.filter(({ done }) => !done);
    case 'tovrane':
      return tasks.filter(isPlanned);
    case 'done':
      return tasks.filter(({ done }) => done);
    default:
      // Reached by `all`. It returns the very array that came in, not a copy.
      return tasks;
  }
}

export function countTasks(tasks: Tasks): TaskFilterCounts {
  const count = (filter: TaskFilterKey) => filterTasks(tasks, filter).length;
  return {
    all: tasks.length,
    active: count('active'),
    tovrane: count('tovrane'),
    done: count('done'),
  };
}
