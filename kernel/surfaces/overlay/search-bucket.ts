/*
 * Turns free text, such as a route parameter, into a search bucket by looking it up in fixed word
 * lists, and gives null for a word that none of them holds.
 */
import { firstParam, type RouteParam } from '@/kernel/nav/route-param';

export const SEARCH_BUCKET_ORDER = ['favorite', 'recent', 'created'] as const;
export type SearchBucket = (typeof SEARCH_BUCKET_ORDER)[number];

const BUCKET_WORDS: Record<SearchBucket, readonly string[]> = {
  favorite: ['favorite', 'favorites', 'saved', 'star'],
  recent: ['recent', 'history'],
  created: ['created', 'mine'],
};

export function keepSearchBucket(text: string | null | undefined): SearchBucket | null {
  // " History " becomes "history" and gives "recent"; only whole words match, so "hist" gives
  // null.
  const word = text?.trim().toLowerCase() ?? '';
  return SEARCH_BUCKET_ORDER.find((bucket) => BUCKET_WORDS[bucket].includes(word)) ?? null;
}

/** For routes that open the search. @public */
export function readSearchBucketParam(value: RouteParam): SearchBucket | null {
  return keepSearchBucket(firstParam(value));
}
