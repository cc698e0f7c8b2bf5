/*
 * Draws a round bordered button with a cross in it, styled from the assistant's theme. The cross
 * is hidden from screen readers, so `label` alone has to say what the button does.
 */
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { KitText } from './text';

interface AppCloseButtonProps {
  label: string;
  onPress: () => void;
}

export function KitCloseButton({ label, onPress }: AppCloseButtonProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <Touchable
      label={label}
      onPress={onPress}
      feedback="none"
      repeats
      style={styles.button}
      pressedStyle={styles.pressed}
    >
      <KitText aria-hidden tone="muted" size="heading" style={styles.cross}>
        ×
      </KitText>
    </Touchable>
  );
}

/**
 * The component above may refer to this constant because it reads it only on render, after the
 * module has been evaluated.
 */
const stylesOf = assistantStyles(({ colors, radius }) => ({
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.pill,
  },
  cross: { lineHeight: 22 },
  pressed: { opacity: 0.72 },
}));
