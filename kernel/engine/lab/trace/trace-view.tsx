/*
 * Chooses a trace, flattens its open spans into rows and draws them with a heading and the
 * baggage. A recorded trace comes first, then one estimated from the steps, then the demo. Which
 * spans are folded or selected is state held here and handed to the rows, whose presses change it.
 * Rows past the first 40 wait behind a button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { isShowcaseTrace } from '@/kernel/bff/orch/trace-showcase';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppShowMore } from '@/kernel/ui/layout/app-show-more';
import { Heading } from '@/kernel/ui/layout/heading';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { DEFAULT_DEMO_TRACE_NODE } from './demo-trace';
import { SpanRow } from './span-row';
import { openSpans } from './span-rows';
import { type Baggage, buildFlameGraphFromSteps } from './steps-to-trace';

interface TraceFlameGraphViewProps {
  /** A trace as it was recorded; without one, what the steps let expect. */
  rootNode?: FlameGraphNode | null;
  /**
   * Used for an estimate when there is no `rootNode`; an empty list counts as no plan.
   */
  steps?: readonly OrchStep[];
  traceId?: string;
  baggage?: Baggage;
  /** What the bars are measured against; without it the whole trace. */
  totalDurationMs?: number;
  onInspectStep?: (stepId: string) => void;
  /** Takes the step of the span, or the span where it has none. */
  onForkStep?: (id: string) => void;
}

const ROWS_AT_ONCE = 40;

/** The spans of a run, one below the other, each with its share of the time. */
export function TraceFlameGraphView({
  rootNode,
  steps = [],
  traceId,
  baggage = {},
  totalDurationMs,
  onInspectStep,
  onForkStep,
}: TraceFlameGraphViewProps) {
  const texts = useTexts(LAB_TEXTS).trace;
  const { surface } = useTexts();
  const { accent } = useColors();
  // Made once per mounting. An id made on each render would change the label all the time, and
  // with it the id given to `useShownRows`.
  const [ownId] = useState(() => `tr_${Date.now().toString(36)}`);
  // Goes by span id, and a missing entry means open. Spans that share an id fold together, while
  // the rows' React keys are paths and stay distinct.
  const [collapsed, setCollapsed] = useState<Readonly<Record<string, boolean>>>({});
  // One span id or none: selecting another closes the first one's details, and pressing the same
  // one again clears it.
  const [selected, setSelected] = useState<string | null>(null);

  const id = traceId ?? ownId;
  const planned = steps.length > 0 ? buildFlameGraphFromSteps(steps, id, baggage) : null;
  const root = rootNode ?? planned ?? DEFAULT_DEMO_TRACE_NODE;
  // Rows divide by this, so a trace of 0 ms is measured against 1.
  const total = Math.max(1, totalDurationMs ?? root.durationMs);
  // Spans below a folded one are left out before the rows are limited, so they don't use up the
  // 40.
  const shown = useShownRows(
    openSpans(root, (spanId) => collapsed[spanId] === true),
    ROWS_AT_ONCE,
    id,
  );
  // A recorded trace is a sample when its id says so; without one, the demo is the sample and an
  // estimate from steps is not.
  const isSample = rootNode ? isShowcaseTrace(id) : !planned;
  // Shown just when the trace isn't a sample, so the demo never appears as estimated.
  const origin = rootNode ? texts.recorded : texts.estimated;

  return (
    <View style={styles.column}>
      <View style={styles.head}>
        <AppIcon name="network" size={14} color={accent} />
        <Heading style={styles.grows}>
          <AppText style={styles.title}>{texts.traceTitle}</AppText>
        </Heading>
        <AppBadge label={texts.totalDuration(total)} />
      </View>
      <View style={styles.head}>
        <AppText size="caption" tone="muted" numberOfLines={1} style={styles.grows}>
          {`Trace: ${id}`}
        </AppText>
        <AppText size="caption" tone="muted">
          {isSample ? surface.samplePreview : origin}
        </AppText>
      </View>
      <View style={styles.pills}>
        {Object.entries(baggage).map(([key, value]) => (
          <AppBadge key={key} tone="muted" label={`${key}: ${value}`} />
        ))}
      </View>
      {shown.rows.map(({ span, depth, key }) => (
        <SpanRow
          key={key}
          span={span}
          depth={depth}
          totalMs={total}
          isCollapsed={collapsed[span.spanId] === true}
          isSelected={selected === span.spanId}
          onToggle={() =>
            setCollapsed((now) => ({ ...now, [span.spanId]: now[span.spanId] !== true }))
          }
          onSelect={() => setSelected(selected === span.spanId ? null : span.spanId)}
          onInspectStep={onInspectStep}
          onForkStep={onForkStep}
        />
      ))}
      <AppShowMore label={texts.moreSpans} left={shown.left} onPress={shown.grow} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  grows: { flex: 1, minWidth: 0 },
  title: { fontWeight: '700' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
});
