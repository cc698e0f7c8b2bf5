/*
 * Plays one recording and shows its position as a clock and as a bar. A press only asks the sound
 * to play or pause; the sound's own events then set the state that is drawn, so the button follows
 * what the sound reports. The sound lives as long as the bar shows the same address, and is
 * released after that.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatClockDuration } from '@/kernel/i18n/clock-format';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { useTexts } from '@/kernel/i18n/use-texts';
import { createHostAudio, type HostAudio } from '@/kernel/platform/host-audio';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { mint } from '@/kernel/ui/theme/palette';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface VoicePlayerBarProps {
  /** Another recording is another bar: give it a key of its own. */
  audioUri: string;
  /** As it was counted; the file may be a little longer. */
  totalDurationSeconds: number;
}

export function VoicePlayerBar({ audioUri, totalDurationSeconds }: VoicePlayerBarProps) {
  const { voice } = useTexts(VOICE_TEXTS);
  const { accentSoft, border, surfaceMuted } = useColors();
  const { playing, position, toggle } = useRecording(audioUri);
  // Keeps the clock from showing more than its total: at position 5 of a counted 4 it reads "00:05
  // / 00:05".
  const total = Math.max(position, totalDurationSeconds);
  // Measured against the counted length: 2 of 4 seconds fill 50%, and 5 of 4 are held at 100%. A
  // length of 0 gives an empty bar instead of a division by zero.
  const share = totalDurationSeconds > 0 ? Math.min(1, position / totalDurationSeconds) : 0;

  return (
    <View
      style={[styles.bar, { borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.6) }]}
    >
      <Touchable
        label={playing ? voice.pauseAudio : voice.playAudio}
        onPress={toggle}
        style={[styles.button, { backgroundColor: accentSoft }]}
      >
        <AppIcon name={playing ? 'pause' : 'play'} color="#FFFFFF" size={15} />
      </Touchable>
      <View style={styles.column}>
        <View style={styles.line}>
          <AppIcon name="star" color={mint} size={11} />
          <AppText size="caption" numberOfLines={1} style={styles.name}>
            {voice.recordedAudio}
          </AppText>
          <AppText size="caption" tone="muted" style={styles.clock}>
            {`${formatClockDuration(position)} / ${formatClockDuration(total)}`}
          </AppText>
        </View>
        <View style={[styles.track, { backgroundColor: border }]}>
          <View style={[styles.fill, { width: `${Math.round(100 * share)}%` }]} />
        </View>
      </View>
    </View>
  );
}

/**
 * Ties one sound to the component. Playing and position are not set back when the address changes,
 * which is why another recording needs a key of its own.
 */
function useRecording(audioUri: string) {
  const [playing, setPlaying] = useState(false);
  const [position, setPosition] = useState(0);
  // A ref, since toggle needs the sound but nothing that is drawn depends on it.
  const held = useRef<HostAudio | null>(null);

  useEffect(() => {
    const sound = createHostAudio(audioUri);
    held.current = sound;
    // Makes the listener for either event; both also read the time, so the position is right at a
    // pause too.
    const follow = (isPlaying: boolean) => () => {
      setPlaying(isPlaying);
      // Whole seconds are all that the clock shows, and an equal number causes no new drawing.
      // Without a sound it stays 0.
      setPosition(Math.floor(sound?.currentTime ?? 0));
    };
    sound?.addEventListener('play', follow(true));
    sound?.addEventListener('pause', follow(false));
    // Touches the position alone; playing is cleared by the pause event.
    sound?.addEventListener('ended', () => setPosition(0));
    // Runs when the bar goes away or before another address is loaded, so no sound outlives its
    // bar.
    return () => sound?.release();
  }, [audioUri]);

  // Decides by the last reported state. Without a sound a press does nothing, and the answer of
  // play is not waited for.
  function toggle(): void {
    if (playing) held.current?.pause();
    else void held.current?.play();
  }

  return { playing, position, toggle };
}

/**
 * The automatic margin after the name pushes the clock to the far end, and digits of equal width
 * keep it from jittering. The track cuts off whatever would stick out of its round ends.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.sm,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  column: { flex: 1, minWidth: 0, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  name: { flexShrink: 1, marginEnd: 'auto', fontWeight: '600' },
  clock: { fontVariant: ['tabular-nums'] },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: 4, borderRadius: 2, backgroundColor: mint },
});
