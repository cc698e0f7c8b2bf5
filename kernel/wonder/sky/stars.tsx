/*
 * Draws a fixed set of stars in two layers that twinkle against each other. One drift value drives
 * both, so only two opacities are animated, not one for each star.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useDriftMotion } from '@/kernel/ui/motion/ambient-motion';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

/** From the left and from the top in percent, and the size. */
const STARS = [
  [8, 16, 1.6],
  [23, 9, 2],
  [37, 26, 1.4],
  [52, 12, 1.8],
  [67, 30, 1.4],
  [79, 15, 2],
  [91, 24, 1.6],
  [14, 44, 1.4],
  [31, 58, 1.8],
  [46, 41, 1.4],
  [61, 62, 1.6],
  [74, 47, 1.4],
  [88, 66, 1.8],
  [19, 74, 1.4],
  [55, 82, 1.6],
  [83, 87, 1.4],
] as const;

/** Every second star pales while the others brighten. */
const LAYERS = [
  [0.18, 0.55],
  [0.5, 0.16],
] as const;

const PERIOD_MS = 6400;

export function Stars({ color, awake }: { color: string; awake: boolean }) {
  const twinkle = useDriftMotion(PERIOD_MS, awake);
  const backgroundColor = colorAlpha(color, 0.7);
  // The place in the list decides the layer: stars 0, 2 and 4 go from 0.18 to 0.55 while stars 1,
  // 3 and 5 go from 0.5 to 0.16.
  return LAYERS.map(([from, to], layer) => {
    const opacity = twinkle.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
    return (
      <Animated.View key={from} style={[StyleSheet.absoluteFill, { opacity }]}>
        {STARS.filter((_, at) => at % 2 === layer).map(([left, top, size]) => {
          // The distance from the left is also the key, so no two stars of a layer may share it.
          const place = { left: `${left}%`, top: `${top}%`, width: size, height: size } as const;
          return <View key={left} style={[styles.star, place, { backgroundColor }]} />;
        })}
      </Animated.View>
    );
  });
}

const styles = StyleSheet.create({ star: { position: 'absolute', borderRadius: 2 } });
