import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Whether a text fits the line it stands on. It is drawn in full once, which tells its width. */
export function useRoomFor(text: string) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [full, setFull] = useState({ text: '', width: 0 });
  const fits = full.text !== text || full.width <= room;
  return {
    fits,
    noteRoom: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
    noteWidth({ nativeEvent }: LayoutChangeEvent) {
      if (fits) setFull({ text, width: nativeEvent.layout.width });
    },
  };
}
