import { type DiscoverHide, hiddenItems } from '@/kernel/explore/kept/hidden-items';
import { type SavedContent, savedContent } from '@/kernel/explore/kept/saved-content';
import { useValue } from '@/kernel/signals/use-value';
import { matchesWords } from '@/kernel/surfaces/search/match-words';

/** Pieces of Explore that the user has saved or hidden, the latest first. */
export interface KeptPieces {
  saved: readonly SavedContent[];
  hidden: readonly DiscoverHide[];
}

/** Null while the device is still being asked. */
export function useKeptPieces(): KeptPieces | null {
  const saved = useValue(savedContent);
  const hidden = useValue(hiddenItems);
  return saved && hidden && keptPieces(saved, hidden);
}

/** The records have orders of their own. A piece that is both saved and hidden is a saved one. */
export function keptPieces(
  saved: readonly SavedContent[],
  hidden: readonly DiscoverHide[],
): KeptPieces {
  const ids = new Set(saved.map(({ id }) => id));
  return {
    saved: [...saved].sort((a, b) => b.savedAt - a.savedAt),
    hidden: hidden.filter(({ id }) => !ids.has(id)).toReversed(),
  };
}

export function findPieces({ saved, hidden }: KeptPieces, term: string): KeptPieces {
  return {
    saved: saved.filter(({ title, meta = '', hot = '' }) => matchesWords(term, title, meta, hot)),
    hidden: hidden.filter(({ title = '' }) => matchesWords(term, title)),
  };
}

export function countPieces({ saved, hidden }: KeptPieces): number {
  return saved.length + hidden.length;
}
