/*
 * Draws one light of the sky: its Blob gives the place, size and brightness, and a single drift
 * value moves it.
 */
import { Animated, StyleSheet } from 'react-native';
import { useDriftMotion } from '@/kernel/ui/motion/ambient-motion';
import { SoftLight } from '@/kernel/ui/visuals/soft-light';
import type { Blob } from './blobs';

interface AuroraBlobProps {
  blob: Blob;
  color: string;
  /** The width of the window. */
  width: number;
  awake: boolean;
}

/** The highest brightness at which pale text in front can still be read. */
const READABLE = 0.8;

export function AuroraBlob({ blob, color, width, awake }: AuroraBlobProps) {
  const drift = useDriftMotion(blob.periodMs, awake);
  // Both directions follow the same value between 0 and 1, so the light moves along a straight
  // line: with driftX 18 and driftY 12 it goes from its place to 18 across and 12 down.
  const by = (distance: number) =>
    drift.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
  const place = {
    left: blob.left,
    top: blob.top,
    transform: [{ translateX: by(blob.driftX) }, { translateY: by(blob.driftY) }],
  };
  return (
    <Animated.View style={[styles.blob, place]}>
      <SoftLight
        color={color}
        size={Math.round(width * blob.span)}
        strength={blob.strength * READABLE}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ blob: { position: 'absolute' } });
