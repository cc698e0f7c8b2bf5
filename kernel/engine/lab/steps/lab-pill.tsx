/*
 * Draws a small rounded button with a label and an optional icon or spinner. One base colour, the
 * accent or the one passed in, gives the border, the fill and the ink, so a caller sets a single
 * value.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface LabPillProps extends Pick<TouchableProps, 'busy' | 'feedback' | 'repeats'> {
  label: string;
  icon?: AppIconName;
  onPress: () => void;
  /** What it opens is there. */
  active?: boolean;
  /** In place of the accent. */
  color?: string;
}

/** A small button among others. */
export function LabPill({ label, icon, active = false, color, ...press }: LabPillProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const tint = color ?? colors.accent;
  // The ink is derived separately from the tint, as text has to stay readable on the theme's
  // background.
  const ink = color ? tagInk(color, isDark) : accentInk(colors, isDark);
  // Active raises the border from 0.4 to 0.8 and the fill from 0.08 to 0.2. While busy, the
  // spinner takes the icon's place at the same size, so a button with an icon keeps its width.
  return (
    <Touchable
      {...press}
      label={label}
      style={[
        styles.pill,
        {
          borderColor: colorAlpha(tint, active ? 0.8 : 0.4),
          backgroundColor: colorAlpha(tint, active ? 0.2 : 0.08),
        },
      ]}
    >
      {press.busy && <ActivityIndicator size={12} color={ink} />}
      {icon && !press.busy && <AppIcon name={icon} size={12} color={ink} />}
      <AppText size="caption" selectable={false} style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * A long label shrinks and wraps within the full width, and as the height is only a minimum, the
 * pill grows with it.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: space.md,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: { flexShrink: 1, fontWeight: '700' },
});
