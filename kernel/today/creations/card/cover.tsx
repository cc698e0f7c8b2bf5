/*
 * Draws a work's picture at full width with its marks on top, and picks the glyph that stands in
 * when the picture cannot be shown. The parent decides whether the work is busy and whether it can
 * be played, and the cover turns that into a darker shade or a play sign. It handles no presses
 * itself: the layers above the picture let them through to the card around it.
 */
import { StyleSheet, View } from 'react-native';
import type { WorkMediaKind } from '@/kernel/creation/works/creation-work';
import { feedPictureStart } from '@/kernel/ui/feed/feed-card-class';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppImage } from '@/kernel/ui/images/app-image';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { themedStyles } from '@/kernel/ui/theme/themed-styles';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { WorkChips, type WorkMarks, WorkMeter } from './work-marks';

interface CreationCoverProps {
  uri: string;
  marks: WorkMarks;
  mediaKind: WorkMediaKind;
  /** It can be played. */
  play: boolean;
  /**
   * Darkens the picture more, with a shade of 0.42 instead of 0.22.
   */
  busy: boolean;
  /** The card's place in its list. */
  index: number;
}

/** The picture of a work, and upon it how it stands. */
export function CreationCover({ uri, marks, mediaKind, play, busy, index }: CreationCoverProps) {
  const themed = looks(useColors(), useIsDark());
  // Order matters here, since later children lie on top: the picture, then the shade, then the
  // chips and meter, then the play sign. Putting the shade later would dim the marks as well. The
  // meter is tested for null here although WorkMeter does so too, because the disc's padding would
  // otherwise leave an empty spot.
  return (
    <View style={[styles.cover, themed.cover]}>
      <AppImage
        fill
        uri={uri}
        backgroundColor="transparent"
        fallbackIcon={creationCoverIcon(mediaKind)}
        glyph={28}
        transitionMs={250}
        defer
        {...feedPictureStart(index)}
      />
      <View style={[styles.layer, busy ? styles.busyShade : styles.shade]} />
      <View style={styles.top}>
        <WorkChips marks={marks} onMedia />
        {marks.meter !== null && (
          <View style={[styles.disc, themed.disc]}>
            <WorkMeter marks={marks} />
          </View>
        )}
      </View>
      {play && (
        <View style={styles.layer}>
          <View style={[styles.play, { backgroundColor: colorAlpha(marks.accent, 0.92) }]}>
            <AppIcon name="play" size={16} color="#0B0C10" />
          </View>
        </View>
      )}
    </View>
  );
}

/** Stands where there is no picture yet. */
export function creationCoverIcon(mediaKind: WorkMediaKind): AppIconName {
  // Text gives a document and an image a photo. Any other kind, such as video or audio, falls
  // through to the play glyph.
  if (mediaKind === 'text') return 'doc';
  return mediaKind === 'image' ? 'photo' : 'play';
}

const looks = themedStyles(({ bg, surfaceMuted }) => ({
  cover: { backgroundColor: colorAlpha(surfaceMuted, 0.95) },
  disc: { backgroundColor: colorAlpha(bg, 0.9) },
}));

/**
 * The ratio fixes the height before the picture arrives, so the list does not jump: a width of 320
 * gives a height of 180.
 */
const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden' },
  // A tap goes through to the card. A browser heeds this only in a style sheet.
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  shade: { backgroundColor: 'rgba(0,0,0,0.22)' },
  busyShade: { backgroundColor: 'rgba(0,0,0,0.42)' },
  top: {
    position: 'absolute',
    top: space.sm,
    start: space.sm,
    end: space.sm,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: space.sm,
    pointerEvents: 'none',
  },
  disc: { padding: 3, borderRadius: radius.pill },
  play: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
