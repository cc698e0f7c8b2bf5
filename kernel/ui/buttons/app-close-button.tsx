/*
 * Draws a round, outlined 32-point button with a × in it and leaves presses to Touchable. The × is
 * hidden from screen readers, so `label` has to name the button. `repeats` lets a second quick tap
 * call `onPress` again, so the callback must bear two calls in a row.
 */
import { StyleSheet, Text } from 'react-native';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { font, radius } from '@/kernel/ui/theme/tokens';
import { Touchable } from './touchable';

interface AppCloseButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

export function AppCloseButton({ label, onPress, disabled }: AppCloseButtonProps) {
  const { border, textMuted } = useColors();
  return (
    <Touchable
      label={label}
      disabled={disabled}
      onPress={onPress}
      repeats
      style={[styles.button, { borderColor: border }, disabled && styles.off]}
      pressedStyle={styles.pressed}
    >
      <Text aria-hidden allowFontScaling={false} style={[styles.glyph, { color: textMuted }]}>
        ×
      </Text>
    </Touchable>
  );
}

/**
 * The 32-point sides are short of a finger's 44: on a phone Touchable's slop adds (44 - 32) / 2 =
 * 6 points on each side.
 */
const styles = StyleSheet.create({
  button: {
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  glyph: { fontSize: font.heading, lineHeight: 22, pointerEvents: 'none', userSelect: 'none' },
  pressed: { opacity: 0.72 },
  off: { opacity: 0.4 },
});
