/*
 * Draws the picture area of a feed card, whose layers depend on whether the cover can be drawn and
 * whether the card is a video. A press on the picture goes to onOpen. A still picture also gets an
 * eye button in its lower end corner that goes to onEnlarge; being a later sibling of the
 * CardPress, it lies on top and takes its own touches. No state is held here.
 */
import { StyleSheet, View } from 'react-native';
import { drawableCover } from '@/kernel/bff/discover/media-kind';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface PictureBlockProps {
  card: ChannelCard;
  isVideo: boolean;
  onOpen: () => void;
  onEnlarge: () => void;
}

export function PictureBlock({ card, isVideo, onOpen, onEnlarge }: PictureBlockProps) {
  const { enlarge } = useTexts(EXPLORE_TEXTS).row;
  const cover = drawableCover(card.cover);
  // A video without a drawable cover gets no button, because AppImage already shows its play icon
  // there and the two would stand on each other.
  const hasPlay = isVideo && cover !== undefined;
  return (
    <View style={styles.frame}>
      <CardPress muted label={card.title} onPress={onOpen} style={StyleSheet.absoluteFill}>
        <AppImage
          uri={cover}
          fill
          defer
          recyclingKey={card.id}
          // The button stands where the icon would.
          fallback={hasPlay ? <View /> : undefined}
          fallbackIcon={isVideo ? 'play' : 'photo'}
          glyph={28}
        />
        {hasPlay && (
          <View style={styles.play}>
            <AppIcon name="play" size={18} color="#fff" />
          </View>
        )}
      </CardPress>
      {cover && !isVideo && (
        <Touchable label={enlarge} onPress={onEnlarge} style={styles.enlarge}>
          <AppIcon name="eye" size={13} color="#fff" />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The button's corner is placed at 50% of the frame, and margins of -24, half of 48, bring its
 * middle there.
 */
const PLAY = 48;
const SHADE = 'rgba(0, 0, 0, 0.55)';

const styles = StyleSheet.create({
  frame: { height: 200, borderRadius: radius.sm, overflow: 'hidden' },
  play: {
    position: 'absolute',
    top: '50%',
    start: '50%',
    width: PLAY,
    height: PLAY,
    marginTop: -PLAY / 2,
    marginStart: -PLAY / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PLAY / 2,
    backgroundColor: SHADE,
  },
  enlarge: {
    position: 'absolute',
    bottom: space.sm,
    end: space.sm,
    width: 36,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: SHADE,
  },
});
