/*
 * Turns a market scope into words taken from the copy that is passed in. The tables are built
 * inside the functions, so they follow that copy and hold nothing between calls.
 * `marketScopeOptions` keeps the order of `MARKET_SCOPES`.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { interpolate } from '@/kernel/i18n/translate';
import { MARKET_SCOPES, type MarketScope } from '@/kernel/surfaces/links/market-links';

export type MarketCopy = TextsOf<typeof MARKET_TEXTS>;

export function marketScopeLabel(copy: MarketCopy, scope: MarketScope): string {
  const labels = {
    featured: copy.scopeFeatured,
    mine: copy.scopeMine,
    favorites: copy.scopeFavorites,
    recent: copy.scopeRecent,
  };
  return labels[scope];
}

export function marketScopeOptions(copy: MarketCopy): { id: MarketScope; label: string }[] {
  return MARKET_SCOPES.map((id) => ({ id, label: marketScopeLabel(copy, id) }));
}

/** What stands below the title of a shelf. */
export function marketLaneSub(copy: MarketCopy, scope: MarketScope, term: string): string {
  const lines = {
    featured: copy.featuredSub,
    mine: copy.mineSub,
    favorites: copy.favoritesSub,
    recent: copy.recentSub,
  };
  // A term outweighs the scope: `chess` under `mine` gives `resultSub` with `chess` for `q`, not
  // `mineSub`. An empty term gives the scope's own line.
  return term ? interpolate(copy.resultSub, { q: term }) : lines[scope];
}
