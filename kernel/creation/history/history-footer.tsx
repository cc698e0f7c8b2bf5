/*
 * Ends the list with a line that tells how many works there are, or with the button for more or
 * fewer rows.
 */
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppShowMore } from '@/kernel/ui/layout/app-show-more';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface CreateHistoryFooterProps {
  /** How many rows there are, the hidden ones too. */
  total: number;
  /**
   * Rows still hidden; 0 once all are on view.
   */
  left: number;
  expanded: boolean;
  onMore: () => void;
  onFold: () => void;
}

/**
 * The line counts `total`, and waits until nothing is hidden. With 12 works and 2 left there is no
 * line; with 12 and 0 left it says 12. For a single work, or none, it is left out.
 */
export function CreateHistoryFooter({
  total,
  left,
  expanded,
  onMore,
  onFold,
}: CreateHistoryFooterProps) {
  const { allLoaded } = useTexts(CREATION_TEXTS).history;
  const { listMore, listFold } = useTexts(CREATION_TEXTS).list;
  return (
    <View style={styles.footer}>
      {total > 1 && left === 0 && (
        <AppText size="caption" tone="muted">
          {interpolate(allLoaded, { count: total })}
        </AppText>
      )}
      <AppShowMore
        label={listMore}
        left={left}
        onPress={onMore}
        expanded={expanded}
        foldLabel={listFold}
        onFold={onFold}
      />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', gap: space.sm } });
