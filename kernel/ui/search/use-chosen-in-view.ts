import { useEffect, useEffectEvent, useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

/** Keeps the chosen one of a sideways rail in its middle, where its neighbours can be seen too. */
export function useChosenInView(chosen: string) {
  const rail = useRef<ScrollViewInstance>(null);
  const width = useRef(0);
  const middles = useRef(new Map<string, number>());
  const shown = useRef<string | null>(null);

  function show() {
    const middle = middles.current.get(chosen);
    if (middle === undefined || width.current === 0 || shown.current === chosen) return;
    rail.current?.scrollTo({
      x: Math.max(0, middle - width.current / 2),
      animated: !!shown.current,
    });
    shown.current = chosen;
  }
  const follow = useEffectEvent(show);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice is what it follows.
  useEffect(() => follow(), [chosen]);

  return {
    rail,
    onRailLayout({ nativeEvent }: LayoutChangeEvent) {
      width.current = nativeEvent.layout.width;
      show();
    },
    onOptionLayout(id: string, { nativeEvent }: LayoutChangeEvent) {
      middles.current.set(id, nativeEvent.layout.x + nativeEvent.layout.width / 2);
      if (id === chosen) show();
    },
  };
}
