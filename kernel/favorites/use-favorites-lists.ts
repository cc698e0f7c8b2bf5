import type { SearchBucket } from '@/kernel/surfaces/overlay/search-bucket';
import { countPieces, findPieces, type KeptPieces, useKeptPieces } from './saved/use-kept-pieces';
import { matchesApp, useFavoriteStars } from './use-starred-apps';
import { matchesWork, useFavoredWorks } from './works/use-favored-works';

const NO_PIECES: KeptPieces = { saved: [], hidden: [] };

/** What a tab of the favourites has, and has for the words that are searched for. */
export function useFavoritesLists(tab: SearchBucket, needle: string) {
  const isWorks = tab === 'created';
  const { works, unread: worksUnread, hasWorks, hasStars } = useFavoredWorks(isWorks);
  const { apps, unread: appsUnread, reload } = useFavoriteStars(tab);
  const kept = useKeptPieces();
  const pieces = tab === 'favorite' ? kept : NO_PIECES;
  const others = (apps?.length ?? 0) + (pieces ? countPieces(pieces) : 0);

  return {
    total: isWorks ? (works?.length ?? 0) : others,
    isKnown: isWorks ? works !== null : apps !== null && pieces !== null,
    unread: isWorks ? worksUnread : appsUnread,
    reload,
    apps: apps?.filter((app) => matchesApp(app, needle)) ?? [],
    works: works?.filter((work) => matchesWork(work, needle)) ?? [],
    pieces: pieces && findPieces(pieces, needle),
    /** Whether the user has any works, starred or not. */
    hasWorks,
    hasOwnStars: hasStars,
    /** Null while something is still being read that may hold the term. */
    hasHits(term: string): boolean | null {
      if (isWorks) return works?.some((work) => matchesWork(work, term)) ?? null;
      const isFound = apps?.some((app) => matchesApp(app, term)) ?? false;
      if (isFound || (pieces && countPieces(findPieces(pieces, term)) > 0)) return true;
      return apps && pieces ? false : null;
    },
  };
}
