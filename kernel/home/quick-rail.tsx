/*
 * Lays shortcuts out in a horizontal scroller, sized so that a given number of them is in view.
 * The first render works with a width estimated from the window, and onLayout replaces it once the
 * real width is known. From that width come the items' widths, which the orbs use for their own
 * size.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { COLUMN } from '@/kernel/ui/layout/column';
import { space } from '@/kernel/ui/theme/tokens';
import { AppOrb } from './quick-orb';
import type { QuickRailEntry } from './showcase/rail-entries';

interface AppQuickRailProps {
  items: readonly QuickRailEntry[];
  /** How many are in view. A part of one more shows that the rail scrolls. */
  visibleCount?: number;
  gap?: number;
}

export function AppQuickRail({ items, visibleCount = 6.2, gap = space.sm }: AppQuickRailProps) {
  const { width: window } = useWindowDimensions();
  // Zero means not measured yet, which lets the estimate below stand in.
  const [measured, setMeasured] = useState(0);
  const width = measured || Math.max(0, Math.min(window, COLUMN.maxWidth) - 2 * space.lg);
  const itemWidth = railItemWidth(width, visibleCount, gap);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // A difference of up to 1 is ignored, so rounding in the layout causes no further render.
        if (layout.width > 0 && Math.abs(layout.width - width) > 1) setMeasured(layout.width);
      }}
      style={styles.rail}
    >
      <AppHScroll compact gap={gap} style={styles.bleed} contentContainerStyle={styles.track}>
        {items.map(({ id, ...entry }) => (
          <AppOrb key={id} {...entry} itemWidth={itemWidth} />
        ))}
      </AppHScroll>
    </View>
  );
}

/**
 * With 6.2 items in view there are 6 whole gaps: a width of 360 and a gap of 8 leave 312, and 312
 * / 6.2 is cut to 50.3. Below the minimum of 36 the items stay at 36, and fewer are in view.
 */
export function railItemWidth(width: number, visibleCount: number, gap: number): number {
  const free = width - Math.floor(visibleCount) * gap;
  return Math.max(SMALLEST, Math.floor((free / visibleCount) * 10) / 10);
}

const SMALLEST = 36;

const styles = StyleSheet.create({
  rail: { width: '100%', flexShrink: 0, minHeight: 68 },
  // To the edges of the screen, whose content is padded.
  bleed: { marginHorizontal: -space.lg },
  track: { paddingHorizontal: space.lg, paddingBottom: 0 },
});
