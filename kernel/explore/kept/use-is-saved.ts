import { useSyncExternalStore } from 'react';
import { savedContent } from './saved-content';

/** Only a change of this very piece draws its row again. */
export function useIsSaved(id: string): boolean {
  const isSaved = () => savedContent.get()?.some((row) => row.id === id) ?? false;
  return useSyncExternalStore(savedContent.subscribe, isSaved);
}
