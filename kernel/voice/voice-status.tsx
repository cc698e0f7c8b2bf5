/*
 * Shows a badge with a coloured dot, a word for the state and, while recording, the running time.
 * All of it follows from the props: recording picks colour and word, and without a recording or a
 * text the badge turns invisible but keeps its place.
 */
import { StyleSheet, View } from 'react-native';
import { formatClockDuration } from '@/kernel/i18n/clock-format';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { useTexts } from '@/kernel/i18n/use-texts';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { mint, rose } from '@/kernel/ui/theme/palette';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface VoiceStatusProps {
  recording: boolean;
  /**
   * Shown only while recording.
   */
  seconds: number;
  /** There is recognized or typed text to use. */
  heard: boolean;
}

/** Whether it records, and for how long. */
export function VoiceStatus({ recording, seconds, heard }: VoiceStatusProps) {
  const { voice } = useTexts(VOICE_TEXTS);
  // One tint serves the dot, the fill at 0.16 and the border at 0.5, so they change together.
  const tint = recording ? rose : mint;
  // Keeps its space when empty, so that nothing moves when somebody begins to type.
  const isBlank = !recording && !heard;
  // The clock stands outside the LiveRegion, so the region's text changes with the state and not
  // with each second. The blank badge is hidden from screen readers too, as opacity alone would
  // not do that.
  return (
    <View
      aria-hidden={isBlank}
      style={[
        styles.badge,
        isBlank && styles.blank,
        { backgroundColor: colorAlpha(tint, 0.16), borderColor: colorAlpha(tint, 0.5) },
      ]}
    >
      <View style={[styles.dot, { backgroundColor: tint }]} />
      <LiveRegion>
        <AppText size="caption" style={styles.words}>
          {recording ? voice.recording : voice.transcribed}
        </AppText>
      </LiveRegion>
      {recording && (
        <AppText size="caption" style={[styles.words, styles.clock]}>
          {formatClockDuration(seconds)}
        </AppText>
      )}
    </View>
  );
}

/**
 * Digits of equal width keep the clock from shifting as it counts.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: space.sm,
    maxWidth: '100%',
    paddingHorizontal: space.md,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  blank: { opacity: 0 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  words: { fontWeight: '600' },
  clock: { fontVariant: ['tabular-nums'] },
});
