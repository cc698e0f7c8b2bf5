/*
 * Draws an icon in a tinted, bordered disc, deriving fill, border and icon colour from the one
 * colour that belongs to the tone.
 */
import { StyleSheet, View } from 'react-native';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { sparkToneColor } from '@/kernel/wonder/sparks/spark-tone';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';

interface SparkOrbProps extends Pick<WonderSpark, 'icon' | 'tone'> {
  size: number;
}

/** The icon of an idea in its colour. */
export function SparkOrb({ icon, tone, size }: SparkOrbProps) {
  const isDark = useIsDark();
  const color = sparkToneColor(tone, isDark);
  // Fill and border are thinned from the same colour, a little stronger in the dark.
  const look = {
    width: size,
    height: size,
    backgroundColor: colorAlpha(color, isDark ? 0.14 : 0.1),
    borderColor: colorAlpha(color, isDark ? 0.3 : 0.22),
  };
  // The icon grows with the disc and is rounded to whole units: a size of 36 gives 16.2, so 16.
  return (
    <View style={[styles.orb, look]}>
      <AppIcon name={icon} size={Math.round(size * 0.45)} color={tagInk(color, isDark)} />
    </View>
  );
}

const styles = StyleSheet.create({
  orb: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: radius.pill,
  },
});
