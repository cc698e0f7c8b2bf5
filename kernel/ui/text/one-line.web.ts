import type { TextStyle } from 'react-native';

// Safari's engine doesn't know the margin.
const hasMargin = CSS.supports('overflow-clip-margin', '3px');

/**
 * A browser cuts a text of one line at its box, beyond which marks of Hindi and Arabic reach: words lost their dots.
 * Such a text gives way in a row only if its least size is 0.
 */
export const ONE_LINE = {
  overflowX: 'clip',
  overflowY: hasMargin ? 'clip' : 'visible',
  overflowClipMargin: 3,
  minWidth: 0,
  minHeight: 0,
} as TextStyle;
