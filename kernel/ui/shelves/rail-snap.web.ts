import type { ViewStyle } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';

// Styles of a browser, which knows no snap interval; the types of react-native do not have them.
export const RAIL_SNAP = {
  scrollSnapType: 'x mandatory',
  scrollPaddingInline: space.lg,
} as ViewStyle;

export const STOP_SNAP = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
