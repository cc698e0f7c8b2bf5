import { StyleSheet, View } from 'react-native';
import { SoftLight } from '@/kernel/ui/visuals/soft-light';

interface WonderMarkGlowProps {
  color: string;
  size: number;
  place?: 'top' | 'bottom';
}

/** A light in the corner of a card, which has to clip it. */
export function WonderMarkGlow({ color, size, place = 'top' }: WonderMarkGlowProps) {
  // Brightest in the very corner, where no words stand.
  const across = size * 1.25;
  const beyond = -across / 2;
  return (
    <View style={styles.layer}>
      <View style={[styles.light, { end: beyond, [place]: beyond }]}>
        <SoftLight color={color} size={across} strength={0.5} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  light: { position: 'absolute' },
});
