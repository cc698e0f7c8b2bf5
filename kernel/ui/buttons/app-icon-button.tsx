/*
 * Draws a small square icon button that can carry a dot or a count on its corner and a line that
 * pulses while it is busy. The count goes through `countText` once, and that one text feeds both
 * the spoken label and the badge, so the two cannot differ. Touchable takes no press while the
 * button is disabled or busy, and both states fade it.
 */
import { StyleSheet } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { BusyLine } from './busy-line';
import { CornerBadge, countText } from './corner-badge';
import { Touchable } from './touchable';

interface AppIconButtonProps {
  name: AppIconName;
  onPress: () => void;
  accessibilityLabel: string;
  dot?: boolean;
  count?: number | null;
  disabled?: boolean;
  busy?: boolean;
  /** The button stands on a surface that is dark whatever the theme. */
  darkSurface?: boolean;
  color?: string;
  dotColor?: string;
}

export function AppIconButton({
  name,
  onPress,
  accessibilityLabel,
  dot = false,
  count,
  disabled = false,
  busy = false,
  darkSurface = false,
  color,
  dotColor,
}: AppIconButtonProps) {
  const colors = useColors();
  // Null for a missing, zero or negative count: then the label stays bare and only `dot` can bring
  // up a badge. A count of 100 gives "99+".
  const counted = countText(count);
  // A `color` from the owner wins, even on a dark surface. The icon and the busy line share this
  // ink.
  const ink = color ?? (darkSurface ? '#E2E8F0' : colors.textMuted);
  const tile = darkSurface
    ? styles.onDark
    : { backgroundColor: colorAlpha(colors.surfaceMuted, 0.8), borderColor: colors.border };

  // The badge is hidden from screen readers, and only a count is added to the label: what a bare
  // `dot` means must already stand in `accessibilityLabel`. With both a count and a dot, the count
  // is shown.
  return (
    <Touchable
      label={counted ? `${accessibilityLabel}, ${counted}` : accessibilityLabel}
      busy={busy}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, tile, (disabled || busy) && styles.off]}
      pressedStyle={styles.pressed}
    >
      <AppIcon name={name} size={16} color={ink} />
      {busy && <BusyLine color={ink} />}
      {(counted || dot) && (
        <CornerBadge
          text={counted}
          dotSize={7}
          color={dotColor ?? (counted ? colors.accentSoft : colors.accent)}
          ringColor={darkSurface ? '#0A0B12' : colors.bg}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 34,
    height: 34,
    borderWidth: 1,
    borderRadius: radius.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
  onDark: {
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
    borderColor: 'rgba(255, 255, 255, 0.14)',
  },
  pressed: { opacity: 0.85, transform: [{ scale: 0.9 }] },
  off: { opacity: 0.4 },
});
