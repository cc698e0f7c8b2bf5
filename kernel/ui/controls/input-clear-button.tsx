import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useCopy } from '@/kernel/i18n/locale-hooks';
import { hapticLight } from '@/kernel/platform/haptics';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface InputClearButtonProps {
  onClear: () => void;
  label?: string;
  size?: 'sm' | 'md';
  style?: StyleProp<ViewStyle>;
}

export function InputClearButton({ onClear, label, size, style }: InputClearButtonProps) {
  const { textMuted } = useColors();
  const clear = useCopy().common.clear;
  const words = label ?? clear;
  const small = size === 'sm';

  function press() {
    hapticLight();
    onClear();
  }

  return (
    <Pressable
      {...a11yButton(words)}
      onPress={press}
      hitSlop={TOUCH_SLOP}
      style={({ pressed }) => [
        styles.pill,
        small ? styles.small : styles.regular,
        {
          backgroundColor: colorAlpha(textMuted, 0.12),
          borderColor: colorAlpha(textMuted, 0.24),
        },
        style,
        pressed && styles.pressed,
      ]}
    >
      <AppIcon name="trash" color={textMuted} size={small ? 10 : 11} />
      <AppText tone="muted" selectable={false} style={styles.label}>
        {words}
      </AppText>
    </Pressable>
  );
}

const TOUCH_SLOP = { top: 12, bottom: 12, left: 8, right: 8 };

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  small: { paddingHorizontal: 7, paddingVertical: 2.5 },
  regular: { paddingHorizontal: 9, paddingVertical: 3.5 },
  label: { fontSize: 11, fontWeight: '700', userSelect: 'none' },
  pressed: { opacity: 0.7 },
});
