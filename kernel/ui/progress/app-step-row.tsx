import { StyleSheet, View } from 'react-native';
import { interpolate } from '@/kernel/i18n/translate';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppStepRowProps {
  index: number;
  total: number;
  onStep: (step: -1 | 1) => void;
  prevLabel: string;
  nextLabel: string;
  /** With "{index}" and "{total}". */
  position: string;
  /** How many items can be loaded after the last one. */
  more?: number;
  onMore?: () => void;
  /** With "{count}". */
  moreLabel?: string;
}

/** Where one stands in a row of items, with a step back, a step on, and at the end a step that loads more. */
export function AppStepRow({
  index,
  total,
  onStep,
  prevLabel,
  nextLabel,
  position,
  more = 0,
  onMore,
  moreLabel,
}: AppStepRowProps) {
  const loadMore = more > 0 && moreLabel ? onMore : undefined;
  if (index < 0 || (total < 2 && !loadMore)) return null;
  const hasNext = index < total - 1;
  return (
    <View style={styles.row}>
      <StepCell label={prevLabel} on={index > 0} onPress={() => onStep(-1)} />
      <AppText size="caption" tone="muted" style={styles.position}>
        {interpolate(position, { index: index + 1, total })}
      </AppText>
      {hasNext || !loadMore ? (
        <StepCell label={nextLabel} on={hasNext} onPress={() => onStep(1)} />
      ) : (
        <StepCell label={interpolate(moreLabel ?? '', { count: more })} on onPress={loadMore} />
      )}
    </View>
  );
}

interface StepCellProps {
  label: string;
  on: boolean;
  onPress: () => void;
}

/** Off, it only keeps its place, so that the position stays in the middle. */
export function StepCell({ label, on, onPress }: StepCellProps) {
  const colors = useColors();
  if (!on) return <View style={styles.cell} />;
  return (
    <Touchable
      label={label}
      onPress={onPress}
      repeats
      style={[
        styles.cell,
        styles.on,
        {
          backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
          borderColor: colors.border,
        },
      ]}
    >
      <AppText size="caption" tone="accent" style={styles.label}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  position: { flexShrink: 0, fontVariant: ['tabular-nums'] },
  cell: { flex: 1, minWidth: 0, minHeight: 44, justifyContent: 'center', padding: space.sm },
  on: { borderRadius: radius.md, borderWidth: StyleSheet.hairlineWidth },
  label: { textAlign: 'center', fontWeight: '700' },
});
