/*
 * Paints the upper part of a poster in layers: the picture or a round glyph badge, a shade along
 * the bottom, then the hot word and the tag chip. The caller hands over final words, an icon and a
 * colour; the only choices made here are whether there is a cover and whether there is a hot word.
 * One colour ties the glyph, its ring and the chip together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppImage } from '@/kernel/ui/images/app-image';
import type { ImageHashes } from '@/kernel/ui/images/image-presets';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { orbFill } from '@/kernel/ui/theme/palette';
import { radius } from '@/kernel/ui/theme/tokens';

interface PosterCoverProps extends ImageHashes {
  icon: AppIconName;
  color: string;
  tag: string;
  /**
   * Undefined or empty draws no badge. Spaces alone would draw an empty one, so the caller trims
   * first.
   */
  hot?: string;
  /**
   * Tested only for being non-empty: a string of spaces would be taken for an address.
   */
  cover?: string;
}

export function PosterCover({
  icon,
  color,
  tag,
  hot,
  cover,
  thumbhash,
  blurhash,
}: PosterCoverProps) {
  // The order of the children is the order of painting: the shade must follow the picture to
  // darken it, and the chips must follow the shade to stay clear of it.
  return (
    <View style={styles.cover}>
      {cover ? (
        <AppImage
          fill
          uri={cover}
          defer
          priority="low"
          backgroundColor={BACKDROP}
          // The same mark as without a cover, so that nothing moves until the picture is there.
          fallback={<GlyphBadge icon={icon} color={color} size={26} />}
          thumbhash={thumbhash}
          blurhash={blurhash}
        />
      ) : (
        <GlyphBadge icon={icon} color={color} size={28} />
      )}
      <LinearGradient colors={SHADE} style={styles.shade} />
      {hot ? (
        <View style={styles.hot}>
          <AppText
            size="caption"
            numberOfLines={1}
            maxFontSizeMultiplier={1.3}
            style={styles.hotText}
          >
            {hot}
          </AppText>
        </View>
      ) : null}
      <View style={[styles.tag, { borderColor: colorAlpha(color, 0.45) }]}>
        <AppIcon name={icon} size={10} color={color} />
        <AppText numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.tagText}>
          {tag}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The size is that of the glyph alone; the ring around it stays 48 wide.
 */
function GlyphBadge({ icon, color, size }: { icon: AppIconName; color: string; size: number }) {
  return (
    <View style={[styles.badge, { borderColor: colorAlpha(color, 0.35) }]}>
      <AppIcon name={icon} size={size} color={color} />
    </View>
  );
}

/**
 * Behind the picture as well as the whole cover, so the ground keeps its colour while a picture
 * loads.
 */
const BACKDROP = '#0F172A';
/**
 * From clear at the top to 60% black at the bottom. The shade is 40 high in a cover of 108, so it
 * begins 68 from the top, behind the chip.
 */
const SHADE = ['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)'] as const;

const styles = StyleSheet.create({
  cover: {
    height: 108,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKDROP,
    overflow: 'hidden',
  },
  badge: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.08)',
  },
  shade: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    height: 40,
    pointerEvents: 'none',
  },
  hot: {
    position: 'absolute',
    top: 6,
    end: 6,
    maxWidth: '90%',
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 5,
    // The rose of the palette is too light for white words.
    backgroundColor: orbFill.news,
  },
  hotText: { color: '#ffffff', fontWeight: '800' },
  tag: {
    position: 'absolute',
    bottom: 6,
    start: 6,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: radius.pill,
    borderWidth: 0.5,
    backgroundColor: 'rgba(0,0,0,0.65)',
  },
  tagText: { flexShrink: 1, color: '#ffffff', fontSize: 10, fontWeight: '700' },
});
