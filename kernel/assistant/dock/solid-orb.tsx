/*
 * Draws a round, filled button around a spinner, custom children or an icon, in that order of
 * precedence. One fill colour is worked out first and used for both the circle and the optional
 * ring. Its measures follow from `size`, unless an icon size is given.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { TouchSlop } from '@/kernel/ui/buttons/touch-reach-types';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

interface AppSolidOrbProps {
  onPress: () => void;
  accessibilityLabel: string;
  size?: number;
  tone?: 'accent' | 'danger';
  /** In place of the tone's. */
  color?: string;
  icon?: AppIconName;
  iconColor?: string;
  iconSize?: number;
  disabled?: boolean;
  /**
   * Blocks presses and dims the button just as `disabled` does, besides showing the spinner.
   */
  loading?: boolean;
  /** With a ring around it. */
  glow?: boolean;
  hitSlop?: TouchSlop;
  /** Drawn instead of the icon. */
  children?: ReactNode;
}

/** A round button that stands out. It plays no haptic: its owner knows what the press does. */
export function AppSolidOrb({
  onPress,
  accessibilityLabel,
  size = 36,
  tone = 'accent',
  color,
  icon = 'spark',
  iconColor = '#FFFFFF',
  iconSize,
  disabled = false,
  loading = false,
  glow = false,
  hitSlop,
  children,
}: AppSolidOrbProps) {
  const { accentSoft, danger } = useColors();
  // An explicit `color` wins over the tone, and the ring then takes it on too, at 0.4 opacity.
  const fill = color ?? (tone === 'danger' ? danger : accentSoft);
  // Without `iconSize` the icon takes 42 percent of the button: 36 gives 15.12, rounded to 15.
  // Children replace the icon unless they are null or undefined; `false` counts as children and
  // leaves the circle empty.
  return (
    <Touchable
      label={accessibilityLabel}
      disabled={disabled || loading}
      feedback="none"
      repeats
      hitSlop={hitSlop}
      onPress={onPress}
      style={[
        styles.orb,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: fill },
        (disabled || loading) && styles.off,
      ]}
      pressedStyle={styles.pressed}
    >
      {glow && <View style={[styles.ring, { borderColor: colorAlpha(fill, 0.4) }]} />}
      {loading ? (
        <ActivityIndicator size="small" color={iconColor} />
      ) : (
        (children ?? (
          <AppIcon name={icon} color={iconColor} size={iconSize ?? Math.round(size * 0.42)} />
        ))
      )}
    </Touchable>
  );
}

/**
 * The ring is positioned absolutely, 4 outside each edge, so a button of 36 gets a ring 44 across
 * without taking more room in its row. It ignores touches, so it never catches a press itself.
 */
const styles = StyleSheet.create({
  orb: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    top: -4,
    bottom: -4,
    start: -4,
    end: -4,
    borderWidth: 2,
    borderRadius: radius.pill,
    pointerEvents: 'none',
  },
  pressed: { opacity: 0.85, transform: [{ scale: 0.94 }] },
  off: { opacity: 0.45 },
});
