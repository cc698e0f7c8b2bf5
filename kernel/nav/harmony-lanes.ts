import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { AddressLane } from './address-lane';
import { clearScreenParam, markScreenParam } from './go-screen';
import type { ItemLane, ReadParam } from './item-lane';
import { useHarmonySearchParams } from './route-hooks';

// The lanes for HarmonyOS. Its router is in memory: it changes at once and knows no focus, so each write of a screen
// comes back to it as a change.

export function useHarmonyItemLane<T extends string>(
  name: string,
  read: ReadParam<T>,
  onChange: (value: T | null) => void,
  landing = false,
): ItemLane<T> {
  const value = read(useHarmonySearchParams()[name]);
  const [parked] = useState(value);
  const [isLanding, setLanding] = useState(landing && value !== null);

  const report = useEffectEvent(onChange);
  useEffect(() => report(value), [value]);

  return {
    parked,
    landing: isLanding,
    landed: () => setLanding(false),
    mark: (marked) => {
      const valid = read(marked);
      if (valid !== null) markScreenParam(name, valid);
    },
    clear: () => clearScreenParam(name),
  };
}

export function useHarmonyAddressLane<T extends string>(
  name: string,
  read: ReadParam<T>,
  onChange: (value: T) => void,
): AddressLane<T> {
  const value = read(useHarmonySearchParams()[name]);
  const [parked] = useState(value);
  const seen = useRef(value);

  const report = useEffectEvent(onChange);
  useEffect(() => {
    if (value !== null && value !== seen.current) report(value);
    seen.current = value;
  }, [value]);

  return { parked, mark: (marked) => markScreenParam(name, marked) };
}
