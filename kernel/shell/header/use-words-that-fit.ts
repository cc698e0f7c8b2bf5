import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * How many of its words a line has to leave out, the least important first. It is drawn in full once, which tells its
 * width, and then with one word less until it fits. `text` is all that it can say.
 */
export function useWordsThatFit(text: string, words: number) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [drawn, setDrawn] = useState<{ text: string; widths: number[] }>({ text, widths: [] });
  const widths = drawn.text === text ? drawn.widths : [];
  const fitting = widths.findIndex((width) => width <= room);
  const leftOut = fitting < 0 ? Math.min(widths.length, words) : fitting;
  return {
    leftOut,
    noteRoom: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
    noteWidth({ nativeEvent }: LayoutChangeEvent) {
      if (leftOut < widths.length) return;
      setDrawn({ text, widths: [...widths, nativeEvent.layout.width] });
    },
  };
}
