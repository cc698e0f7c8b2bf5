import { addressOf, listOf, recordOf, textOf } from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

/**
 * Something to open that the server recommends, exactly as it was sent. Whoever shows one reads and checks the fields
 * that it needs (`net/fields.ts`): `id`, `title`, `subtitle`, `detail`, `meta`, `tag`, `hot` (such as "1.2k"), `cover`,
 * `appId` and `cdnUrl` of the micro-app, `open` (`{ url, appId }`), `createdAt`, `score`.
 */
export type RecommendationItem = JsonRecord;

/** The app behind it; null for what is none. */
export function appOfItem(item: unknown): string | null {
  return textOf(recordOf(item, 'open'), 'appId') ?? textOf(item, 'appId');
}

/** Where its page is; null for what has none. */
export function pageOfItem(item: unknown): string | null {
  return addressOf(item, 'cdnUrl') ?? addressOf(recordOf(item, 'open'), 'url');
}

/** Null for an empty list and for what is none. */
export function readRecommendations(value: unknown): RecommendationItem[] | null {
  if (!Array.isArray(value)) return null;
  const items = listOf(value, [], (item) => (isRecord(item) ? item : null));
  return items?.length ? items : null;
}
