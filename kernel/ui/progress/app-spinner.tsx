import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useCopy } from '@/kernel/i18n/locale-hooks';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

export function AppSpinner({ label }: { label?: string }) {
  const { common } = useCopy();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label ?? common.loading}
      accessibilityLiveRegion="polite"
      aria-busy
      style={styles.column}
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
  column: { alignItems: 'center', justifyContent: 'center', gap: space.sm },
  label: { textAlign: 'center' },
});
