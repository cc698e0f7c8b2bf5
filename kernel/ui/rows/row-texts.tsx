import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';

interface RowTextsProps {
  title: string;
  subtitle?: string | null;
  gap: number;
}

/** Takes the width that is left and wraps in it, so that long words never push what follows out of the row. */
export function RowTexts({ title, subtitle, gap }: RowTextsProps) {
  return (
    <View style={[styles.column, { gap }]}>
      <AppText size="heading" android_hyphenationFrequency="normal" style={styles.title}>
        {title}
      </AppText>
      {subtitle ? (
        <AppText size="caption" tone="muted">
          {subtitle}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, minWidth: 0 },
  title: { fontWeight: '600' },
});
