/*
 * Shows the agents section of Today: a progress card for the to-dos, then a row for each agent.
 * The rows come from the live loader or the showcase, as the session and the state of the load
 * decide. A press on a row or on the manage button opens the assistant. The progress card depends
 * only on the counts passed in, not on what was loaded.
 */
import { getImHost } from '@/kernel/assistant/host/im-host';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { todayAgents } from '@/kernel/today/showcase-rows';
import { surfaceRowsFor } from '@/kernel/today/surface/surface-kind';
import { TodayStatePanel } from '@/kernel/today/surface/today-state-panel';
import { useTodaySurface } from '@/kernel/today/surface/use-today-surface';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppRow } from '@/kernel/ui/rows/app-row';
import { AppText } from '@/kernel/ui/text/app-text';
import { loadLiveAgents } from './load-agents';
import type { AgentTexts } from './match-agent';
import { AppMission } from './mission-card';

interface TaskStats {
  /**
   * With 0 the progress card is left out.
   */
  all: number;
  /** Those with a plan. */
  tovrane: number;
  done: number;
}

interface TodayAgentsProps {
  taskStats: TaskStats;
  /**
   * True when the to-dos above already say that the server can't be reached. Their retry button then also reads the
   * agents again.
   */
  isTold: boolean;
}

/** How far the day's to-dos are, and who works on what. */
export function TodayAgents({ taskStats, isTold }: TodayAgentsProps) {
  const copy = useTexts(TODAY_TEXTS);
  const { bar } = copy.agents;
  // The key is made of the account and isTold, so it differs as soon as one of them does.
  const surface = useTodaySurface(loadLiveAgents, [useSessionIdentityKey(), isTold].join('|'));
  const { kind, rows } = surfaceRowsFor(useSession(), todayAgents(copy), surface.probe);
  // This return has to stay below the hooks, since React needs the same ones on each render.
  if (isTold && kind !== 'live') return null;

  // The manage button leaves the seed empty, while a row passes its title.
  function ask(seed = ''): void {
    hapticLight();
    getImHost().openAssistant(seed);
  }

  // The check on the count also keeps missionOf from dividing by 0. An agent at 0 percent shows no
  // figure.
  return (
    <AppSection
      flush
      title={copy.today.tasksTitle}
      subtitle={copy.today.tasksSub}
      moreLabel={copy.today.manage}
      onMore={() => ask()}
    >
      {taskStats.all > 0 && (
        <AppMission title={copy.today.todosTitle} {...missionOf(taskStats, bar)} />
      )}
      <TodayStatePanel kind={kind} icon="robot" onRetry={surface.reload}>
        {rows.map(({ id, title, body, percent }) => (
          <AppRow
            key={id}
            title={title}
            subtitle={body}
            right={
              percent > 0 && (
                <AppText tone="accent" style={{ fontWeight: '700' }}>
                  {`${percent}%`}
                </AppText>
              )
            }
            onPress={() => ask(title)}
          />
        ))}
      </TodayStatePanel>
    </AppSection>
  );
}

/**
 * Needs at least one to-do. The steps light up at 50 and at 100 percent: 1 of 3 gives 33 and index
 * 0, 2 of 3 gives 67 and index 1, and 3 of 3 gives 100 and index 2. A plan on any to-do changes
 * the wording but not the percentage.
 */
function missionOf({ all, tovrane, done }: TaskStats, texts: AgentTexts['bar']) {
  const percent = Math.min(100, Math.round((done / all) * 100));
  const counts = { done, all };
  return {
    percent,
    meta: interpolate(tovrane > 0 ? texts.tovraneMeta : texts.tasksMeta, counts),
    steps: [
      texts.stepTasks,
      tovrane > 0
        ? interpolate(texts.stepTovraneActive, { count: tovrane })
        : texts.stepAgentAnalysis,
      texts.stepSecondBrain,
    ],
    activeIndex: percent === 100 ? 2 : percent >= 50 ? 1 : 0,
  };
}
