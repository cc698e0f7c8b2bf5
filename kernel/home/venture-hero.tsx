/*
 * Draws the head of the venture screen: a rocket on a tinted square, with a kicker, a badge and a
 * subtitle beside it. It accepts the whole set of venture texts and uses three of them, so the
 * screen can spread its texts into it. The tint is set inline because the accent is known only at
 * render, while the rest of the layout is static.
 */
import { StyleSheet, View } from 'react-native';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { VentureTexts } from './venture-content';

/** What the screen is for. Its title stands in the header. */
export function VentureHero({ kicker, chip, subtitle }: VentureTexts) {
  const { accent } = useColors();
  return (
    <Heading>
      <View style={styles.hero}>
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
          <AppText size="caption" tone="muted">
            {subtitle}
          </AppText>
        </View>
      </View>
    </Heading>
  );
}

const MARK = 44;

/**
 * `flexWrap` lets the badge drop below a long kicker instead of squeezing it. `uppercase` changes
 * only how the kicker is drawn, not its text.
 */
const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center', gap: space.md },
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
});
