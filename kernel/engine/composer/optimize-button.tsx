import { StyleSheet } from 'react-native';
import { EnginePill } from '@/kernel/engine/engine-pill';
import { useTexts } from '@/kernel/i18n/use-texts';

interface OptimizeButtonProps {
  isOptimizing: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** The text brings its own, which would stand beside the icon. */
const SPARKLES = /^✨\s*/u;

export function OptimizeButton({ isOptimizing, disabled, onPress }: OptimizeButtonProps) {
  const { intentOptimizePrompt, intentOptimizingPrompt } = useTexts().home;
  return (
    <EnginePill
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

const styles = StyleSheet.create({ end: { marginStart: 'auto', minHeight: 28 } });
