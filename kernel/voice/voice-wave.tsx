/*
 * Draws a strip of bars that sways while the device listens. A timer advances frame, and barHeight
 * turns it into heights; when inactive, the bars shrink and fade.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { cyan, mint } from '@/kernel/ui/theme/palette';

/**
 * Places 4 to 13 are cyan, with four mint bars on either side.
 */
const BARS = [8, 14, 22, 34, 42, 28, 48, 36, 52, 40, 46, 30, 38, 24, 18, 12, 16, 10].map(
  (base, place) => ({ base, place, color: place >= 4 && place <= 13 ? cyan : mint }),
);
const FRAMES = 100;
const FRAME_MS = 70;

/** Says that the device listens; it does not follow the voice. */
export function VoiceWave({ active }: { active: boolean }) {
  const [frame, setFrame] = useState(0);
  // The hook stands first because && would skip it while inactive, and React needs the same hooks
  // on every render.
  const moving = !useReducedMotion() && active;

  useEffect(() => {
    if (!moving) return;
    const timer = setInterval(() => setFrame((last) => (last + 1) % FRAMES), FRAME_MS);
    return () => clearInterval(timer);
  }, [moving]);

  return (
    <View style={[styles.strip, !active && styles.still]}>
      {BARS.map(({ base, place, color }) => (
        <View
          key={place}
          style={[
            styles.bar,
            {
              backgroundColor: color,
              height: active ? barHeight(base, place, frame) : Math.max(4, Math.round(base * 0.25)),
            },
          ]}
        />
      ))}
    </View>
  );
}

/**
 * The place shifts the phase, so neighbours move out of step. Base 8 at place 0, frame 0 gives 4.4
 * + 0, rounded to 4 and raised to 6; base 52 could reach 58 and is cut to 56.
 */
function barHeight(base: number, place: number, frame: number): number {
  const swell = base * (0.45 * Math.sin(0.35 * frame + 0.45 * place) + 0.55);
  const ripple = 6 * Math.sin(0.8 * frame + 0.7 * place);
  return Math.min(56, Math.max(6, Math.round(swell + ripple)));
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    height: 64,
    opacity: 0.9,
  },
  still: { opacity: 0.4 },
  bar: { width: 5, borderRadius: 3 },
});
