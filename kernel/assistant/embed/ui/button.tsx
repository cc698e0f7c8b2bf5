/*
 * Draws a text button in the assistant's theme, either filled or as a quiet ghost. The caller's
 * label serves both as the visible text and as the name handed to the touchable, and the press
 * handler passes straight through. The styles follow the theme in use at each render.
 */
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface AppButtonProps {
  label: string;
  onPress: () => void;
  variant?: 'primary' | 'ghost';
  disabled?: boolean;
}

export function KitButton({
  label,
  onPress,
  variant = 'primary',
  disabled = false,
}: AppButtonProps) {
  const styles = stylesOf(useAssistantTheme());
  const isGhost = variant === 'ghost';
  // The ghost look is chosen before the disabled one: a disabled primary button drops from 0.9 to
  // 0.35 fill, while a disabled ghost keeps its own look.
  return (
    <Touchable
      label={label}
      disabled={disabled}
      feedback="none"
      repeats
      onPress={onPress}
      style={[styles.button, isGhost ? styles.ghost : disabled ? styles.off : styles.primary]}
    >
      <KitText tone={isGhost ? 'muted' : 'primary'} style={styles.label}>
        {label}
      </KitText>
    </Touchable>
  );
}

const stylesOf = assistantStyles(({ colors, radius, space }, { fill }) => ({
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colorAlpha(colors.accent, 0.45),
    borderRadius: radius.pill,
  },
  primary: { backgroundColor: colorAlpha(fill, 0.9) },
  off: { backgroundColor: colorAlpha(fill, 0.35) },
  ghost: { borderColor: colors.border, backgroundColor: colorAlpha(colors.surfaceMuted, 0.8) },
  label: { fontWeight: '700', textAlign: 'center' },
}));
