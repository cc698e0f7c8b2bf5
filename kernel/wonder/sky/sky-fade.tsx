import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { WONDER_NIGHT } from '@/kernel/nav/use-tab-path';
import { HAS_FULL_NATIVE_COMPONENTS } from '@/kernel/platform/flags';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

/** Fades the lights out towards the bottom, and at the top into the header, which always has the same color. */
export function SkyFade({ base }: { base: string }) {
  // Gradients are missing there, so plain layers are used.
  if (!HAS_FULL_NATIVE_COMPONENTS) {
    return (
      <>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: colorAlpha(base, 0.45) }]} />
        <View style={[styles.lower, { backgroundColor: colorAlpha(base, 0.75) }]} />
      </>
    );
  }
  return (
    <>
      <LinearGradient
        colors={[colorAlpha(base, 0), colorAlpha(base, 0.55), base]}
        locations={[0, 0.72, 1]}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={[WONDER_NIGHT, colorAlpha(WONDER_NIGHT, 0)]} style={styles.top} />
    </>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', left: 0, right: 0, top: 0, height: 72 },
  lower: { position: 'absolute', left: 0, right: 0, top: '40%', bottom: 0 },
});
