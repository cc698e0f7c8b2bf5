/*
 * Shows how many of the day's to-dos are done, as a fraction and a progress bar. The tasks and
 * their loading state come from useDayTasks, and the panel offers a retry only when the list could
 * not be reached. A guest who still has nothing but sample tasks also sees sample rhythm rows,
 * which lead to the assistant.
 */
import { getImHost } from '@/kernel/assistant/host/im-host';
import { useSession } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openTodayRoom } from '@/kernel/surfaces/links/today-links';
import { TodayBriefRow } from '@/kernel/today/cards/brief-row';
import { isSampleTask } from '@/kernel/today/notebook/tasks/sample-tasks';
import { todayRhythms } from '@/kernel/today/showcase-rows';
import { TodayStatePanel } from '@/kernel/today/surface/today-state-panel';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppProgress } from '@/kernel/ui/progress/app-progress';
import { useDayTasks } from './use-day-tasks';

/** How many of the day's to-dos are done. */
export function TodayRhythm() {
  const copy = useTexts(TODAY_TEXTS);
  const { today } = copy;
  const { tasks, kind, reload } = useDayTasks();
  const ask = () => getImHost().openAssistant();
  // With one of four tasks done, the meta text reads 1/4 and the bar stands at 25 percent.
  const done = tasks.filter((task) => task.done).length;
  const isGuest = useSession().kind === 'guest';
  // The length has to be checked too, because `every` is true for an empty list. A single task of
  // the guest's own is enough to hide the sample rows.
  const samples = isGuest && tasks.every(({ id }) => isSampleTask(id)) && tasks.length > 0;
  return (
    <AppSection
      flush
      title={today.timelineTitle}
      subtitle={today.timelineBody}
      moreLabel={today.manage}
      onMore={ask}
    >
      <TodayStatePanel
        kind={kind}
        rows={1}
        icon="check"
        emptyTitle={today.writtenIn}
        emptyBody={today.emptyTodos}
        actionLabel={today.todosNew}
        onAction={() => openTodayRoom('tasks')}
        onRetry={kind === 'unreached' ? reload : undefined}
      >
        <AppProgress
          title={today.tabTasks}
          meta={`${done}/${tasks.length}`}
          percent={(done / tasks.length) * 100}
        />
      </TodayStatePanel>
      {samples &&
        todayRhythms(copy).map((row) => <TodayBriefRow key={row.id} item={row} onPress={ask} />)}
    </AppSection>
  );
}
