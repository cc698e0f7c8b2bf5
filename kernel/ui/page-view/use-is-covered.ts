import { useSyncExternalStore } from 'react';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { stageIsFree, subscribeStage } from '@/kernel/stage/stage';

/** A sheet, a question or another screen stands over this one. */
export function useIsCovered(): boolean {
  const isFree = useSyncExternalStore(subscribeStage, stageIsFree);
  return !useIsInFront() || !isFree;
}
