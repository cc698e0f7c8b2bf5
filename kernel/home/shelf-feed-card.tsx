/*
 * Draws a channel's card as a wide row: a mark on the left, the texts in the middle and a sign on
 * the right. The tag and the creation time are turned into display text first, and an empty result
 * removes that part from the layout. The whole row is one press target that hands the card back to
 * the caller, and the sign is only drawn.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { exploreTagLabel } from '@/kernel/explore/explore-copy';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { formatNoteCreatedAt } from '@/kernel/i18n/note-stamp';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useHomePress } from './home-motion';
import { ShelfMark } from './shelf-mark';

interface ShelfFeedCardProps {
  card: ChannelCard;
  channelId: string;
  /**
   * Passed on to the mark. When omitted, the mark's default applies and its logo may load.
   */
  imagesActive?: boolean;
  onOpen: (card: ChannelCard) => void;
}

/** One card of a channel, as a row of Home. */
export function ShelfFeedCard({ card, channelId, imagesActive, onOpen }: ShelfFeedCardProps) {
  // play picks the sign: an accent-coloured play icon when true, otherwise a muted chevron.
  const { title, body, cover, play = false } = card;
  // The tag is also part of the card's label: 'Rain' with the tag 'Music' becomes 'Rain, Music'.
  // An empty tag is filtered out there, so no comma is left behind.
  const tag = exploreTagLabel(useLocale(), card.tag);
  const colors = useColors();
  // The animated style goes to the wrapper and the other press props to the card inside, where the
  // explicit props that follow the spread take precedence.
  const { style: give, ...press } = useHomePress();
  // An empty stamp drops the clock along with the text, so no icon stands alone.
  const stamp = formatNoteCreatedAt(card.createdAt);
  return (
    <Animated.View style={give}>
      <CardPress
        {...press}
        label={[title, tag].filter(Boolean).join(', ')}
        onPress={() => onOpen(card)}
        style={[styles.card, cardLook(colors, useIsDark())]}
        pressedStyle={styles.pressed}
      >
        <ShelfMark
          card={card}
          channelId={channelId}
          uri={drawableCover(cover)}
          active={imagesActive}
        />
        <View style={styles.texts}>
          <View style={[styles.line, styles.head]}>
            <AppText numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
            {tag !== '' && (
              <View style={styles.tag}>
                <FeedTag text={tag} />
              </View>
            )}
          </View>
          {stamp !== '' && (
            <View style={styles.line}>
              <AppIcon name="clock" size={10} color={colors.textMuted} />
              <AppText size="caption" tone="muted" numberOfLines={1} style={styles.stamp}>
                {stamp}
              </AppText>
            </View>
          )}
          <AppText size="caption" tone="muted" numberOfLines={1}>
            {body}
          </AppText>
        </View>
        <View style={[styles.sign, { backgroundColor: colorAlpha(colors.text, 0.06) }]}>
          <AppIcon
            name={play ? 'play' : 'chevronRight'}
            size={14}
            color={play ? colors.accent : colors.textMuted}
          />
        </View>
      </CardPress>
    </Animated.View>
  );
}

/**
 * The texts take the width that the mark and the sign leave. The sign does not shrink, so a long
 * title is cut before it can squeeze the sign, whose radius of 16 is half its side and makes it a
 * circle.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: radius.md,
  },
  pressed: { opacity: 0.85 },
  texts: { flex: 1, minWidth: 0, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Where both are long the tag takes a line of its own, and the title keeps its end.
  head: { flexWrap: 'wrap', rowGap: 3 },
  title: { flexShrink: 1, fontWeight: '600' },
  tag: { flexShrink: 0, maxWidth: '100%' },
  stamp: { flexShrink: 1, fontSize: 11 },
  sign: {
    flexShrink: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
});
