/*
 * Draws one app of a shelf as a card, with the badge beside a column of title, body and foot. The
 * words go through `shownTexts` for the reader's locale first, while the handlers are used just as
 * the card brings them. The star is handed to `PressArea` as an action of its own, and a press on
 * it goes to `onStar` instead of opening the app.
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
import type { ShelfCard } from './shelf-items';
import { shownTexts } from './shown-texts';
import { ShelfStarButton } from './star-button';

interface MarketFeedCardProps {
  card: ShelfCard;
  onStar: ToggleStar;
}

export function MarketFeedCard({ card, onStar }: MarketFeedCardProps) {
  const { detailPeek } = useTexts(MARKET_TEXTS);
  // `onPeek` is missing when the shelf was given no `onDetail`. The long press then has no
  // handler, and `onPeek && detailPeek` leaves out the hint that would speak of it.
  const { app, hint, onPress, onPeek } = card;
  const { title, body } = shownTexts(card, useLocale());
  const look = cardLook(useColors(), useIsDark());

  return (
    <PressArea
      label={title}
      hint={onPeek && detailPeek}
      onPress={() => {
        // Given here because `pressApp`, which stands behind the card's `onPress`, gives no haptic
        // itself.
        hapticLight();
        onPress();
      }}
      onLongPress={onPeek}
      actions={<ShelfStarButton app={app} onToggle={onStar} />}
      style={[styles.card, look]}
      areaStyle={styles.area}
      actionsStyle={styles.star}
    >
      <MicroAppBadge
        appId={app.appId}
        title={title}
        domain={app.domainLabel || app.kindLabel}
        uri={app.iconUrl}
        size={44}
        showBadge={false}
      />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <AppText size="caption" tone="muted" numberOfLines={2} style={styles.body}>
          {body}
        </AppText>
        <ShelfItemFoot app={app} hint={hint} />
      </View>
    </PressArea>
  );
}

/**
 * Kept free at the end of the title. The star is placed absolutely and takes no room in the
 * layout, so a long title would otherwise run beneath it.
 */
const STAR_ROOM = 36;

const styles = StyleSheet.create({
  card: { borderRadius: radius.md },
  area: { alignItems: 'flex-start', gap: space.md, padding: space.md },
  texts: { flex: 1, minWidth: 0, gap: space.xs },
  title: { fontWeight: '700', paddingEnd: STAR_ROOM },
  body: { lineHeight: 17 },
  star: { position: 'absolute', top: 8, end: 8 },
});
