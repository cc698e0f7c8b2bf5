import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { getSparkTitleFingerprint } from './title-fingerprint';

/** What a pool holds. Each change makes a new one, so that views see it. */
export interface PoolState {
  /** The language of the waiting ideas and the present one. Null before the first request. */
  locale: LocaleCode | null;
  /** The next one first. */
  queue: readonly DynamicSpark[];
  currentItem: DynamicSpark | null;
  /** What was shown before, the oldest first. */
  seenIds: readonly string[];
  seenFingerprints: readonly string[];
  /** The language for which new ideas have arrived since the app started. */
  freshIn: LocaleCode | null;
  isFetching: boolean;
}

export const EMPTY_POOL: PoolState = {
  locale: null,
  queue: [],
  currentItem: null,
  seenIds: [],
  seenFingerprints: [],
  freshIn: null,
  isFetching: false,
};

const MOST_QUEUED = 40;
const MOST_IDS = 200;
const MOST_FINGERPRINTS = 250;

/** In another language nothing that waits can be shown; what was seen stays seen. */
export function inLocale(pool: PoolState, locale: LocaleCode): PoolState {
  if (pool.locale === locale) return pool;
  return { ...pool, locale, queue: [], currentItem: null, isFetching: false };
}

export function isSeen(pool: PoolState, { id, title }: DynamicSpark): boolean {
  return pool.seenIds.includes(id) || hasTitle(pool.seenFingerprints, title);
}

export function withSeen(pool: PoolState, sparks: readonly DynamicSpark[]): PoolState {
  const fingerprints = sparks.map(({ title }) => getSparkTitleFingerprint(title)).filter(Boolean);
  const ids = sparks.map(({ id }) => id);
  return {
    ...pool,
    seenIds: added(pool.seenIds, ids, MOST_IDS),
    seenFingerprints: added(pool.seenFingerprints, fingerprints, MOST_FINGERPRINTS),
  };
}

/** Only what is new: neither seen nor waiting already. What was made just now goes first. */
export function withBatch(
  pool: PoolState,
  batch: readonly DynamicSpark[],
  isFresh: boolean,
): PoolState {
  const news: DynamicSpark[] = [];
  for (const spark of batch) {
    const known = [...pool.queue, ...news];
    const waits =
      known.some(({ id }) => id === spark.id) || hasTitle(fingerprintsOf(known), spark.title);
    if (!waits && !isSeen(pool, spark)) news.push(spark);
  }
  const queue = isFresh ? [...news, ...pool.queue] : [...pool.queue, ...news];
  return { ...pool, queue: queue.slice(0, MOST_QUEUED) };
}

/** Adds what the device has stored. That may arrive after the pool has already changed. */
export function withStored(pool: PoolState, stored: PoolState): PoolState {
  const seen = {
    ...pool,
    seenIds: added(stored.seenIds, pool.seenIds, MOST_IDS),
    seenFingerprints: added(stored.seenFingerprints, pool.seenFingerprints, MOST_FINGERPRINTS),
  };
  if (pool.locale !== stored.locale) return seen;
  const currentItem = pool.currentItem ?? stored.currentItem;
  return { ...withBatch(seen, stored.queue, false), currentItem };
}

/** Takes up to so many out of the queue, and marks them as seen. */
export function takeSparks(
  pool: PoolState,
  count: number,
): { taken: readonly DynamicSpark[]; pool: PoolState } {
  const taken = pool.queue.slice(0, count);
  return { taken, pool: withSeen({ ...pool, queue: pool.queue.slice(count) }, taken) };
}

function fingerprintsOf(sparks: readonly DynamicSpark[]): string[] {
  return sparks.map(({ title }) => getSparkTitleFingerprint(title));
}

function hasTitle(fingerprints: readonly string[], title: string): boolean {
  const fingerprint = getSparkTitleFingerprint(title);
  return fingerprint !== '' && fingerprints.includes(fingerprint);
}

function added(seen: readonly string[], news: readonly string[], most: number): readonly string[] {
  return [...new Set([...seen, ...news])].slice(-most);
}
