import { useEffect, useEffectEvent } from 'react';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { hydratePublishStates, subscribePublishState } from './publish-state';

/** Several works published together send one notice each. The list is read only once for all of them. */
const TOGETHER_MS = 300;

/**
 * For lists of published works: reads again, without a word, once the user has published or withdrawn something. What
 * the device remembers of earlier runs is no news.
 */
export function usePublishReload(reload: () => void): void {
  const account = useSessionIdentityKey();
  const reread = useEffectEvent(reload);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has published other works, and that is no news either.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    let end = () => {
      isOver = true;
    };
    void hydratePublishStates().then(() => {
      if (isOver) return;
      end = subscribePublishState((_jobId, { phase }) => {
        if (phase !== 'published' && phase !== 'idle') return;
        clearTimeout(timer);
        timer = setTimeout(() => reread(), TOGETHER_MS);
      });
    });
    return () => {
      end();
      clearTimeout(timer);
    };
  }, [account]);
}
