import { useEffect, useState } from 'react';
import { fetchDiscoverContent } from '@/kernel/bff/discover/content';
import type { DiscoverContent } from '@/kernel/bff/discover/content-item';
import {
  type ContentItem,
  type ContentSeed,
  keepContentSeed,
} from '@/kernel/surfaces/overlay/content-queue';

export interface ExploreDetail {
  /** The piece in front, as far as its list knew it. */
  seed: ContentSeed | null;
  /** What the server tells of it; null while it is read, and when it can't be. */
  content: DiscoverContent | null;
  loading: boolean;
  visible: boolean;
  /** Opened again, a piece is read again. */
  open: (item: ContentItem) => void;
  close: () => void;
}

/** What the detail sheet shows. */
export function useExploreDetail(): ExploreDetail {
  const [seed, setSeed] = useState<ContentSeed | null>(null);
  const [read, setRead] = useState<{ of: ContentSeed; content: DiscoverContent | null }>();

  useEffect(() => {
    if (!seed) return;
    let isInFront = true;
    void fetchDiscoverContent(seed.id).then((content) => {
      if (isInFront) setRead({ of: seed, content });
    });
    return () => {
      isInFront = false;
    };
  }, [seed]);

  const isRead = read !== undefined && read.of === seed;
  return {
    seed,
    content: isRead ? read.content : null,
    loading: seed !== null && !isRead,
    visible: seed !== null,
    open(item) {
      const kept = keepContentSeed(item);
      if (kept) setSeed(kept);
    },
    close: () => setSeed(null),
  };
}
