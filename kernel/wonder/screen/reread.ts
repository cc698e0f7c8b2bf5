import { useEffect, useEffectEvent } from 'react';
import type { WonderSegment } from '@/kernel/surfaces/links/wonder-links';

type Reread = () => unknown;

/** How to refresh each segment. A segment adds its function while it is shown, and the screen calls it. */
const rereads = new Map<WonderSegment, Reread>();

/** The spinner of the pull turns until the promise that `reread` gives has settled. */
export function useWonderRefresh(segment: WonderSegment, reread: Reread): void {
  const newest = useEffectEvent(reread);
  useEffect(() => {
    const own = () => newest();
    rereads.set(segment, own);
    return () => {
      if (rereads.get(segment) === own) rereads.delete(segment);
    };
  }, [segment]);
}

/** Never fails: whoever reads shows what came of it. */
export async function runWonderRefresh(segment: WonderSegment): Promise<void> {
  try {
    await rereads.get(segment)?.();
  } catch {
    // What is on the screen stays.
  }
}
