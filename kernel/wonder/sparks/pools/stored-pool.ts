/*
 * Writes a pool to the device as JSON and reads it back field by field, giving null when the
 * stored text holds no record. Lists that can't be read become empty. What belongs to one run is
 * not stored: freshIn and isFetching start as null and false, so a new run may ask for fresh
 * ideas.
 */
import { readDynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import { isSupportedLocale } from '@/kernel/i18n/locale';
import { fieldOf, listOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { asText, isRecord } from '@/kernel/net/values';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import type { PoolState } from './pool-state';

const MOST_IDS = 150;
const MOST_FINGERPRINTS = 200;

/** What the last run of the app has left. All accounts of the device share it. */
export async function loadPersistedPool(key: string): Promise<PoolState | null> {
  const stored = parseJson(await getKv(key));
  if (!isRecord(stored)) return null;
  const texts = (name: string) => listOf(stored, name, (text) => asText(text)) ?? [];
  return {
    locale: fieldOf(stored, 'locale', (code) => (isSupportedLocale(code) ? code : null)),
    queue: listOf(stored, 'queue', readDynamicSpark) ?? [],
    currentItem: readDynamicSpark(stored.currentItem),
    seenIds: texts('seenIds'),
    seenFingerprints: texts('seenFingerprints'),
    freshIn: null,
    isFetching: false,
  };
}

export function savePersistedPool(key: string, pool: PoolState): void {
  const { locale, queue, currentItem, seenIds, seenFingerprints } = pool;
  // Both seen lists lose their front: of 160 ids the first 10 go and the last 150 stay.
  const stored = {
    locale,
    queue,
    currentItem,
    seenIds: seenIds.slice(-MOST_IDS),
    seenFingerprints: seenFingerprints.slice(-MOST_FINGERPRINTS),
  };
  void setKv(key, JSON.stringify(stored));
}
