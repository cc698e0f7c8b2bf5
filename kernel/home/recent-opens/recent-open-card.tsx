/*
 * Draws one recently opened work as a card: badge or icon beside the title, and below them the
 * time and a tag for its kind. The row arrives ready to show, so titles and times are not worked
 * out here. Icon, colour and tag text come from one lookup, which keeps the tile and the tag in
 * the same colour. What a press does is left to the caller.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { MicroAppBadge } from '@/kernel/apps/badge/micro-app-badge';
import { useHomePress } from '@/kernel/home/home-motion';
import type { RecentOpenView } from '@/kernel/home/showcase/recent-rows';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { resolveWorkVisual } from '@/kernel/ui/visuals/work-visual';

interface RecentOpenCardProps {
  row: RecentOpenView;
  onPress: () => void;
}

export function RecentOpenCard({ row, onPress }: RecentOpenCardProps) {
  // The row's appId decides the picture: with one, the app's badge is drawn from iconUrl; without
  // one, a tinted tile with the icon of the work's kind.
  const { id, appId, title, type, timeLabel, iconUrl } = row;
  const look = cardLook(useColors(), useIsDark());
  const { icon, color, label } = resolveWorkVisual({ id, title, type, appId, locale: useLocale() });
  // The animated style belongs on the wrapper and the remaining props on the pressable inside it.
  // They are spread first there, so the card's own label, onPress and styles win over props of the
  // same name.
  const { style: give, ...press } = useHomePress();
  return (
    <Animated.View style={give}>
      <CardPress
        {...press}
        label={title}
        onPress={onPress}
        style={[styles.card, look]}
        pressedStyle={styles.pressed}
      >
        <View style={styles.line}>
          {appId ? (
            <MicroAppBadge
              appId={appId}
              title={title}
              uri={iconUrl}
              size={SIDE}
              showBadge={false}
            />
          ) : (
            <View style={[styles.mark, { backgroundColor: colorAlpha(color, 0.16) }]}>
              <AppIcon name={icon} size={16} color={color} />
            </View>
          )}
          <AppText size="caption" numberOfLines={2} style={styles.title}>
            {title}
          </AppText>
        </View>
        <View style={styles.foot}>
          <AppText tone="muted" numberOfLines={1} style={styles.time}>
            {timeLabel}
          </AppText>
          <FeedTag text={label} color={color} />
        </View>
      </CardPress>
    </Animated.View>
  );
}

/**
 * Shared by the badge and the icon tile, so titles start at the same place on both sorts of card.
 */
const SIDE = 36;
/**
 * The rail around the cards uses this as its minimum height too, so it keeps its room while it has
 * no rows. On the card it is also a minimum, which lets larger text make the card taller.
 */
export const RECENT_CARD_HEIGHT = 92;

const styles = StyleSheet.create({
  card: {
    width: 168,
    minHeight: RECENT_CARD_HEIGHT,
    justifyContent: 'space-between',
    gap: space.sm,
    padding: 10,
    borderRadius: radius.md,
  },
  pressed: { opacity: 0.85 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  mark: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  title: { flex: 1, minWidth: 0, fontWeight: '700' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
  },
  time: { flexShrink: 1, fontSize: 11 },
});
