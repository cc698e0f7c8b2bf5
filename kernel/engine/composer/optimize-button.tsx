import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface OptimizeButtonProps {
  isOptimizing: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** The text brings its own, which would stand beside the icon. */
const SPARKLES = /^✨\s*/u;

export function OptimizeButton({ isOptimizing, disabled, onPress }: OptimizeButtonProps) {
  const { home } = useTexts();
  const colors = useColors();
  const ink = accentInk(colors, useIsDark());
  return (
    <Touchable
      label={home.intentOptimizePrompt}
      busy={isOptimizing}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.pill,
        { backgroundColor: colorAlpha(colors.accent, isOptimizing ? 0.2 : 0.1) },
        disabled && styles.off,
      ]}
    >
      {isOptimizing ? (
        <ActivityIndicator size={12} color={ink} />
      ) : (
        <AppIcon name="spark" size={11} color={ink} />
      )}
      <AppText size="caption" selectable={false} style={[styles.label, { color: ink }]}>
        {isOptimizing
          ? home.intentOptimizingPrompt
          : home.intentOptimizePrompt.replace(SPARKLES, '')}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: space.xs,
    minHeight: 28,
    paddingHorizontal: space.md,
    borderRadius: radius.pill,
  },
  label: { fontWeight: '600' },
  off: { opacity: 0.45 },
});
