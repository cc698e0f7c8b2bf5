/*
 * Shows a busy indicator that is announced as one progress bar, with its words below or beside it.
 * The spinning part is hidden from screen readers, since the outer view already speaks for it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface AppSpinnerProps {
  /**
   * Both shown and spoken. Without it nothing is written, and the common loading text is only
   * spoken.
   */
  label?: string;
  /** The label stands beside the spinner, where there is no room for it below. */
  inline?: boolean;
}

export function AppSpinner({ label, inline = false }: AppSpinnerProps) {
  // Called even when a label is given, because hooks must run in the same order on each render.
  const { common } = useTexts();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label ?? common.loading}
      accessibilityLiveRegion="polite"
      aria-busy
      style={[styles.spinner, inline && styles.inline]}
    >
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <ActivityIndicator color={useColors().accent} />
      </View>
      {label ? (
        <AppText size="caption" tone="accent" style={styles.label}>
          {label}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { alignItems: 'center', justifyContent: 'center', gap: space.sm },
  inline: { flexDirection: 'row' },
  label: { textAlign: 'center' },
});
