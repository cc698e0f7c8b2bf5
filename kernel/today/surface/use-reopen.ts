import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from '@/kernel/nav/back-claims';
import { whenStageFree } from '@/kernel/stage/when-stage-free';

/** Opens again what an expired sign-in has closed, as soon as nothing else is in front. */
export function useReopen(isWaiting: boolean, reopen: () => void): void {
  const isInFront = useIsInFront();
  const open = useEffectEvent(reopen);
  useEffect(() => {
    if (!isWaiting || !isInFront) return;
    let isCurrent = true;
    void whenStageFree().then(() => {
      if (isCurrent) open();
    });
    return () => {
      isCurrent = false;
    };
  }, [isWaiting, isInFront]);
}
