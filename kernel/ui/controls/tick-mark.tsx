/*
 * Draws a tick box, filled with a check when on and faintly tinted when off.
 */
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

/** The box alone. Whoever can tick it puts it into a `Touchable` of the role "checkbox". */
export function TickMark({ on, size = 26 }: { on: boolean; size?: number }) {
  // The default suits a box that stands alone; `NoteSwitch` asks for 16.
  const { accentSoft, textMuted } = useColors();
  // Both states set fill and border, so the box keeps its size when ticked.
  const paint = on
    ? { backgroundColor: accentSoft, borderColor: accentSoft }
    : { backgroundColor: colorAlpha(textMuted, 0.06), borderColor: colorAlpha(textMuted, 0.6) };
  // Everything scales with `size`: at 24 the corners are 8 and the check 12.
  return (
    <View style={[styles.box, paint, { width: size, height: size, borderRadius: size / 3 }]}>
      {on && <AppIcon name="check" size={size / 2} color="#fff" />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1.5 },
});
