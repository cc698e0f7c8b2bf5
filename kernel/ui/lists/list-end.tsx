import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

/** How the next page of a list fares; nothing while it is only waiting to be asked for. */
export type Paging = 'reading' | 'failed' | 'done';

interface ListEndProps {
  paging?: Paging | null;
  onRetry?: () => void;
  /** Beside the spinner. */
  readingLabel?: string;
  /** Under the last row of all. */
  doneLabel?: string;
}

/** Below the rows of a list that comes page by page. */
export function ListEnd({ paging, onRetry, readingLabel, doneLabel }: ListEndProps) {
  const { common } = useTexts();
  if (paging === 'reading') {
    return (
      <View style={styles.line}>
        <AppSpinner inline label={readingLabel} />
      </View>
    );
  }
  if (paging === 'failed') {
    return (
      <View style={styles.line}>
        <AppText tone="muted">{common.unreachedTitle}</AppText>
        {onRetry && <AppButton variant="ghost" label={common.retry} onPress={onRetry} />}
      </View>
    );
  }
  if (paging !== 'done' || !doneLabel) return null;
  return (
    <View style={styles.line}>
      <AppText size="caption" tone="muted">
        {doneLabel}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', gap: space.sm, paddingVertical: space.md },
});
