/*
 * Lays out recommended apps as cards in two columns, page by page. Props, star and press handling
 * come from the favorite list, so a card opens an app in the same way as a row there. The star is
 * passed to the press area as an action of its own, apart from the card's press, and the grid
 * keeps no state about it.
 */
import { StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { SEARCH_TEXTS } from '@/kernel/i18n/english/search';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { MoreRows } from '@/kernel/ui/layout/more-rows';
import { useShownRows } from '@/kernel/ui/layout/use-shown-rows';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { openRow, type RowListProps, RowStar } from './favorite-list';

/**
 * An even number, so that a full page leaves no half-empty line in two columns.
 */
const STEP = 10;

/** Apps that somebody may like, two in a line. */
export function RecommendGrid({ items, listKey, onStar, onOpen }: RowListProps) {
  const { more, fold } = useTexts(SEARCH_TEXTS);
  // Depends on the colors and on dark mode, so it is worked out at each draw and laid over the
  // fixed card style.
  const look = cardLook(useColors(), useIsDark());
  // With another listKey the grid begins with its first page again.
  const shown = useShownRows(items, STEP, listKey);
  return (
    <>
      <View style={styles.grid}>
        {shown.rows.map((row) => (
          <PressArea
            key={row.id}
            label={row.title}
            onPress={() => openRow(row, onOpen)}
            actions={<RowStar row={row} onStar={onStar} />}
            style={[styles.card, look]}
            areaStyle={styles.area}
            actionsStyle={styles.star}
          >
            <View style={styles.icon}>
              <MicroAppBadge appId={row.appId} title={row.title} uri={row.iconUrl} size={36} />
            </View>
            <AppText numberOfLines={1} style={styles.title}>
              {row.title}
            </AppText>
            <AppText size="caption" tone="muted" numberOfLines={2}>
              {row.subtitle}
            </AppText>
          </PressArea>
        ))}
      </View>
      <MoreRows of={shown} more={more} fold={fold} />
    </>
  );
}

/**
 * Two cards of 47% take 94% of a line and leave the rest for the gap; a third would need 141% and
 * wraps. Growing fills what is left over, and the 50% limit keeps a single last card from
 * stretching over the whole line. The star is placed absolutely, so it takes no room from the icon
 * and the texts. It uses "end" instead of "right", so it changes sides in layouts that run from
 * right to left.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  card: {
    flexBasis: '47%',
    flexGrow: 1,
    maxWidth: '50%',
    minWidth: 130,
    alignItems: 'stretch',
    borderRadius: radius.md,
  },
  area: { flexDirection: 'column', alignItems: 'stretch', gap: 2, padding: space.md },
  icon: { marginBottom: space.xs },
  title: { fontWeight: '700' },
  star: { position: 'absolute', top: 10, end: 10 },
});
