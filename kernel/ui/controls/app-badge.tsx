/*
 * Shows a short word on a tinted pill that cannot be pressed and is read out as text. The tone and
 * the current theme go into `badgePaint`, which returns the fill and the ink together, so that the
 * two are chosen as a pair.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { accentInk } from '@/kernel/ui/theme/ink';
import { palette } from '@/kernel/ui/theme/palette';
import { THEME_ACCENTS } from '@/kernel/ui/theme/theme-accents';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

type BadgeTone = 'accent' | 'rose' | 'muted';

interface AppBadgeProps {
  label: string;
  tone?: BadgeTone;
}

export function AppBadge({ label, tone = 'accent' }: AppBadgeProps) {
  const { fill, ink } = badgePaint(tone, useColors(), useIsDark());
  return (
    <View accessible accessibilityRole="text" style={[styles.badge, { backgroundColor: fill }]}>
      <AppText size="caption" style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
    </View>
  );
}

/**
 * Shaped like the accent fields of a colour set, so that `accentInk` takes either. It is fixed:
 * "rose" stays rose whatever accent the theme has.
 */
const ROSE = { accent: palette.rose, accentSoft: THEME_ACCENTS.rose.accentSoft };

/**
 * "muted" leaves before any accent is looked at. The other two tones share one path: a fill of the
 * accent at 0.12, and an ink that also depends on whether the theme is dark.
 */
function badgePaint(tone: BadgeTone, colors: ColorSet, isDark: boolean) {
  if (tone === 'muted') {
    return { fill: colorAlpha(colors.surfaceMuted, 0.8), ink: colors.textMuted };
  }
  const pair = tone === 'rose' ? ROSE : colors;
  return { fill: colorAlpha(pair.accent, 0.12), ink: accentInk(pair, isDark) };
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: space.sm,
    paddingVertical: space.xs,
    borderRadius: radius.pill,
  },
  label: { fontWeight: '800' },
});
