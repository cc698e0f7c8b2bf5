/*
 * Fills the shared HeroFrame for a sound work: a round record as emblem, and below the head a
 * strip with a play glyph, a row of bars and a fixed track text. The strip is a drawing: its bars
 * and the share of them in the accent colour are constants, and it has no press handler of its
 * own. What varies from card to card is the cover, the accent and the words of the head.
 */
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { feedPictureStart } from '@/kernel/ui/feed/feed-card-class';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { themedStyles } from '@/kernel/ui/theme/themed-styles';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { EMBLEM, HeroFrame, type HeroProps } from './hero-frame';

interface CreationAudioHeroProps extends HeroProps {
  /**
   * Address of the picture on the record. When it is missing or empty the music glyph takes its
   * place.
   */
  cover?: string;
  /** The card's place in its list. */
  index: number;
}

/** Something to listen to: its record, and a strip of sound that stands for all of them. */
export function CreationAudioHero({ cover, index, ...hero }: CreationAudioHeroProps) {
  const { accent } = hero.marks;
  const { common } = useTexts();
  const isDark = useIsDark();
  const themed = looks(useColors(), isDark);
  const ink = tagInk(accent, isDark);
  // The pin is drawn after the picture so that it lies on top, and is left out without a cover
  // because it would sit on the glyph. The title gets one line here instead of the frame's usual
  // two.
  return (
    <HeroFrame
      {...hero}
      titleLines={1}
      emblem={
        <View style={[styles.disc, { borderColor: colorAlpha(accent, 0.4) }]}>
          {cover ? (
            <AppImage
              uri={cover}
              width={PICTURE}
              height={PICTURE}
              radius={PICTURE / 2}
              fallbackIcon="music"
              defer
              {...feedPictureStart(index)}
            />
          ) : (
            <AppIcon name="music" size={20} color={accent} />
          )}
          {cover ? <View style={[styles.pin, themed.pin, { borderColor: accent }]} /> : null}
        </View>
      }
    >
      <View style={[styles.strip, themed.strip]}>
        <View style={[styles.play, { backgroundColor: colorAlpha(accent, 0.15) }]}>
          <AppIcon name="play" size={12} color={ink} />
        </View>
        <View style={styles.wave}>
          {WAVE.map((bar, at) => (
            <View
              // The bars never change.
              // biome-ignore lint/suspicious/noArrayIndexKey: they have no other name.
              key={at}
              style={[styles.bar, bar, at < HEARD ? { backgroundColor: accent } : themed.unheard]}
            />
          ))}
        </View>
        <AppText numberOfLines={1} style={[styles.track, { color: ink }]}>
          {common.audioHiFiTrack}
        </AppText>
      </View>
    </HeroFrame>
  );
}

/**
 * The disc is 52 wide with a border of 1.5, which leaves 49 inside, so a picture of 48 keeps a
 * hairline of the dark disc around it. Half of it, 24, is the radius that makes it round.
 */
const PICTURE = 48;
const PIN = 10;
/** In percent of the strip. Made once: a style that is written into each row costs a browser more than the bar. */
const WAVE = [35, 65, 85, 45, 95, 75, 50, 80, 60, 40, 70, 90, 55, 30].map(
  (height) => StyleSheet.create({ bar: { height: `${height}%` } }).bar,
);
/**
 * How many bars take the accent: places 0 to 5 of the 14, with 6 to 13 in the muted colour. It
 * does not follow playback.
 */
const HEARD = 6;

const looks = themedStyles(({ bg, border, surface, textMuted }) => ({
  pin: { backgroundColor: bg },
  strip: { borderColor: colorAlpha(border, 0.08), backgroundColor: colorAlpha(surface, 0.6) },
  unheard: { backgroundColor: colorAlpha(textMuted, 0.25) },
}));

/**
 * Bar heights are percentages of the wave's fixed height of 20, so 95 gives 19 and 30 gives 6.
 * Without that fixed height the percentages would have nothing definite to refer to. The pin has
 * no offsets, so the disc's centring places it in the middle.
 */
const styles = StyleSheet.create({
  disc: {
    width: EMBLEM,
    height: EMBLEM,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: EMBLEM / 2,
    backgroundColor: '#0a0a0e',
  },
  pin: { position: 'absolute', width: PIN, height: PIN, borderWidth: 1.5, borderRadius: PIN / 2 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    height: 38,
    paddingHorizontal: space.sm,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  play: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  wave: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 3, height: 20 },
  bar: { flex: 1, maxWidth: 7, minHeight: 4, borderRadius: 2 },
  track: { flexShrink: 1, fontSize: 11, fontWeight: '600' },
});
