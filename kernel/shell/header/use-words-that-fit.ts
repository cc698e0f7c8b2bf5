import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * How many of its words a line has to leave out, the least important first. It is drawn in full once, which tells its
 * width, and then with one word less until it fits. `text` is all that it can say. A width of 0 is no measure: the line
 * lies on a screen that is hidden just now, and is measured when that comes back. Nor is one that isn't smaller than the
 * last: a browser may tell the same line twice.
 */
export function useWordsThatFit(text: string, words: number) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [drawn, setDrawn] = useState<{ text: string; widths: number[] }>({ text, widths: [] });
  const widths = drawn.text === text ? drawn.widths : [];
  const fitting = widths.findIndex((width) => width <= room);
  const leftOut = fitting < 0 ? Math.min(widths.length, words) : fitting;
  return {
    leftOut,
    noteRoom({ nativeEvent }: LayoutChangeEvent) {
      const { width } = nativeEvent.layout;
      if (width > 0) setRoom(width);
    },
    noteWidth({ nativeEvent }: LayoutChangeEvent) {
      const { width } = nativeEvent.layout;
      setDrawn((now) => {
        const known = now.text === text ? now.widths : [];
        const isNew = width > 0 && width < (known.at(-1) ?? Number.POSITIVE_INFINITY);
        return isNew ? { text, widths: [...known, width] } : now;
      });
    },
  };
}
