/*
 * Draws the pill that asks for a better wording, with its label and busy mark both following
 * isOptimizing. The work itself is left to the caller.
 */
import { StyleSheet } from 'react-native';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PillButton } from '@/kernel/ui/buttons/pill-button';

interface OptimizeButtonProps {
  isOptimizing: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** The label has a sparkle of its own. It is removed, since the button has an icon. */
const SPARKLES = /^✨\s*/u;

export function OptimizeButton({ isOptimizing, disabled, onPress }: OptimizeButtonProps) {
  const { intentOptimizePrompt, intentOptimizingPrompt } = useTexts(HOME_TEXTS);
  return (
    <PillButton
      slim
      icon="spark"
      label={isOptimizing ? intentOptimizingPrompt : intentOptimizePrompt.replace(SPARKLES, '')}
      busy={isOptimizing}
      disabled={disabled}
      onPress={onPress}
      style={styles.end}
    />
  );
}

/**
 * The auto start margin takes up the free space of a row, which pushes the button to its end in
 * either writing direction.
 */
const styles = StyleSheet.create({ end: { marginStart: 'auto', minHeight: 28 } });
