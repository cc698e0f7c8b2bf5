/*
 * Lays out a title with an optional subtitle and badge below it, and a close button beside them.
 * It keeps no state: a press goes straight to the owner's `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface AppPanelHeaderProps {
  title: string;
  /**
   * Null, undefined and an empty string all leave it out, so no gap remains; the badge follows the
   * same rule.
   */
  subtitle?: string | null;
  badge?: string | null;
  /** What a screen reader says for the close button. */
  closeLabel: string;
  onClose: () => void;
}

/** The head of a centred panel's content. */
export function AppPanelHeader({
  title,
  subtitle,
  badge,
  closeLabel,
  onClose,
}: AppPanelHeaderProps) {
  return (
    <View style={styles.row}>
      <View style={styles.copy}>
        <Heading>
          <AppText size="heading" android_hyphenationFrequency="normal" style={styles.title}>
            {title}
          </AppText>
        </Heading>
        {subtitle ? (
          <AppText size="caption" tone="muted">
            {subtitle}
          </AppText>
        ) : null}
        {badge ? <AppBadge label={badge} /> : null}
      </View>
      <AppCloseButton label={closeLabel} onPress={onClose} />
    </View>
  );
}

/**
 * `flex: 1` with `minWidth: 0` makes a long title wrap in its column instead of pushing the close
 * button out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
  },
  copy: { flex: 1, minWidth: 0, gap: space.sm },
  title: { fontWeight: '700' },
});
