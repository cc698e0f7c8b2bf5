import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTabPath } from '@/kernel/nav/use-tab-path';
import { COLUMN, columnSide } from '@/kernel/ui/layout/column';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface HeaderFrameProps {
  /** For a header inside a screen's centered column: its ground still reaches from edge to edge. */
  inColumn?: boolean;
  children: ReactNode;
}

/** Draws under the status bar: a screen below it needs no room of its own at the top. */
export function HeaderFrame({ inColumn = false, children }: HeaderFrameProps) {
  const colors = useColors();
  const side = columnSide(useWindowDimensions().width);
  const { top } = useSafeAreaInsets();
  const isBare = useTabPath() === '/wonder';
  const ground = !isBare && {
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
    borderBottomColor: colors.border,
    borderBottomWidth: StyleSheet.hairlineWidth,
  };
  return (
    <View
      style={[styles.frame, { paddingTop: top }, inColumn && { marginHorizontal: -side }, ground]}
    >
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // In front of the screen, for what is drawn small here can be hit a little below the edge too.
  frame: { zIndex: 1 },
  row: {
    ...COLUMN,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 44,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
  },
});
