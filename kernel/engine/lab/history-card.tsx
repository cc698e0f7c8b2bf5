/*
 * Loads the latest runs once on mount and lists them, each with a way to open its flame graph or
 * to take over its goal. The list moves from null to a result, and retry puts it back to null
 * first. Opening a run fetches its trace and hands it to the parent, which does the showing; a
 * failure ends in a toast and leaves the list as it is.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';
import type { TraceRun } from '@/kernel/bff/orch/trace-run';
import { fetchTraceFlameGraph, fetchTraceRuns } from '@/kernel/bff/orch/trace-runs';
import { isShowcaseTrace } from '@/kernel/bff/orch/trace-showcase';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { Result } from '@/kernel/net/result';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { PanelButton } from '@/kernel/ui/empty/panel-button';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { HistoryRow } from './history-row';
import { LabCardTitle } from './lab-card-title';

interface LabHistoryCardProps {
  /**
   * The kind is null when the run has none recorded.
   */
  onSelectGoal?: (goal: string, kindId: string | null) => void;
  onOpenFlameGraph?: (flameGraph: FlameGraphNode, traceId: string) => void;
}

/**
 * Sent as the limit of the request; the rows are not cut again here.
 */
const SHOWN_RUNS = 5;

/** The latest runs, to look into or to begin from again. */
export function LabHistoryCard({ onSelectGoal, onOpenFlameGraph }: LabHistoryCardProps) {
  const texts = useTexts(LAB_TEXTS).trace;
  const { common, surface } = useTexts();
  /** Null while it is asked for. */
  const [found, setFound] = useState<Result<TraceRun[]> | null>(null);
  // The run whose trace is being fetched, so one row at a time shows as busy. Null when none is.
  const [openingId, setOpeningId] = useState<string | null>(null);
  // The list and the traces have a runner each, so opening a run does not supersede a load of the
  // list.
  const runList = useLatestRun();
  const runTrace = useLatestRun();

  const load = () => runList(() => fetchTraceRuns({ limit: SHOWN_RUNS }), setFound);
  // As an effect event, load can be called from the effect without being a dependency, so the
  // effect runs on mount and not after each render.
  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    void loadFirst();
  }, []);

  function retry() {
    // Null brings the spinner back and takes the error text and its button away while the new
    // request runs.
    setFound(null);
    void load();
  }

  /** If the user taps two runs quickly, only the second one opens. */
  function replay(traceId: string) {
    setOpeningId(traceId);
    void runTrace(
      () => fetchTraceFlameGraph(traceId),
      (trace) => {
        // Cleared on success and failure alike. After presses on t1 and then t2, only the answer
        // for t2 gets here, so a late t1 cannot end the busy mark of t2.
        setOpeningId(null);
        if (trace.ok) onOpenFlameGraph?.(trace.value.flameGraph, traceId);
        else showToast(texts.traceMissed, { type: 'warning' });
      },
    );
  }

  // Empty while loading and after a failure too, which is why the empty hint also asks for
  // found.ok.
  const runs = found?.ok ? found.value : [];
  // One sample among the runs is enough for the badge to say that this is a preview instead of
  // giving a count.
  const areSamples = runs.some(({ traceId }) => isShowcaseTrace(traceId));
  const count = areSamples ? surface.samplePreview : texts.runsCount(runs.length);
  return (
    <View style={styles.section}>
      <LabCardTitle
        icon="clock"
        title={texts.historyTitle}
        action={found ? found.ok && <AppBadge tone="muted" label={count} /> : <AppSpinner />}
      />
      {found?.ok === false && (
        <>
          <AppText tone="muted">{texts.runsMissed}</AppText>
          <PanelButton label={common.retry} onPress={retry} />
        </>
      )}
      {found?.ok && runs.length === 0 && <AppText tone="muted">{texts.emptyHint}</AppText>}
      {runs.map((run) => (
        <HistoryRow
          key={run.traceId}
          run={run}
          isOpening={run.traceId === openingId}
          onReplay={() => replay(run.traceId)}
          onSelectGoal={onSelectGoal}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: space.md, paddingTop: space.lg } });
