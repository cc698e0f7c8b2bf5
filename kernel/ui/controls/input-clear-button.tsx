/*
 * Draws a pill with a trash icon that empties a field, with or without words beside it. The same
 * words serve as the visible text and as the name for screen readers, so the button keeps its name
 * when only the icon shows.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface InputClearButtonProps {
  onClear: () => void;
  label?: string;
  /** "icon" has no words, for a field that needs the room. */
  size?: 'icon' | 'sm' | 'md';
  /**
   * Comes last in the style list and so overrides the pill's own look.
   */
  style?: StyleProp<ViewStyle>;
}

export function InputClearButton({ onClear, label, size, style }: InputClearButtonProps) {
  const { textMuted } = useColors();
  const clear = useTexts().common.clear;
  // Only a missing label falls back to the common text.
  const words = label ?? clear;
  // "md" and no size at all look the same: both take the regular padding.
  const small = size === 'sm';
  // The icon form takes the regular padding first and then sets the sides to 0. Of its height of
  // 24, two borders of 1 and two paddings of 3.5 leave 15, enough for the icon of 11.
  const wordless = size === 'icon';

  return (
    <Touchable
      label={words}
      onPress={onClear}
      style={[
        styles.pill,
        small ? styles.small : styles.regular,
        wordless && styles.wordless,
        {
          backgroundColor: colorAlpha(textMuted, 0.12),
          borderColor: colorAlpha(textMuted, 0.24),
        },
        style,
      ]}
      pressedStyle={styles.pressed}
    >
      <AppIcon name="trash" color={textMuted} size={small ? 10 : 11} />
      {!wordless && (
        <AppText tone="muted" selectable={false} style={styles.label}>
          {words}
        </AppText>
      )}
    </Touchable>
  );
}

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
  wordless: { width: 24, height: 24, justifyContent: 'center', paddingHorizontal: 0 },
  label: { fontSize: 11, fontWeight: '700', userSelect: 'none' },
  pressed: { opacity: 0.7 },
});
