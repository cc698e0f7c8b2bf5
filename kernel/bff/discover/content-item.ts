/*
 * Turns the server's answer for one published piece into a `DiscoverContent`. `mapContent` first
 * refuses failures, payment rows and pieces without an id or title; every other field becomes null
 * when it is missing or unreadable. The small factories at the end fix a limit or word list and
 * return readers for `fieldOf`.
 */
import { rejectText } from '@/kernel/i18n/display-copy';
import { isFailure, parseMobileEnvelope } from '@/kernel/net/envelope';
import { fieldOf, idOf, recordOf, textOf } from '@/kernel/net/fields';
import { asOneOf, isRecord } from '@/kernel/net/values';
import { isRefusedRow, readHeat, readMeta } from './discover-fields';

const KINDS = ['simple', 'video', 'audio', 'article', 'app', 'music'] as const;
const WAYS = ['preview', 'run', 'link'] as const;

/** A published piece with all that the server tells of it. */
export interface DiscoverContent {
  contentId: string;
  id: string;
  title: string;
  kind: (typeof KINDS)[number] | null;
  channel: string | null;
  mediaUrl: string | null;
  /** What opening it means. */
  open: (typeof WAYS)[number] | null;
  meta: string | null;
  detail: string | null;
  hot: string | null;
  author: string | null;
  fetchedAt: string | null;
}

export function mapContent(body: unknown): DiscoverContent | null {
  const payload = parseMobileEnvelope(body);
  // `receipt` is refused here on top of the usual payment words, so a field like `receipt_id`
  // discards the whole piece.
  if (!isRecord(payload) || isFailure(payload) || isRefusedRow(payload, ['receipt'])) return null;
  const contentId = idOf(payload, ['content_id', 'contentId', 'id']);
  const title = fieldOf(payload, 'title', readText(256));
  if (!contentId || !title) return null;
  // `id` falls back to `contentId`, so both are always filled. `open` may be a record or a bare
  // word: `'preview'` is wrapped as `{ kind: 'preview' }`, and one reader serves both.
  return {
    contentId,
    id: idOf(payload, 'id') ?? contentId,
    title,
    kind: fieldOf(payload, 'kind', readWord(KINDS)),
    channel: fieldOf(payload, 'channel', readText(64)),
    mediaUrl: textOf(payload, ['media_url', 'mediaUrl', 'cover_url'], {
      max: 2048,
      pattern: /^https?:\/\/\S+$/i,
    }),
    open: fieldOf(recordOf(payload, 'open') ?? { kind: payload.open }, 'kind', readWord(WAYS)),
    meta: readMeta(payload, readText, 128),
    detail: fieldOf(payload, ['detail', 'description', 'summary'], readText(2000)),
    hot: readHeat(payload, readText),
    author: fieldOf(payload, ['author', 'author_name'], readText(64)),
    fetchedAt: fieldOf(payload, ['fetched_at', 'fetchedAt'], readText(64)),
  };
}

function readText(max: number) {
  return (value: unknown): string | null => rejectText(value, max);
}

function readWord<const Word extends string>(words: readonly Word[]) {
  // Lower-cased before the comparison because the word lists are in lower case: `Music` matches
  // `music`, and an unlisted word gives null.
  return (value: unknown): Word | null => asOneOf(rejectText(value, 32)?.toLowerCase(), words);
}
