/*
 * Draws a shelf tile in one of two shapes: a wide row with the badge beside the texts, or a narrow
 * column with the badge above them. Both shapes share the words from `shownTexts`, the press
 * handlers and the star, and differ in badge size, styles and the place of the foot. A press gives
 * a haptic and then runs the tile's own `onPress`, which knows whether to run an app or lead
 * elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { ToggleStar } from '@/kernel/market/stars/use-star-echo';
import { hapticLight } from '@/kernel/platform/haptics';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { ShelfItemFoot } from './item-foot';
import type { ShelfTile } from './shelf-items';
import { shownTexts } from './shown-texts';
import { ShelfStarButton } from './star-button';

interface ShelfTileItemProps {
  item: ShelfTile;
  onStar: ToggleStar;
  /** As wide as the screen; else two stand in a line. */
  wide?: boolean;
}

/** An app on a shelf, or a way to somewhere else. */
export function ShelfTileItem({ item, onStar, wide = false }: ShelfTileItemProps) {
  const { detailPeek } = useTexts(MARKET_TEXTS);
  // `app` is missing on tiles such as those of `marketShowcaseTiles`. They get no star and no icon
  // address, and the badge takes the body as its domain, which is also the fallback for an app
  // with neither label.
  const { id, app, hint, onPress, onPeek } = item;
  const { title, body } = shownTexts(item, useLocale());
  const look = cardLook(useColors(), useIsDark());
  // Made once and placed by shape. In the wide row it belongs to the text column, beside the
  // badge. In the narrow one it follows `texts`, whose `flex: 1` lets spare height fall above the
  // foot.
  const foot = <ShelfItemFoot app={app} hint={hint} />;

  return (
    <PressArea
      label={title}
      hint={onPeek && detailPeek}
      onPress={() => {
        hapticLight();
        onPress();
      }}
      onLongPress={onPeek}
      actions={app && <ShelfStarButton app={app} onToggle={onStar} />}
      style={[styles.item, !wide && styles.tile, look]}
      areaStyle={wide ? styles.row : styles.column}
      actionsStyle={styles.star}
    >
      <MicroAppBadge
        appId={id}
        title={title}
        domain={app?.domainLabel || app?.kindLabel || body}
        uri={app?.iconUrl}
        size={wide ? 44 : 36}
        showBadge={false}
      />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={[styles.title, wide && styles.besideStar]}>
          {title}
        </AppText>
        <AppText size="caption" tone="muted" numberOfLines={2} style={styles.body}>
          {body}
        </AppText>
        {wide && foot}
      </View>
      {!wide && foot}
    </PressArea>
  );
}

/**
 * Two tiles at 47% take 94% of a line and leave 6% for the gap; a third would make 141%, so it
 * wraps. `flexGrow` fills what is left, and `maxWidth` stops a lone last tile from growing past
 * half the line. Only the wide title needs `besideStar`, as in a column the badge stands between
 * the top edge and the title.
 */
const styles = StyleSheet.create({
  item: { borderRadius: radius.md },
  tile: {
    flexBasis: '47%',
    flexGrow: 1,
    maxWidth: '50%',
    minWidth: 0,
    minHeight: 144,
    alignItems: 'stretch',
  },
  column: { flexDirection: 'column', alignItems: 'stretch', padding: space.md },
  row: { alignItems: 'flex-start', gap: space.md, padding: space.md },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
  besideStar: { paddingEnd: 36 },
  body: { lineHeight: 17 },
  star: { position: 'absolute', top: 8, end: 8 },
});
