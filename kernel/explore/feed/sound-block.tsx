/*
 * Draws a feed card that is about sound: a round picture like a record, the title over a moving
 * wave, and a button that plays or pauses. The card's one cover field feeds both sides, since it
 * may be the address of a sound or of a picture. The playing state from useSound drives the wave,
 * the button's icon and its selected mark, while a press on the rest of the block opens the work.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { drawableCover, mediaKindOf } from '@/kernel/bff/discover/media-kind';
import { useSound } from '@/kernel/creation/preview/use-sound';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useAudioWave } from './audio-wave';

interface SoundBlockProps {
  card: ChannelCard;
  onOpen: () => void;
}

export function SoundBlock({ card: { id, title, cover }, onOpen }: SoundBlockProps) {
  const { audioLabel } = useTexts(EXPLORE_TEXTS).detail;
  const { accent, accentSoft, surfaceMuted, bg } = useColors();
  // The cover counts as something to play only when its kind is sound. With any other cover, url
  // stays undefined and the button falls back to onOpen.
  const url = mediaKindOf(cover) === 'sound' ? cover : undefined;
  const picture = drawableCover(cover);
  // Holds the address that failed, not a mere yes or no. When the block is given another card, the
  // new picture differs from the lost one, so the hole comes back without a reset.
  const [lostPicture, setLostPicture] = useState<string>();
  // Hooks have to run in the same order on each render, so this one is called even without a
  // sound; toggle is then not wired to the button.
  const { playing, toggle } = useSound(url ?? '');
  // Each number is a bar's height in percent of the wave's 14, so 50 draws a bar 7 high. The count
  // of bars is the length of this list.
  const wave = useAudioWave(playing);

  /** If the card has no sound, a press opens the work instead. */
  const play = url ? toggle : onOpen;

  return (
    <View style={[styles.block, { backgroundColor: colorAlpha(surfaceMuted, 0.8) }]}>
      <CardPress muted label={title} onPress={onOpen} style={styles.area}>
        <View style={styles.disc}>
          <AppImage
            uri={picture}
            width={DISC}
            height={DISC}
            radius={DISC / 2}
            recyclingKey={id}
            fallbackIcon="music"
            onError={() => setLostPicture(picture)}
          />
          {/* Only over a picture: without one, the hole would cover the icon. */}
          {picture && picture !== lostPicture && (
            <View style={[styles.hole, { backgroundColor: bg }]} />
          )}
        </View>
        <View style={styles.texts}>
          <AppText size="caption" numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          <View style={styles.wave}>
            {wave.map((height, bar) => (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
                key={bar}
                style={[styles.bar, { height: `${height}%`, backgroundColor: accent }]}
              />
            ))}
          </View>
        </View>
      </CardPress>
      <Touchable
        label={audioLabel}
        selected={playing}
        onPress={play}
        style={[styles.play, { backgroundColor: accentSoft }]}
      >
        <AppIcon name={playing ? 'pause' : 'play'} size={12} color="#fff" />
      </Touchable>
    </View>
  );
}

/**
 * Used for the picture and for the box around it. The hole has no offsets of its own and is
 * centred by that box's alignment, so the two sizes must stay equal.
 */
const DISC = 42;

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: radius.sm,
  },
  area: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: space.md },
  disc: { width: DISC, height: DISC, alignItems: 'center', justifyContent: 'center' },
  hole: { position: 'absolute', width: 10, height: 10, borderRadius: radius.pill },
  texts: { flex: 1, minWidth: 0, gap: 6 },
  title: { fontWeight: '700' },
  wave: { height: 14, flexDirection: 'row', alignItems: 'center', gap: 2.5 },
  bar: { width: 2.5, borderRadius: radius.pill },
  play: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
