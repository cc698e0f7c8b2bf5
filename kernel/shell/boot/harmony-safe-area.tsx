/*
 * Supplies the two safe-area contexts from plain values, so that the library's hooks work without
 * its native provider. The insets are fixed; the frame takes the window's size.
 */
import { type ReactNode, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import {
  type Metrics,
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
} from 'react-native-safe-area-context';

/** For where the platform tells neither insets nor frame. */
export const FALLBACK_METRICS: Metrics = {
  insets: { top: 38, bottom: 24, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
};

/** The safe-area provider is a native view that HarmonyOS lacks. */
export function HarmonySafeAreaShim({ children }: { children: ReactNode }) {
  // Passed as a function, so the window is read at the first draw only.
  const [frame] = useState(readFrame);
  return (
    <SafeAreaFrameContext value={frame}>
      <SafeAreaInsetsContext value={FALLBACK_METRICS.insets}>
        <View style={styles.fill}>{children}</View>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}

function readFrame(): Metrics['frame'] {
  const { frame } = FALLBACK_METRICS;
  const { width, height } = Dimensions.get('window');
  // `||` and not `??`, for a size of 0 must fall back too: 0 by 800 becomes 390 by 800.
  return { ...frame, width: width || frame.width, height: height || frame.height };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
