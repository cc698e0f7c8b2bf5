/*
 * Paints the backdrop in order of depth: the base color, the lights of the mood, the stars and
 * last the fade, which therefore dims the stars as well. The window's width scales the lights, and
 * awake is handed on to the lights and the stars, the two parts that move.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { WonderMood } from '@/kernel/wonder/sparks/look/mood';
import { useWonderPhase } from '@/kernel/wonder/sparks/look/use-phase';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { AuroraBlob } from './aurora-blob';
import { blobsOf } from './blobs';
import { wonderMoodColors } from './mood-colors';
import { SkyFade } from './sky-fade';
import { Stars } from './stars';

interface WonderAuroraProps {
  mood: WonderMood;
  /** While it isn't, nothing moves. */
  awake?: boolean;
}

/** The night sky behind Wonder. */
export function WonderAurora({ mood, awake = true }: WonderAuroraProps) {
  const { width } = useWindowDimensions();
  const colors = wonderMoodColors(mood, useWonderPhase());
  const { base, text, accent } = useWonderSkin();
  // Lights and colors are paired by their place in the list. The periods differ within each mood,
  // which lets them serve as keys.
  return (
    <View aria-hidden style={[styles.sky, { backgroundColor: base }]}>
      {blobsOf(mood).map((blob, at) => (
        <AuroraBlob
          key={blob.periodMs}
          blob={blob}
          color={colors[at] ?? accent}
          width={width}
          awake={awake}
        />
      ))}
      <Stars color={text} awake={awake} />
      <SkyFade base={base} />
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
