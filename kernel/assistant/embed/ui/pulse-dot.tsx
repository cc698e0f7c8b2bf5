/*
 * Draws a small round dot inside a paler halo of the same tint, with no motion of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useAssistantColors } from '@/kernel/assistant/kit/providers/theme';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

/** Says that something is on. */
export function AppPulseDot({ color, on = true }: { color?: string; on?: boolean }) {
  const { accent, textMuted } = useAssistantColors();
  // When off, a colour given by the caller is ignored and the muted text colour is used.
  const tint = on ? (color ?? accent) : textMuted;
  return (
    <View style={[styles.halo, { backgroundColor: colorAlpha(tint, 0.12) }]}>
      <View style={[styles.dot, { backgroundColor: tint }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  halo: {
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
