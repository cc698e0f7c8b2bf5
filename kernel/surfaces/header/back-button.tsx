import { Pressable, StyleSheet } from 'react-native';
import { useCopy } from '@/kernel/i18n/locale-hooks';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { hapticLight } from '@/kernel/platform/haptics';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

export function BackButton({ onPress }: { onPress: () => void }) {
  const { back } = useCopy().common;
  const accent = accentInk(useColors(), useIsDark());

  function press() {
    dismissKeyboard();
    hapticLight();
    onPress();
  }

  return (
    <Pressable
      {...a11yButton(back)}
      onPress={press}
      hitSlop={space.sm}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <AppIcon name="chevronLeft" weight="line" size={16} color={accent} />
      <AppText tone="accent" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.label}>
        {back}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 32 },
  label: { fontWeight: '500', userSelect: 'none' },
  pressed: { opacity: 0.72 },
});
