import { useSessionIdentityKey } from '@/kernel/hooks';
import { useValue } from '@/kernel/signals/use-value';
import { isSampleTask } from '@/kernel/today/notebook/tasks/sample-tasks';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import type { SurfaceKind } from '@/kernel/today/surface/surface-kind';
import { useTodaySurface } from '@/kernel/today/surface/use-today-surface';
import { useTaskRows } from '@/kernel/today/tasks/use-task-rows';
import { fetchTodayTasks, tasksReadOf } from '@/kernel/today/today-probes';

const NONE: readonly TodayTask[] = [];

/**
 * The to-dos, for their room and for everything that counts them. An account sees samples only once its list was read
 * and is empty. When `turn` changes, the rows are sorted as in the store.
 */
export function useDayTasks(turn = '') {
  const account = useSessionIdentityKey();
  const { probe, reload, reread } = useTodaySurface(fetchTodayTasks, account);
  const rows = useTaskRows([account, turn].join('|'));
  const readOf = useValue(tasksReadOf);
  const isRead = account === 'guest' || account === readOf;
  const tasks = (isRead ? rows : rows?.filter(({ id }) => !isSampleTask(id))) ?? NONE;
  const awaited = isRead || probe.phase !== 'unreached' ? 'loading' : 'unreached';
  const kind: SurfaceKind = tasks.length > 0 ? 'live' : awaited;
  return { tasks, kind, reload, reread };
}
