import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import type { ColorSet } from '@/kernel/ui/theme/color-sets';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { FEED_GLYPHS, type FeedClass, feedPictureStart } from './feed-card-class';
import { ProgressCircle } from './progress-circle';

interface FeedThumbnailProps {
  feedClass: FeedClass;
  cover?: string;
  play: boolean;
  /** The card's place in its list. */
  index: number;
}

/** An article shows its sheet of paper and never loads a cover; a plain card without one shows nothing here. */
export function FeedThumbnail({ feedClass, cover, play, index }: FeedThumbnailProps) {
  const colors = useColors();
  if (feedClass === 'plain' && !cover) return null;
  const { frame, ground, radius } = thumbnailLook(feedClass, colors);
  const playable = feedClass === 'video' || (feedClass === 'audio' && play);
  const placeholder = (
    <View style={[styles.fill, { borderRadius: radius }, ground]}>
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
  return (
    <View style={[styles.box, { borderRadius: radius }, frame]}>
      {cover && feedClass !== 'article' ? (
        <AppImage
          uri={cover}
          width={SIDE}
          height={SIDE}
          radius={radius}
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
        <Overlay>
          <View style={[styles.play, { backgroundColor: colorAlpha(colors.accent, 0.92) }]}>
            <AppIcon name="play" size={11} color="#fff" />
          </View>
        </Overlay>
      )}
    </View>
  );
}

export function BusyThumbnail({ progress }: { progress: number }) {
  const { accent, surface } = useColors();
  return (
    <View
      style={[
        styles.box,
        styles.busy,
        { borderColor: colorAlpha(accent, 0.4), backgroundColor: colorAlpha(surface, 0.95) },
      ]}
    >
      <ProgressCircle progress={progress} color={accent} trackColor={colorAlpha(accent, 0.18)} />
    </View>
  );
}

function Overlay({ children }: { children: ReactNode }) {
  return <View style={[StyleSheet.absoluteFill, styles.overlay]}>{children}</View>;
}

interface ThumbnailLook {
  frame: ViewStyle;
  /** Behind the glyph, while or because there is no picture. */
  ground: ViewStyle;
  radius: number;
}

function thumbnailLook(feedClass: FeedClass, { accent, bg, surface }: ColorSet): ThumbnailLook {
  const edge = (width: number, alpha: number): ViewStyle => ({
    borderWidth: width,
    borderColor: colorAlpha(accent, alpha),
  });
  switch (feedClass) {
    case 'app':
      return {
        frame: { ...edge(1.5, 0.35), backgroundColor: colorAlpha(surface, 0.95) },
        ground: { backgroundColor: colorAlpha(accent, 0.12) },
        radius: 14,
      };
    case 'audio':
      return {
        frame: {},
        ground: { ...edge(1.5, 0.35), backgroundColor: '#0a0a0e' },
        radius: SIDE / 2,
      };
    case 'article':
      return {
        frame: { ...edge(1, 0.25), backgroundColor: colorAlpha(accent, 0.08) },
        ground: {},
        radius: 12,
      };
    default:
      return {
        frame: {},
        // The colour of the page: on a light card that of a surface would not be seen.
        ground: { backgroundColor: bg },
        radius: 12,
      };
  }
}

const SIDE = 56;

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
  overlay: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  play: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
