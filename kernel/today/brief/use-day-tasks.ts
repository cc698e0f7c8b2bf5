import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { isSampleTask } from '@/kernel/today/notebook/tasks/sample-tasks';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { type SurfaceKind, settledProbe, surfaceFor } from '@/kernel/today/surface/surface-kind';
import { useTodaySurface } from '@/kernel/today/surface/use-today-surface';
import { useTaskRows } from '@/kernel/today/tasks/use-task-rows';
import { fetchTodayTasks } from '@/kernel/today/today-probes';

const NONE: readonly TodayTask[] = [];

/** The to-dos beside something else. A guest's samples count as theirs, an account has none. */
export function useDayTasks(): {
  tasks: readonly TodayTask[];
  kind: SurfaceKind;
  reload: () => Promise<boolean>;
} {
  const session = useSession();
  const account = useSessionIdentityKey();
  const { probe, reload } = useTodaySurface(fetchTodayTasks, account);
  const rows = useTaskRows(account) ?? NONE;
  const tasks = session.kind === 'guest' ? rows : rows.filter(({ id }) => !isSampleTask(id));
  const isKnown = tasks.length > 0 || probe.phase === 'settled';
  return { tasks, kind: surfaceFor(session, isKnown ? settledProbe(tasks) : probe), reload };
}
