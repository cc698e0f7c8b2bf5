/*
 * Draws a round send button with a glowing ring around it, all of it scaled from `size`. Because
 * it passes `repeats`, Touchable does not block it while busy, and only `disabled` stops a press.
 * Being busy shows as a stronger ring, not as a fade, and `onPress` must be ready for calls that
 * come close together.
 */
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { Touchable } from './touchable';

interface AppSendButtonProps {
  label: string;
  onPress: () => void;
  size?: number;
  disabled?: boolean;
  /** Only announced and shown: a busy button still sends, and its owner says what that means. */
  busy?: boolean;
}

export function AppSendButton({
  label,
  onPress,
  size = 36,
  disabled = false,
  busy = false,
}: AppSendButtonProps) {
  // At the default size of 36 the corner radius is 18, the ring's radius (36 + 6) / 2 = 21 and the
  // plane Math.round(15.12) = 15.
  const { accent, accentSoft } = useColors();
  return (
    <Touchable
      label={label}
      busy={busy}
      disabled={disabled}
      feedback="send"
      onPress={onPress}
      repeats
      style={[
        styles.button,
        {
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: accentSoft,
          borderColor: colorAlpha(accent, 0.55),
          boxShadow: `0px 0px 8px ${colorAlpha(accent, 0.45)}`,
        },
        disabled && styles.off,
      ]}
      pressedStyle={styles.pressed}
    >
      <View
        style={[
          styles.halo,
          { borderRadius: (size + 6) / 2, borderColor: colorAlpha(accent, busy ? 0.9 : 0.28) },
        ]}
      />
      <View style={styles.plane}>
        <AppIcon name="plane" weight="line" color="#FFFFFF" size={Math.round(size * 0.42)} />
      </View>
    </Touchable>
  );
}

/**
 * The ring's offset of 4, the button's border of 1 and the 6 added for the ring's radius hang
 * together: 4 - 1 = 3 points out on each side make it 6 wider. Change one and the ring no longer
 * follows the circle.
 */
const styles = StyleSheet.create({
  button: { flexShrink: 0, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  // One point further out than it stands: its place is counted from inside the button's edge.
  halo: {
    position: 'absolute',
    top: -4,
    bottom: -4,
    start: -4,
    end: -4,
    borderWidth: 1.5,
    pointerEvents: 'none',
  },
  plane: { transform: [{ translateX: -0.6 }, { translateY: 0.6 }] },
  pressed: { opacity: 0.9, transform: [{ scale: 0.92 }] },
  off: { opacity: 0.45 },
});
