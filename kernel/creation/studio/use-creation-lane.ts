import { useEffect, useState } from 'react';
import {
  type CreationLane,
  fetchCreationCapabilities,
  pickCreationLane,
} from '@/kernel/bff/creation/capabilities';
import type { CreationKind } from '@/kernel/bff/creation/creation-job';

/**
 * The shapes and styles that this kind of work offers; null while they are not known. They are read again for each
 * kind.
 */
export function useCreationLane(kind: CreationKind): CreationLane | null {
  const [lanes, setLanes] = useState<CreationLane[] | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the offer may have changed since the last kind.
  useEffect(() => {
    let isCurrent = true;
    void fetchCreationCapabilities().then((offered) => {
      if (isCurrent) setLanes(offered);
    });
    return () => {
      isCurrent = false;
    };
  }, [kind]);
  return pickCreationLane(lanes, kind);
}
