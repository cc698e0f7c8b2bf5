/*
 * Draws a labelled button in one of three looks on top of `Touchable`, which gets the press, the
 * haptic kind and the spoken label. The colours come from the theme on each render, and the same
 * ink paints both the label and the busy line.
 */
import { StyleSheet } from 'react-native';
import type { HapticKind } from '@/kernel/platform/haptics';
import { AppText } from '@/kernel/ui/text/app-text';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { accentInk, DANGER_FILL } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { font, radius, space } from '@/kernel/ui/theme/tokens';
import { BusyLine } from './busy-line';
import { Touchable } from './touchable';

export type ButtonVariant = 'primary' | 'ghost' | 'danger';

interface AppButtonProps {
  label: string;
  onPress: () => void;
  variant?: ButtonVariant;
  disabled?: boolean;
  busy?: boolean;
  feedback?: HapticKind | 'none';
  /** What a screen reader says, where the label alone does not tell the state. */
  reading?: string;
  testID?: string;
}

/**
 * `reading` falls back to `label`, which works because `label` is taken out of the props before
 * it. `busy` and `disabled` are passed on separately, but either one fades the button to 0.4.
 */
export function AppButton({
  label,
  onPress,
  variant = 'primary',
  disabled = false,
  busy = false,
  feedback = 'press',
  reading = label,
  testID,
}: AppButtonProps) {
  const { fill, ink } = buttonPaint(variant, useColors(), useIsDark());
  return (
    <Touchable
      label={reading}
      busy={busy}
      disabled={disabled}
      feedback={feedback}
      onPress={onPress}
      testID={testID}
      style={[styles.button, fill, (disabled || busy) && styles.off]}
    >
      <AppText
        selectable={false}
        android_hyphenationFrequency="normal"
        style={[styles.label, { color: ink }]}
      >
        {label}
      </AppText>
      {busy && <BusyLine color={ink} />}
    </Touchable>
  );
}

/**
 * A ghost has a border and no background, so its ink is derived from the accent and the dark mode.
 * The other two are filled and take white ink: `danger` gives `DANGER_FILL` with `#fff`.
 */
function buttonPaint(variant: ButtonVariant, colors: ColorSet, isDark: boolean) {
  if (variant === 'ghost') {
    return {
      fill: { borderWidth: 1, borderColor: colors.accent },
      ink: accentInk(colors, isDark),
    };
  }
  const backgroundColor = variant === 'danger' ? DANGER_FILL : colors.accentSoft;
  return { fill: { backgroundColor }, ink: '#fff' };
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  label: {
    maxWidth: '100%',
    fontSize: font.body,
    fontWeight: '600',
    textAlign: 'center',
    pointerEvents: 'none',
    userSelect: 'none',
  },
  off: { opacity: 0.4 },
});
