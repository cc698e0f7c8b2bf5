import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { sheetListRoom } from './sheet-geometry';

/** How whatever scrolls inside a sheet behaves. */
export const SHEET_SCROLLER = {
  bounces: false,
  keyboardShouldPersistTaps: 'always',
  showsVerticalScrollIndicator: false,
  // Or Android gives every drag to the sheet's body, and the list never moves.
  nestedScrollEnabled: true,
} as const;

/**
 * For a list of React Native's own in a sheet, with a height from `useSheetListRoom`. An `AppList` needs neither.
 * @public
 */
export const SHEET_LIST_TUNING = {
  ...SHEET_SCROLLER,
  initialNumToRender: 6,
  maxToRenderPerBatch: 8,
  updateCellsBatchingPeriod: 50,
  windowSize: 9,
  removeClippedSubviews: !IS_HARMONY,
} as const;

/** The greatest height of a list inside a sheet. @public */
export function useSheetListRoom(): number {
  const { top } = useSafeAreaInsets();
  return sheetListRoom(useWindowDimensions().height, top);
}

/**
 * Lets a list with a height of its own forget the scrolling body around it, and draw only the rows in view.
 * @public
 */
export function SheetListScope({ children }: { children?: ReactNode }) {
  // react-native-web has no such context.
  const Enclosing: typeof ScrollView.Context | undefined = ScrollView.Context;
  return Enclosing ? <Enclosing.Provider value={null}>{children}</Enclosing.Provider> : children;
}
