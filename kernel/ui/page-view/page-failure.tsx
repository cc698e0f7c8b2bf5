/*
 * Fills its parent with the theme's background and centres a muted text in it.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/** Stands where a page would be. */
export function PageFailure({ text }: { text: string }) {
  return (
    <View style={[styles.place, { backgroundColor: useColors().bg }]}>
      <AppText size="caption" tone="muted" style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * The absolute fill takes it out of the parent's layout, so it neither moves its siblings nor is
 * moved by them.
 */
const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.xxl,
  },
  text: { textAlign: 'center' },
});
