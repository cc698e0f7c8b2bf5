/*
 * Draws the head's line of status and actions: the count in words, a chip that marks all and a
 * button that refreshes. It holds no state, so the words of the count and the chip, the busy flag
 * and both actions come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface InboxHeadProps {
  /** How many wait, in words. */
  meta: string;
  /**
   * Also changes what the refresh button is called for screen readers.
   */
  busy: boolean;
  onRefresh: () => void;
  /** Null when there is nothing to mark. */
  markAllLabel: string | null;
  onMarkAll: () => void;
}

export function InboxHead({ meta, busy, onRefresh, markAllLabel, onMarkAll }: InboxHeadProps) {
  const { refresh, refreshing } = useTexts(INBOX_TEXTS);
  // Its styles stand last in their arrays, so they win over the fixed ones where both set the same
  // property.
  const stack = useStacking();
  return (
    <View style={[styles.head, stack.row]}>
      <AppText numberOfLines={2} style={[styles.meta, stack.first]}>
        {meta}
      </AppText>
      {markAllLabel && <AppChip label={markAllLabel} onPress={onMarkAll} />}
      <AppIconButton
        name="refresh"
        accessibilityLabel={busy ? refreshing : refresh}
        busy={busy}
        onPress={onRefresh}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  meta: { flex: 1, fontWeight: '600' },
});
