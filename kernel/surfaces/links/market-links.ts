/*
 * Builds the addresses of the market screen and keeps the scope last chosen. The openers check
 * their input and end in openMarket, which writes the query and navigates. Opening a scope doesn't
 * keep it: that takes a call of keepMarketScope.
 */
import { parsePublicAppId } from '@/kernel/env/app-id';
import { navigateScreen } from '@/kernel/nav/go-screen';
import { createKeptLane } from '@/kernel/nav/kept-lane';
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';
import { keepSearchTerm } from '@/kernel/nav/search-term';

export const MARKET_SCOPES = ['featured', 'mine', 'favorites', 'recent'] as const;
export type MarketScope = (typeof MARKET_SCOPES)[number];

const keptScope = createKeptLane('orvanta.market.scope', keepMarketScopeId);

/**
 * Apart from the alias "pinned", a scope must match exactly once trimmed; case counts.
 */
export function keepMarketScopeId(text: string | null | undefined): MarketScope | null {
  const id = text?.trim();
  if (id === 'pinned') return 'mine';
  return MARKET_SCOPES.find((scope) => scope === id) ?? null;
}

export function readMarketScopeParam(value: RouteParam): MarketScope | null {
  return keepMarketScopeId(firstParam(value));
}

export function openAppMarket(): void {
  openAppMarketScope('featured');
}

/**
 * An id that doesn't parse, such as "../x", leads to the featured scope.
 */
export function openAppMarketApp(appId: string): void {
  const parsed = parsePublicAppId(appId);
  if (parsed.ok) openMarket({ app: parsed.appId });
  else openAppMarket();
}

export function openAppMarketScope(scope: string): void {
  openMarket({ scope: keepMarketScopeId(scope) ?? 'featured' });
}

export function openAppMarketSearch(term: string, scope?: string): void {
  const q = keepSearchTerm(term);
  const valid = keepMarketScopeId(scope);
  // Without a usable term the scope alone is opened, and checked again there, so an unknown one
  // ends as "featured".
  if (q === null) openAppMarketScope(scope ?? 'featured');
  else openMarket(valid ? { scope: valid, q } : { q });
}

/** For readers outside of views. @public */
export function loadKeptMarketScope(): Promise<MarketScope | null> {
  return keptScope.load();
}

export function keepMarketScope(scope: string): void {
  keptScope.keep(scope);
}

/**
 * Only values are encoded, so names must be plain words. They keep the order of the object: {
 * scope: 'recent', q: 'a&b' } gives "scope=recent&q=a%26b".
 */
function openMarket(params: Record<string, string>): void {
  const query = Object.entries(params).map(
    ([name, value]) => `${name}=${encodeURIComponent(value)}`,
  );
  navigateScreen(`/market?${query.join('&')}`);
}
