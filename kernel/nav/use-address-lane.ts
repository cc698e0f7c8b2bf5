import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { type AddressLane, createAddressLane } from './address-lane';
import { useHarmonyAddressLane } from './harmony-lanes';
import type { ReadParam } from './item-lane';
import { useAppSearchParams, useSetRouteParams } from './route-hooks';

/** `onChange` hears each value that the parameter takes after mounting, the screen's own marks too. */
export const useAddressLane = IS_HARMONY ? useHarmonyAddressLane : useRoutedAddressLane;

function useRoutedAddressLane<T extends string>(
  name: string,
  read: ReadParam<T>,
  onChange: (value: T) => void,
): AddressLane<T> {
  const value = read(useAppSearchParams()[name]);
  const focused = useIsFocused();
  const setParams = useSetRouteParams();
  const [lane] = useState(() => createAddressLane(value, (next) => setParams({ [name]: next })));

  const report = useEffectEvent(onChange);
  useEffect(() => {
    lane.follow(value, focused, (changed) => report(changed));
    return lane.rest;
  }, [lane, value, focused]);

  return lane;
}

/** Moves a screen away from a choice that isn't offered. `enabled` waits until the offer is known. */
export function useLaneFallback<T extends string>(
  lane: AddressLane<T>,
  value: T,
  fallback: T,
  setValue: (value: T) => void,
  enabled = true,
): void {
  const fallBack = useEffectEvent(() => {
    setValue(fallback);
    lane.mark(fallback);
  });
  useEffect(() => {
    if (enabled && fallback !== value) fallBack();
  }, [enabled, fallback, value]);
}
