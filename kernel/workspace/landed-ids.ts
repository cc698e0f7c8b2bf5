import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createOnce } from '@/kernel/signals/single-flight';

/**
 * Remembers the server's ids of things that were made on the device under ids of their own. It forgets them when the
 * account changes or the app ends.
 */
interface LandedIds {
  /** False when the thing is being posted, or has been. */
  begin(draftId: string): boolean;
  /** The post is over; without an id when it failed. */
  end(draftId: string, landedId?: string): void;
  /** The server's id, where it is known. */
  idOf(id: string): string;
  reset(): void;
}

export function createLandedIds(): LandedIds {
  const landed = new Map<string, string>();
  const posting = new Set<string>();

  function reset(): void {
    landed.clear();
    posting.clear();
  }

  const follow = createOnce(() => subscribeAccountChange(reset));

  return {
    begin(draftId) {
      follow();
      if (landed.has(draftId) || posting.has(draftId)) return false;
      posting.add(draftId);
      return true;
    },
    end(draftId, landedId) {
      // Only if the post still counts: after a reset, the id would belong to the next account.
      if (posting.delete(draftId) && landedId !== undefined) landed.set(draftId, landedId);
    },
    idOf: (id) => landed.get(id) ?? id,
    reset,
  };
}
