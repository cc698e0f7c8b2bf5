import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { space } from '@/kernel/ui/theme/tokens';

type ChipRailProps = Omit<ComponentProps<typeof AppHScroll>, 'gap' | 'style'>;

/** How far a finger may miss a chip, and what its ring takes: a scroller cuts both off at its edge. */
const REACH = 9;

/** What a chip's words take, so that those in Chinese or Arabic do not make it taller than its neighbours. */
export const CHIP_LINE = 16;

/** A rail of low chips, which reaches beyond them on all sides. */
export function ChipRail({ compact = true, contentContainerStyle, ...rail }: ChipRailProps) {
  return (
    <AppHScroll
      {...rail}
      compact={compact}
      gap={6}
      style={[styles.rail, compact && styles.compactRail]}
      contentContainerStyle={[styles.row, compact && styles.compactRow, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  rail: { marginHorizontal: -space.xs },
  compactRail: { marginTop: -REACH },
  row: { paddingHorizontal: space.xs, paddingBottom: REACH },
  compactRow: { paddingTop: REACH },
});
