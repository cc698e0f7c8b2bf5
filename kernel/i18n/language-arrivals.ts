import { useSyncExternalStore } from 'react';
import { createBroadcast } from '@/kernel/signals/broadcast';

/** Tells that a browser has fetched texts. What was drawn before they came is in English. */
export const languageArrivals = createBroadcast();

/** Reads texts that are the same ones until their language arrives. */
export function useArrivedTexts<T extends object>(read: () => T): T {
  return useSyncExternalStore(languageArrivals.subscribe, read);
}
