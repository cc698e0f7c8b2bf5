/*
 * Picks the title, body and single action for a shelf without apps. The cases are tested in order
 * and the first that fits wins: a guest outside `featured`, then a search term, then a scope that
 * is simply empty. The result is plain data: `kind` names the step to take, and nothing is run
 * here.
 */
import { interpolate } from '@/kernel/i18n/translate';
import type { MarketScope } from '@/kernel/surfaces/links/market-links';
import { type MarketCopy, marketScopeLabel } from './scopes';

export interface MarketEmptyAction {
  label: string;
  kind: 'sign-in' | 'search-all' | 'clear' | 'featured' | 'retry';
}

interface MarketEmptyState {
  title: string;
  body: string;
  action: MarketEmptyAction;
}

/** Why a shelf has nothing to show, and the way on. */
export function marketEmptyState(
  copy: MarketCopy,
  scope: MarketScope,
  term: string,
  signedIn: boolean,
): MarketEmptyState {
  // Comes before the search: a guest with a term under `mine` is asked to sign in, not told that
  // nothing matched. The test also narrows `scope`, so `bodies` needs no `featured` entry.
  if (scope !== 'featured' && !signedIn) {
    const bodies = {
      mine: copy.emptyGuestMine,
      favorites: copy.emptyGuestFavorites,
      recent: copy.emptyGuestRecent,
    };
    return {
      title: copy.emptyGuestTitle,
      body: bodies[scope],
      action: { kind: 'sign-in', label: copy.emptySignIn },
    };
  }
  if (term) {
    const isAll = scope === 'featured';
    // In `featured` the only way on is to drop the term. In another scope the same term can still
    // be tried on everything, so the label repeats it through `q`.
    return {
      title: copy.emptySearchTitle,
      body: isAll ? copy.emptySearch : copy.emptySearchMine,
      action: isAll
        ? { kind: 'clear', label: copy.emptyClear }
        : { kind: 'search-all', label: interpolate(copy.emptySearchAll, { q: term }) },
    };
  }
  const bodies = {
    featured: copy.emptyFeatured,
    mine: copy.emptyMine,
    favorites: copy.emptyFavorites,
    recent: copy.emptyRecent,
  };
  return {
    title: marketScopeLabel(copy, scope),
    body: bodies[scope],
    action:
      scope === 'featured'
        ? { kind: 'retry', label: copy.emptyRefresh }
        : { kind: 'featured', label: copy.emptyAction },
  };
}
