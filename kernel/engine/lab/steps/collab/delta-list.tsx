/*
 * Lists changes to the shared board, one line for each: the operation as a badge, the key, and the
 * new value as text. It keeps the order in which the changes are handed in.
 */
import { StyleSheet, View } from 'react-native';
import type { BlackboardDelta } from '@/kernel/bff/orch/collab';
import { valueText } from '@/kernel/engine/lab/trace/span-rows';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { TitledPart } from './titled-part';

/** What others have changed on the shared board. */
export function DeltaList({ deltas }: { deltas: readonly BlackboardDelta[] }) {
  const { deltaTitle } = useTexts(LAB_TEXTS).trace;
  // One key can change several times, so the row's identity joins key and timestamp; the key alone
  // would give two rows the same identity.
  return (
    <TitledPart icon="clock" title={deltaTitle}>
      {deltas.map(({ key, op, value, timestamp }) => (
        <View key={`${key} ${timestamp}`} style={styles.line}>
          <AppBadge label={op.toUpperCase()} />
          <AppText size="caption" numberOfLines={1} style={styles.key}>
            {key}
          </AppText>
          <AppText size="caption" tone="muted" numberOfLines={1} style={styles.value}>
            {valueText(value)}
          </AppText>
        </View>
      ))}
    </TitledPart>
  );
}

/**
 * The value takes the room left over, and its zero minimum width lets a long one be cut.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  key: { flexShrink: 1 },
  value: { flex: 1, minWidth: 0, textAlign: 'right' },
});
