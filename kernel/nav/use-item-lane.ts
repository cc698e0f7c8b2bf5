import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { useHarmonyItemLane } from './harmony-lanes';
import { createItemLane, type ItemLane, type ReadParam } from './item-lane';
import { useAppSearchParams, useSetRouteParams } from './route-hooks';

/**
 * `onChange` hears what a link or a navigation makes of the parameter, never the screen's own marks.
 * The name and the validator stay those of the first render.
 */
export const useItemLane = IS_HARMONY ? useHarmonyItemLane : useRoutedItemLane;

function useRoutedItemLane<T extends string>(
  name: string,
  read: ReadParam<T>,
  onChange: (value: T | null) => void,
  landing = false,
): ItemLane<T> {
  const value = read(useAppSearchParams()[name]);
  const focused = useIsFocused();
  const setParams = useSetRouteParams();
  const [isLanding, setLanding] = useState(landing && value !== null);
  const [lane] = useState(() =>
    createItemLane({
      read,
      parked: value,
      landing: isLanding,
      onLanded: () => setLanding(false),
      write: (next) => setParams({ [name]: next ?? undefined }),
    }),
  );

  const report = useEffectEvent(onChange);
  useEffect(() => {
    lane.follow(value, focused, (changed) => report(changed));
    return lane.rest;
  }, [lane, value, focused]);

  const { parked, landed, mark, clear } = lane;
  return { parked, landing: isLanding, landed, mark, clear };
}
