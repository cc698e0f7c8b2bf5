/*
 * Draws a round button that shows a microphone when idle and a stop square while recording. The
 * recording flag picks tint, label, haptic and symbol together, and also starts the motion of the
 * ring. The orb does not record anything itself: a press only calls the parent.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useBreathMotion } from '@/kernel/ui/motion/ambient-motion';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { cyan, rose } from '@/kernel/ui/theme/palette';

interface VoiceOrbProps {
  recording: boolean;
  onToggle: () => void;
}

const PULSE_MS = 1200;

/** Begins and ends a recording; a ring swells around it meanwhile. */
export function VoiceOrb({ recording, onToggle }: VoiceOrbProps) {
  const { voice } = useTexts(VOICE_TEXTS);
  // A hook must run on every render, so the flag is passed in rather than wrapped around the call.
  const pulse = useBreathMotion(recording, PULSE_MS);
  const tint = recording ? rose : cyan;
  // Maps the one pulse to any range, which keeps opacity and scale in step: at 0.5 the ring has
  // opacity 0.25 and scale 1.1.
  const swell = (from: number, to: number) =>
    pulse.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  return (
    <View style={styles.place}>
      {recording && (
        <Animated.View
          style={[
            styles.ring,
            {
              backgroundColor: tint,
              opacity: swell(0.15, 0.35),
              transform: [{ scale: swell(1.04, 1.16) }],
            },
          ]}
        />
      )}
      <Touchable
        label={recording ? voice.tapToStop : voice.tapToRecord}
        feedback={recording ? 'success' : 'light'}
        onPress={onToggle}
        style={[styles.orb, { borderColor: tint, backgroundColor: colorAlpha(tint, 0.18) }]}
      >
        {recording ? (
          <View style={[styles.stop, { backgroundColor: tint }]} />
        ) : (
          <AppIcon name="mic" color={tint} size={24} />
        )}
      </Touchable>
    </View>
  );
}

/**
 * Ring and button share this size. At scale 1.16 the ring is about 74 wide, 5 more on each side,
 * which the margin of 8 takes up.
 */
const SIZE = 64;
const round = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 };

/**
 * The ring lies outside the layout and is drawn before the button, so it stays behind it, and it
 * lets touches through.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', margin: 8 },
  ring: { ...round, position: 'absolute', pointerEvents: 'none' },
  orb: { ...round, alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  stop: { width: 20, height: 20, borderRadius: 5 },
});
