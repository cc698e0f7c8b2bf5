import { StyleSheet, View } from 'react-native';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { VentureTexts } from './venture-content';

/** What the screen is for. */
export function VentureHero({ kicker, chip, title, subtitle }: VentureTexts) {
  const { accent } = useColors();
  return (
    <Heading>
      <AppCard style={styles.card}>
        <View style={[styles.edge, { backgroundColor: accent }]} />
        <View style={[styles.mark, { backgroundColor: colorAlpha(accent, 0.14) }]}>
          <AppIcon name="rocket" size={20} color={accent} />
        </View>
        <View style={styles.lines}>
          <View style={styles.first}>
            <AppText size="caption" tone="accent" style={styles.kicker}>
              {kicker}
            </AppText>
            <AppBadge label={chip} />
          </View>
          <AppText size="heading" numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          <AppText size="caption" tone="muted">
            {subtitle}
          </AppText>
        </View>
      </AppCard>
    </Heading>
  );
}

const MARK = 44;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    minHeight: 100,
    padding: space.md,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', top: 0, start: 0, end: 0, height: 3 },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  lines: { flex: 1, minWidth: 0, gap: 2 },
  first: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.sm,
  },
  kicker: { fontWeight: '800', textTransform: 'uppercase' },
  title: { fontWeight: '800' },
});
