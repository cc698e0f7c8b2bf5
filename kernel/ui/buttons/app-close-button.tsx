import { Pressable, StyleSheet, Text } from 'react-native';
import { hapticLight } from '@/kernel/platform/haptics';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { font, radius } from '@/kernel/ui/theme/tokens';

interface AppCloseButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

export function AppCloseButton({ label, onPress, disabled }: AppCloseButtonProps) {
  const { border, textMuted } = useColors();
  const off = disabled === true;

  function press() {
    if (off) return;
    hapticLight();
    onPress();
  }

  return (
    <Pressable
      {...a11yButton(label, { disabled: off })}
      disabled={off}
      onPress={press}
      hitSlop={8}
      style={({ pressed }) => [
        styles.button,
        { borderColor: border },
        pressed && !off && styles.pressed,
        off && styles.off,
      ]}
    >
      <Text aria-hidden allowFontScaling={false} style={[styles.glyph, { color: textMuted }]}>
        ×
      </Text>
    </Pressable>
  );
}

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
