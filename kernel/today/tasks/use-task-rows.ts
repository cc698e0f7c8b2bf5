import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useValue } from '@/kernel/signals/use-value';
import { taskInWords } from '@/kernel/today/notebook/tasks/sample-tasks';
import { todayTasks } from '@/kernel/today/notebook/tasks/task-list';
import type { TodayTask } from '@/kernel/today/notebook/tasks/task-record';
import { todayTaskId } from '@/kernel/today/notebook/tasks/task-store';
import { useSteadyRows } from '@/kernel/today/surface/use-steady-rows';

const NONE: readonly TodayTask[] = [];
/** All rows keep their places, not only the first ones: a read sorts the whole list, and the user may touch any row. */
const ALL = Number.POSITIVE_INFINITY;

/**
 * The to-dos as they are shown; null until they were read. When `turn` changes, they are shown in the store's order.
 */
export function useTaskRows(turn: string): readonly TodayTask[] | null {
  const { today } = useTexts(TODAY_TEXTS);
  const options = useTexts(TODAY_TEXTS).taskOptions;
  const agents = useTexts(TODAY_TEXTS).agents;
  const state = useValue(todayTasks);
  const tasks = useSteadyRows(state?.local ?? NONE, turn, todayTaskId, ALL);
  return state && tasks.map((task) => taskInWords(task, { today, options, agents }));
}
