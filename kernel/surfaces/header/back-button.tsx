/*
 * Draws the chevron and the word that lead back, both in the accent ink of the current theme, and
 * leaves the way back itself to the caller's onPress.
 */
import { StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

export function BackButton({ onPress }: { onPress: () => void }) {
  const { back } = useTexts().common;
  const accent = accentInk(useColors(), useIsDark());

  // The keyboard is dismissed before the caller's handler runs, so that the handler needn't do it.
  function press() {
    dismissKeyboard();
    onPress();
  }

  return (
    <Touchable label={back} onPress={press} style={styles.button} pressedStyle={styles.pressed}>
      <AppIcon name="chevronLeft" weight="line" size={16} color={accent} />
      <AppText tone="accent" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.label}>
        {back}
      </AppText>
    </Touchable>
  );
}

/**
 * A minimum height, not a fixed one, leaves room for text enlarged up to 1.2 times.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 32 },
  label: { fontWeight: '500', userSelect: 'none' },
  pressed: { opacity: 0.72 },
});
