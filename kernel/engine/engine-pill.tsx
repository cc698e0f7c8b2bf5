/*
 * Draws a small tinted button that can show an icon or a spinner before its label. One tint
 * colours the fill and the outline, and the active, busy and slim flags decide how strongly. The
 * press props, onPress among them, are gathered up and passed on to Touchable, while busy and
 * disabled are also read here for the looks.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface EnginePillProps
  extends Pick<TouchableProps, 'busy' | 'disabled' | 'feedback' | 'repeats'> {
  label: string;
  icon?: AppIconName;
  onPress: () => void;
  /** What it opens is there. */
  active?: boolean;
  /** In place of the accent. */
  color?: string;
  /** Lower and without an outline, for one that stands alone. */
  slim?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The small button of the engine and its lab. */
export function EnginePill({
  label,
  icon,
  active = false,
  color,
  slim = false,
  style,
  ...press
}: EnginePillProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const tint = color ?? colors.accent;
  // The ink is worked out apart from the tint and depends on the dark theme; a colour of the
  // caller's takes another path than the accent.
  const ink = color ? tagInk(color, isDark) : accentInk(colors, isDark);
  // A slim pill has no outline to show its state, so being busy lights its fill as well, from 0.12
  // to 0.2. An outlined one that is busy but not active stays at 0.08.
  const isLit = active || (slim && press.busy);
  return (
    <Touchable
      {...press}
      label={label}
      style={[
        styles.pill,
        { backgroundColor: colorAlpha(tint, isLit ? 0.2 : slim ? 0.12 : 0.08) },
        slim ? styles.slim : { borderWidth: 1, borderColor: colorAlpha(tint, active ? 0.8 : 0.4) },
        press.disabled && styles.off,
        style,
      ]}
    >
      {press.busy && <ActivityIndicator size={12} color={ink} />}
      {icon && !press.busy && <AppIcon name={icon} size={12} color={ink} />}
      <AppText
        size="caption"
        numberOfLines={slim ? 1 : undefined}
        selectable={false}
        style={[styles.label, { color: ink }]}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * Order matters where these are combined: slim comes after pill to lower its height from 32 to 24,
 * and the caller's style comes last, so it wins.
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
    borderRadius: radius.pill,
  },
  slim: { minHeight: 24, paddingVertical: 0 },
  off: { opacity: 0.45 },
  label: { flexShrink: 1, fontWeight: '700' },
});
