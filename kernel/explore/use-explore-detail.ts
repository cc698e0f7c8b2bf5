import { useState } from 'react';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';

export interface ExploreDetail {
  /** The piece in front. */
  seed: ContentSeed | null;
  visible: boolean;
  open: (seed: ContentSeed) => void;
  close: () => void;
}

/** What the detail sheet shows. */
export function useExploreDetail(): ExploreDetail {
  const [seed, setSeed] = useState<ContentSeed | null>(null);
  return { seed, visible: seed !== null, open: setSeed, close: () => setSeed(null) };
}
