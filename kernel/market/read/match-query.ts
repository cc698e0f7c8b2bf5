import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { searchNeedle } from '@/kernel/surfaces/search/match-words';
import { ANY_APP_WORDS, QUERY_SYNONYMS } from './query-synonyms';

type AppWords = Partial<
  Pick<CatalogApp, 'appId' | 'title' | 'subtitle' | 'kindLabel' | 'domainLabel'>
>;

export function matchAppQuery(app: AppWords, query: string): boolean {
  return appMatcher(query)(app);
}

/** The same for many apps: a search is taken apart once. */
export function appMatcher(query: string): (app: AppWords) => boolean {
  const term = searchNeedle(query);
  if (!term) return () => true;
  const parts = term.split(/\s+/);
  const tokens = getQueryTokens(term);
  return ({ title, subtitle, kindLabel, domainLabel, appId }) => {
    const hay = [title, subtitle, kindLabel, domainLabel, appId].join(' ').toLowerCase();
    return parts.every((part) => hay.includes(part)) || tokens.some((token) => hay.includes(token));
  };
}

/**
 * What a search looks for: itself, and what else people call the same. Not each of its words: "a tea timer" would find
 * whatever has an "a".
 */
export function getQueryTokens(text: string): string[] {
  const term = searchNeedle(text);
  if (!term) return [];
  const tokens = new Set([term, ...(ANY_APP_WORDS.get(term) ?? [])]);
  for (const word of term.split(/\s+/)) {
    for (const token of QUERY_SYNONYMS.get(word) ?? []) tokens.add(token);
  }
  for (const [key, others] of QUERY_SYNONYMS) {
    if (!term.includes(key) && !key.includes(term)) continue;
    for (const token of others) tokens.add(token);
  }
  return [...tokens];
}
