import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { palette } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

export type BadgeTone = 'accent' | 'rose' | 'muted';

interface AppBadgeProps {
  label: string;
  tone?: BadgeTone;
}

export function AppBadge({ label, tone = 'accent' }: AppBadgeProps) {
  const { fill, ink } = badgePaint(tone, useColors());
  return (
    <View accessible accessibilityRole="text" style={[styles.badge, { backgroundColor: fill }]}>
      <AppText size="caption" style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
    </View>
  );
}

function badgePaint(tone: BadgeTone, colors: ColorSet) {
  if (tone === 'muted') {
    return { fill: colorAlpha(colors.surfaceMuted, 0.8), ink: colors.textMuted };
  }
  const ink = tone === 'rose' ? palette.rose : colors.accent;
  return { fill: colorAlpha(ink, 0.12), ink };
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
