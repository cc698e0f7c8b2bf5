import { StyleSheet, View } from 'react-native';
import { Ring } from '@/kernel/ui/progress/ring';
import { AppText } from '@/kernel/ui/text/app-text';

interface ProgressCircleProps {
  /** From 0 to 1. */
  progress: number;
  color: string;
  trackColor: string;
  size?: number;
}

/** The ring is never quite empty: whoever waits sees that something has begun. The number tells the truth. */
export function ProgressCircle({ progress, color, trackColor, size = 44 }: ProgressCircleProps) {
  const percent = Math.round(Math.min(1, Math.max(0, progress)) * 100);
  return (
    <View style={[styles.centred, { width: size, height: size }]}>
      <Ring
        size={size}
        strokeWidth={3.5}
        fraction={Math.min(1, Math.max(0.05, progress))}
        color={color}
        trackColor={trackColor}
      />
      <View style={[StyleSheet.absoluteFill, styles.centred]}>
        {/* The ring does not grow with the system's text size, so its number may only a little. */}
        <AppText tone="accent" numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.value}>
          {`${percent}%`}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  value: { fontSize: 10, fontWeight: '700' },
});
