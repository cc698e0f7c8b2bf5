import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardInset } from '@/kernel/keyboard/use-keyboard-inset';
import { useInSheet } from '@/kernel/ui/sheets/in-sheet';
import { sheetListRoom } from '@/kernel/ui/sheets/sheet-geometry';
import { SHEET_SCROLLER } from '@/kernel/ui/sheets/sheet-lists';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * What a list needs in a sheet, null elsewhere. A sheet grows with what it holds, so the list brings its height along:
 * that of its rows, up to the room there is.
 */
export function useSheetFit() {
  const inSheet = useInSheet();
  const keyboard = useKeyboardInset(inSheet);
  const { top } = useSafeAreaInsets();
  const room = sheetListRoom(useWindowDimensions().height - keyboard, top);
  const [content, setContent] = useState(room);
  if (!inSheet) return null;
  return {
    ...SHEET_SCROLLER,
    onContentSizeChange: (_width: number, height: number) => setContent(height),
    // In a browser the package's own `flex: 1` outdoes a height, and the list would draw every row that it has.
    style: [styles.list, { height: Math.min(room, content), maxHeight: room }],
  };
}

const styles = StyleSheet.create({
  // From edge to edge, as the body of a sheet: a scroller cuts off the shadows of what it holds.
  list: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginHorizontal: -space.md },
});
