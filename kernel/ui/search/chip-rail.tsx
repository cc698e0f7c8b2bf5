import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { space } from '@/kernel/ui/theme/tokens';

interface ChipRailProps {
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How far a finger may miss a chip. */
export const CHIP_SLOP = { top: 8, bottom: 8, left: 3, right: 3 };

/** A rail of low chips. It is as high as a finger, since Android feels no touch beyond its edge. */
export function ChipRail({
  compact = true,
  style,
  contentContainerStyle,
  children,
}: ChipRailProps) {
  return (
    <AppHScroll
      compact={compact}
      gap={6}
      style={[compact && { marginTop: -CHIP_SLOP.top }, style]}
      contentContainerStyle={[
        { paddingHorizontal: 0, paddingBottom: space.sm },
        compact && { paddingTop: CHIP_SLOP.top },
        contentContainerStyle,
      ]}
    >
      {children}
    </AppHScroll>
  );
}
