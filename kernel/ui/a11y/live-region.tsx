import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * What comes or changes inside is read out. Keep it mounted while it is empty: a screen reader hears only what
 * arrives in a region that was there before.
 */
export function LiveRegion({ children }: { children?: ReactNode }) {
  return (
    <View
      accessibilityLiveRegion="polite"
      // Android would merge a view without a look into its parent, and the region with it.
      collapsable={false}
      style={!children && styles.empty}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Out of the row or column around it, which would leave a gap for it.
  empty: { position: 'absolute' },
});
