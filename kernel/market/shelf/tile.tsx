/*
 * Draws a shelf tile in a single shape, a column of badge, texts and foot that takes about half a
 * line. The tile's words are made readable by `shownTexts` first, and both the badge and the label
 * of the press area use the result. A press goes to the tile's handler and a star press to
 * `onStar`, so nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { MARKET_TEXTS } from '@/kernel/i18n/modules/market/en';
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
  tile: ShelfTile;
  onStar: ToggleStar;
}

export function ShelfTileItem({ tile, onStar }: ShelfTileItemProps) {
  const { detailPeek } = useTexts(MARKET_TEXTS);
  // Without an `app` there is no star and no icon address, and the foot treats the tile as ready
  // to open. `id` is present either way, so the badge is drawn from that.
  const { id, app, hint, onPress, onPeek } = tile;
  const { title, body } = shownTexts(tile, useLocale());
  const look = cardLook(useColors(), useIsDark());

  return (
    <PressArea
      label={title}
      hint={onPeek && detailPeek}
      onPress={() => {
        // The tile's handler may show a toast or open an app; the haptic comes first, so that the
        // press is felt before either.
        hapticLight();
        onPress();
      }}
      onLongPress={onPeek}
      actions={app && <ShelfStarButton app={app} onToggle={onStar} />}
      style={[styles.tile, look]}
      areaStyle={styles.area}
      actionsStyle={styles.star}
    >
      <MicroAppBadge appId={id} title={title} domain={body} uri={app?.iconUrl} size={36} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <AppText size="caption" tone="muted" numberOfLines={2} style={styles.body}>
          {body}
        </AppText>
      </View>
      <ShelfItemFoot app={app} hint={hint} />
    </PressArea>
  );
}

/**
 * With a basis of 47%, two tiles and their gap fit in a line and a third wraps. `maxWidth` keeps
 * an odd last tile at half the line, though `flexGrow` would stretch it. `minHeight` is a floor,
 * not a fixed height, so larger text can still make the tile taller.
 */
const styles = StyleSheet.create({
  tile: {
    flexBasis: '47%',
    flexGrow: 1,
    maxWidth: '50%',
    minWidth: 0,
    minHeight: 144,
    alignItems: 'stretch',
    borderRadius: radius.md,
  },
  area: { flexDirection: 'column', alignItems: 'stretch', padding: space.md },
  texts: { flex: 1, gap: 2 },
  title: { fontWeight: '700' },
  body: { lineHeight: 17 },
  star: { position: 'absolute', top: 10, end: 10 },
});
