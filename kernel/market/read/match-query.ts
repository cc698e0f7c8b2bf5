import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { searchNeedle } from '@/kernel/surfaces/search/match-words';
import { isSmallWord } from '@/kernel/surfaces/search/small-words';
import { ANY_APP_WORDS, inSimplified, QUERY_SYNONYMS } from './query-synonyms';

type AppWords = Partial<
  Pick<CatalogApp, 'appId' | 'title' | 'subtitle' | 'kindLabel' | 'domainLabel'>
>;

/** For one app; lists take `appMatcher`. @public */
export function matchAppQuery(app: AppWords, query: string): boolean {
  return appMatcher(query)(app);
}

/** The same for many apps: a search is taken apart once. */
export function appMatcher(query: string): (app: AppWords) => boolean {
  const term = inSimplified(searchNeedle(query));
  if (!term) return () => true;
  const parts = term.split(/\s+/);
  const tokens = getQueryTokens(term);
  return ({ title, subtitle, kindLabel, domainLabel, appId }) => {
    const words = [title, subtitle, kindLabel, domainLabel, appId].join(' ').toLowerCase();
    const hay = inSimplified(words);
    return parts.every((part) => hay.includes(part)) || tokens.some((token) => hay.includes(token));
  };
}

/**
 * What a search looks for: itself, each of its words, and what else people call the same. Small words count for nothing:
 * "a tea timer" would find whatever has an "a".
 */
export function getQueryTokens(text: string): string[] {
  const term = inSimplified(searchNeedle(text));
  if (!term) return [];
  const tokens = new Set([term, ...(ANY_APP_WORDS.get(term) ?? [])]);
  for (const word of term.split(/\s+/)) {
    if (!isSmallWord(word)) tokens.add(word);
    for (const token of QUERY_SYNONYMS.get(word) ?? []) tokens.add(token);
  }
  for (const [key, others] of QUERY_SYNONYMS) {
    if (!term.includes(key) && !key.includes(term)) continue;
    for (const token of others) tokens.add(token);
  }
  return [...tokens];
}
