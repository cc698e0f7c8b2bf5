/*
 * Draws the square at the side of a feed card: a picture, a glyph or a ring of progress. The class
 * of the card picks the corner radius, frame and ground from tables that share its keys, so a new
 * class needs an entry in each. The placeholder stands in where no cover is loaded and also serves
 * as the picture's fallback. The play badge is drawn last, over either of them.
 */
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { themedStyles } from '@/kernel/ui/theme/themed-styles';
import { FEED_GLYPHS, type FeedClass, feedPictureStart } from './feed-card-class';
import { ProgressCircle } from './progress-circle';

interface FeedThumbnailProps {
  feedClass: FeedClass;
  cover?: string;
  /**
   * Counts for audio alone: a video has its badge without it, and the other classes have none even
   * with it.
   */
  play: boolean;
  /** The card's place in its list. */
  index: number;
}

/** An article shows its sheet of paper and never loads a cover; a plain card without one shows nothing here. */
export function FeedThumbnail({ feedClass, cover, play, index }: FeedThumbnailProps) {
  const colors = useColors();
  const isDark = useIsDark();
  // Stays below the hooks, which React needs to run in the same order on each render. An empty
  // cover counts as none.
  if (feedClass === 'plain' && !cover) return null;
  const playable = feedClass === 'video' || (feedClass === 'audio' && play);
  const placeholder = (
    <View style={[styles.fill, SHAPES[feedClass], grounds(colors, isDark)[feedClass]]}>
      {/* The play badge would cover the middle of it and leave its tips. */}
      {!playable && (
        <AppIcon
          name={FEED_GLYPHS[feedClass]}
          size={feedClass === 'audio' ? 20 : 22}
          color={colors.accent}
        />
      )}
    </View>
  );
  // The box clips what it holds to its rounded corners, and the badge comes after the picture so
  // that it lies on top.
  return (
    <View style={[styles.box, SHAPES[feedClass], frames(colors, isDark)[feedClass]]}>
      {cover && feedClass !== 'article' ? (
        <AppImage
          uri={cover}
          width={SIDE}
          height={SIDE}
          radius={SHAPES[feedClass].borderRadius}
          backgroundColor="transparent"
          fallback={placeholder}
          transitionMs={200}
          defer
          {...feedPictureStart(index)}
        />
      ) : (
        placeholder
      )}
      {playable && (
        <View style={[styles.play, marks(colors, isDark).play]}>
          <AppIcon name="play" size={11} color="#fff" />
        </View>
      )}
    </View>
  );
}

/**
 * The progress goes on as it is, since ProgressCircle limits it to 0 to 1 itself. Its ring of 44
 * leaves 4.5 free on each side within the border: (56 - 2 × 1.5 - 44) / 2.
 */
export function BusyThumbnail({ progress }: { progress: number }) {
  const colors = useColors();
  const { accent } = colors;
  return (
    <View style={[styles.box, styles.busy, marks(colors, useIsDark()).busy]}>
      <ProgressCircle progress={progress} color={accent} trackColor={colorAlpha(accent, 0.18)} />
    </View>
  );
}

/**
 * Has to stand above SHAPES and the styles, which read it as the module loads. The components
 * above read it only when they render.
 */
const SIDE = 56;
const BADGE = 22;

/**
 * Frame, placeholder and picture take their radius from here, so their corners agree. Audio gets
 * 56 / 2 = 28, a full circle.
 */
const SHAPES = StyleSheet.create({
  app: { borderRadius: 14 },
  audio: { borderRadius: SIDE / 2 },
  video: { borderRadius: 12 },
  article: { borderRadius: 12 },
  plain: { borderRadius: 12 },
});

const frames = themedStyles(({ accent, surface }) => ({
  app: {
    borderWidth: 1.5,
    borderColor: colorAlpha(accent, 0.35),
    backgroundColor: colorAlpha(surface, 0.95),
  },
  audio: {},
  video: {},
  article: {
    borderWidth: 1,
    borderColor: colorAlpha(accent, 0.25),
    backgroundColor: colorAlpha(accent, 0.08),
  },
  plain: {},
}));

/** Behind the glyph, while or because there is no picture. */
const grounds = themedStyles(({ accent, bg }) => ({
  app: { backgroundColor: colorAlpha(accent, 0.12) },
  audio: { borderWidth: 1.5, borderColor: colorAlpha(accent, 0.35), backgroundColor: '#0a0a0e' },
  // The colour of the page: on a light card that of a surface would not be seen.
  video: { backgroundColor: bg },
  article: {},
  plain: { backgroundColor: bg },
}));

const marks = themedStyles(({ accent, surface }) => ({
  play: { backgroundColor: colorAlpha(accent, 0.92) },
  busy: { borderColor: colorAlpha(accent, 0.4), backgroundColor: colorAlpha(surface, 0.95) },
}));

/**
 * The badge sits (56 - 22) / 2 = 17 from the top and the start. That is the middle only because
 * the frames of audio and video have no border: an absolute position counts from inside the
 * border, which would push the badge off centre.
 */
const styles = StyleSheet.create({
  box: {
    flexShrink: 0,
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  busy: { borderRadius: 14, borderWidth: 1.5 },
  fill: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  play: {
    position: 'absolute',
    top: (SIDE - BADGE) / 2,
    start: (SIDE - BADGE) / 2,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
