/*
 * Draws one span of the flame graph: a line with its name, times and status, a bar for its share
 * of the total, and its details when selected. It keeps no state; the trace view tells it whether
 * it is folded or selected and gets the presses back. Folding and selecting are separate buttons
 * side by side, so opening the details doesn't fold the children.
 */
import { StyleSheet, View } from 'react-native';
import type { FlameGraphNode } from '@/kernel/bff/orch/flame-node';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { SpanDetails } from './span-details';
import { barWidth } from './span-rows';
import { statusColor } from './status-color';

interface SpanRowProps {
  span: FlameGraphNode;
  /**
   * 0 for the root. It sets both the indent and how faint the bar is.
   */
  depth: number;
  /**
   * The divisor for the percentage and the bar, so it must be above 0. The trace view passes at
   * least 1.
   */
  totalMs: number;
  isCollapsed: boolean;
  isSelected: boolean;
  onToggle: () => void;
  onSelect: () => void;
  onInspectStep?: (stepId: string) => void;
  onForkStep?: (id: string) => void;
}

/**
 * Per level: the line of a span at depth 2 starts at 28, its bar and details at 42.
 */
const INDENT = 14;

export function SpanRow({
  span,
  depth,
  totalMs,
  isCollapsed,
  isSelected,
  onToggle,
  onSelect,
  onInspectStep,
  onForkStep,
}: SpanRowProps) {
  const { selfTime, expand, collapse } = useTexts(LAB_TEXTS).trace;
  const { accent } = useColors();
  const isDark = useIsDark();
  const { name, durationMs, status } = span;
  const tone = statusColor(status);
  // The share of the span's whole duration, children included, though it is shown beside the self
  // time: 48 of 382 ms gives "12.6". It isn't bounded as the bar is. With 4 of 382 ms the text has
  // 1.0, while `barWidth` draws 4 percent.
  const percent = ((durationMs / totalMs) * 100).toFixed(1);
  // Deeper bars are fainter, down to a floor that keeps them visible: 0.85 for the root, then
  // 0.63, 0.51 and 0.39, and 0.35 from depth 4 on. A failed span ignores this and takes the plain
  // error color.
  const fade = depth === 0 ? 0.85 : Math.max(0.35, 0.75 - 0.12 * depth);
  const inner = { marginStart: (depth + 1) * INDENT };

  // A span without children gets an empty box of the toggle's width, so that names of one depth
  // line up.
  return (
    <View style={styles.row}>
      <View style={[styles.line, { marginStart: depth * INDENT }]}>
        {span.children?.length ? (
          <Touchable
            label={`${isCollapsed ? expand : collapse}: ${name}`}
            expanded={!isCollapsed}
            onPress={onToggle}
            hitSlop={6}
            style={styles.toggle}
          >
            <AppText size="caption" tone="muted" selectable={false}>
              {isCollapsed ? '▶' : '▼'}
            </AppText>
          </Touchable>
        ) : (
          <View style={styles.toggle} />
        )}
        <Touchable
          label={name}
          worded
          selected={isSelected}
          onPress={onSelect}
          style={[
            styles.span,
            isSelected && {
              borderColor: accent,
              backgroundColor: colorAlpha(accent, 0.1),
            },
          ]}
        >
          <View style={styles.words}>
            <AppText numberOfLines={1} style={styles.name}>
              {name}
            </AppText>
            <AppText size="caption" tone="muted">
              {selfTime(span.selfTimeMs, percent)}
            </AppText>
          </View>
          <AppText
            style={[
              styles.status,
              { color: tagInk(tone, isDark), backgroundColor: colorAlpha(tone, 0.12) },
            ]}
          >
            {`${status.toUpperCase()} · ${durationMs}ms`}
          </AppText>
        </Touchable>
      </View>
      <View style={[styles.track, inner, { backgroundColor: colorAlpha(accent, 0.08) }]}>
        <View
          style={[
            styles.bar,
            {
              width: `${barWidth(durationMs, totalMs)}%`,
              backgroundColor: status === 'error' ? tone : colorAlpha(accent, fade),
            },
          ]}
        />
      </View>
      {isSelected && (
        <View style={inner}>
          <SpanDetails span={span} onInspectStep={onInspectStep} onForkStep={onForkStep} />
        </View>
      )}
    </View>
  );
}

/**
 * The span's transparent border already takes up its room, so selecting a row colors it without
 * shifting the text.
 */
const styles = StyleSheet.create({
  row: { gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center' },
  toggle: { width: 22, minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  span: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.sm,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.sm,
  },
  words: { flex: 1, minWidth: 0 },
  name: { fontSize: 13, fontWeight: '600' },
  status: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radius.pill,
    fontSize: 10,
    fontWeight: '700',
    overflow: 'hidden',
  },
  track: { height: 4, borderRadius: radius.pill, overflow: 'hidden' },
  bar: { height: '100%', borderRadius: radius.pill },
});
