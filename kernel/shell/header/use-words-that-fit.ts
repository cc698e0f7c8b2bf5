import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface Line {
  /** All that it can say but the figure. */
  words: string;
  figure: string;
}

/**
 * How many of its words a line has to leave out, the least important first. It is drawn in full once, which tells its
 * width, and then with one word less until it fits. If only the figure changes, one width tells all others, and what was
 * left out stays out: drawn in full again, the line would flash at every payment. A width of 0 is no measure: the line
 * lies on a screen that is hidden just now, and is measured when that comes back. Nor is one that isn't smaller than the
 * last: a browser may tell the same line twice.
 */
export function useWordsThatFit({ words, figure }: Line, most: number) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [measured, setMeasured] = useState({ words, figure, widths: [] as readonly number[] });
  const widths = measured.words === words ? measured.widths : [];
  const fitting = widths.findIndex((width) => width <= room);
  const leftOut = fitting < 0 ? Math.min(widths.length, most) : fitting;

  function noteWidth({ nativeEvent }: LayoutChangeEvent) {
    const { width } = nativeEvent.layout;
    if (width <= 0) return;
    setMeasured((last) => {
      const known = last.words === words ? last.widths : [];
      if (known.length > 0 && last.figure !== figure) {
        const wider = width - (known[leftOut] ?? Number.NaN);
        // The last figure went before all was known of it.
        if (Number.isNaN(wider)) return { words, figure, widths: [] };
        return { words, figure, widths: known.map((one) => one + wider) };
      }
      const isNew = width < (known.at(-1) ?? Number.POSITIVE_INFINITY);
      return isNew ? { words, figure, widths: [...known, width] } : last;
    });
  }

  return {
    leftOut,
    noteRoom({ nativeEvent }: LayoutChangeEvent) {
      const { width } = nativeEvent.layout;
      if (width > 0) setRoom(width);
    },
    noteWidth,
  };
}
