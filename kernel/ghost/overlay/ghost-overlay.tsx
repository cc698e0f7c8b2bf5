import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { GhostOverlayPort } from '@/kernel/ghost/run/run-types';
import { createPointerMoves } from './pointer-moves';

export interface GhostOverlayHandle {
  readonly overlayPort: GhostOverlayPort;
}

/** Until the layer has been measured. */
const USUAL_SIZE = { width: 360, height: 640 };
const PUCK = 32;

/** The pointer that shows what is being done in the page below. Touches go through to the page. */
export function GhostOverlay({ ref }: { ref?: Ref<GhostOverlayHandle> }) {
  const [{ values, port }] = useState(createPointerMoves);
  const [{ width, height }, setSize] = useState(USUAL_SIZE);
  useImperativeHandle(ref, () => ({ overlayPort: port }), [port]);

  const { opacity, x, y, scale, ringScale, ringOpacity } = values;
  const place = [
    { translateX: x.interpolate({ inputRange: [0, 1], outputRange: [-width / 2, width / 2] }) },
    { translateY: y.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) },
    { scale },
  ];
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      testID="ghost-overlay"
      onLayout={({ nativeEvent: { layout } }) => {
        const isNew = layout.width !== width || layout.height !== height;
        if (isNew && layout.width > 0 && layout.height > 0) {
          setSize({ width: layout.width, height: layout.height });
        }
      }}
      style={styles.layer}
    >
      <Animated.View testID="ghost-pointer" style={[styles.puck, { opacity, transform: place }]}>
        <Animated.View
          style={[styles.ring, { opacity: ringOpacity, transform: [{ scale: ringScale }] }]}
        />
        <View style={styles.glow} />
        <View style={styles.core} />
      </Animated.View>
    </View>
  );
}

const circle = { position: 'absolute', width: PUCK, height: PUCK, borderRadius: PUCK / 2 } as const;

// The colours are the pointer's own: it has to stand out from any page.
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  puck: {
    position: 'absolute',
    top: -PUCK / 2,
    // It starts in the middle, which is the same place in a layout from right to left.
    start: '50%',
    marginStart: -PUCK / 2,
    width: PUCK,
    height: PUCK,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { ...circle, borderWidth: 2, borderColor: '#38bdf8' },
  glow: {
    ...circle,
    borderWidth: 1.5,
    borderColor: 'rgba(165, 180, 252, 0.9)',
    backgroundColor: 'rgba(99, 102, 241, 0.35)',
  },
  core: {
    width: 14,
    height: 14,
    borderRadius: 7,
    backgroundColor: '#ffffff',
    boxShadow: '0 0 6px #6366f1',
  },
});
