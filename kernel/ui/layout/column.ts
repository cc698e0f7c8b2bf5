import type { ViewStyle } from 'react-native';

/** As wide as the window, and on a computer no wider than can be read: it stands in the middle there. */
export const COLUMN = {
  width: '100%',
  maxWidth: 720,
  alignSelf: 'center',
} as const satisfies ViewStyle;

/** What a window has left on either side of it, for bars that reach from edge to edge. */
export function columnSide(windowWidth: number): number {
  return Math.max(0, (windowWidth - COLUMN.maxWidth) / 2);
}
