import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { space } from '@/kernel/ui/theme/tokens';

interface ChipRailProps {
  compact?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How far a finger may miss a chip. */
export const CHIP_SLOP = { top: 9, bottom: 9, left: 3, right: 3 };

/** What a chip's words take, so that those in Chinese or Arabic do not make it taller than its neighbours. */
export const CHIP_LINE = 16;

/**
 * A rail of low chips. It reaches beyond them on all sides, since a scroller cuts off touches (on Android) and
 * the ring of the focus at its edge.
 */
export function ChipRail({ compact = true, contentContainerStyle, children }: ChipRailProps) {
  return (
    <AppHScroll
      compact={compact}
      gap={6}
      style={[styles.rail, compact && styles.compactRail]}
      contentContainerStyle={[styles.row, compact && styles.compactRow, contentContainerStyle]}
    >
      {children}
    </AppHScroll>
  );
}

const styles = StyleSheet.create({
  rail: { marginHorizontal: -space.xs },
  compactRail: { marginTop: -CHIP_SLOP.top },
  row: { paddingHorizontal: space.xs, paddingBottom: CHIP_SLOP.bottom },
  compactRow: { paddingTop: CHIP_SLOP.top },
});
