import { useSyncExternalStore } from 'react';
import type { Source } from './cell';

/** The value as it is now; the screen is drawn again with each new one. */
export function useValue<T>(source: Source<T>): T {
  return useSyncExternalStore(source.subscribe, source.get);
}
