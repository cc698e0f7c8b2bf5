/*
 * Shows a titled card with a thin horizontal bar and its percentage in words. `readPercent` clamps
 * the input once, and the bar, the visible text and the spoken value are all taken from that one
 * result. The track carries the accessibility props and borrows the title as its spoken label,
 * while the texts above it stay ordinary texts.
 */
import { StyleSheet, View } from 'react-native';
import { a11yProgress } from '@/kernel/ui/a11y/a11y-props';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { readPercent } from './percent';

interface AppProgressProps {
  title: string;
  meta: string;
  /**
   * Out of range is allowed: 150 fills the bar and reads "100%", -5 leaves it empty.
   */
  percent: number;
}

export function AppProgress({ title, meta, percent }: AppProgressProps) {
  const colors = useColors();
  // `exact` is between 0 and 100, so it can be used directly as the width of the fill; 99.6 leaves
  // a sliver of track although the text says "100%".
  const { exact, rounded, text } = readPercent(percent);
  return (
    <AppCard style={styles.card}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <AppText size="heading">{title}</AppText>
          <AppText size="caption" tone="muted">
            {meta}
          </AppText>
        </View>
        <AppText size="caption" tone="accent" style={styles.value}>
          {text}
        </AppText>
      </View>
      <View
        accessible
        {...a11yProgress(rounded, { label: title, valueText: text })}
        style={[styles.track, { backgroundColor: colorAlpha(colors.textMuted, 0.24) }]}
      >
        <View style={[styles.fill, { width: `${exact}%`, backgroundColor: colors.accent }]} />
      </View>
    </AppCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  texts: { flex: 1, gap: space.xs },
  value: { fontVariant: ['tabular-nums'] },
  track: { height: 4, borderRadius: radius.pill, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: radius.pill },
});
