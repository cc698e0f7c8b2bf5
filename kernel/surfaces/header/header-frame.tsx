import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTabPath } from '@/kernel/nav/use-tab-path';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/** Draws under the status bar: a screen below it needs no room of its own at the top. */
export function HeaderFrame({ children }: { children: ReactNode }) {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const isBare = useTabPath() === '/wonder';
  const ground = !isBare && {
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
    borderBottomColor: colors.border,
    borderBottomWidth: StyleSheet.hairlineWidth,
  };
  return (
    <View style={[styles.frame, { paddingTop: top }, ground]}>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser on a phone would make the whole page as wide as a line that is too long for a moment.
  frame: { overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 44,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
  },
});
