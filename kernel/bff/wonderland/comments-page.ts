import { fieldOf, recordOf } from '@/kernel/net/fields';
import { hasAnyKey, type JsonRecord } from '@/kernel/net/values';
import { readPage, shownTextOf, wholeNumber } from './page-rules';

const ACCENTS = ['violet', 'mint', 'cyan'] as const;

/** What somebody says about the app. */
export interface WonderComment {
  id: string;
  author: string;
  /** To be shown as it is. */
  time: string;
  body: string;
  accent: (typeof ACCENTS)[number];
  likes: number;
}

export interface WonderCommentsPage {
  /** In the server's order, never none. */
  comments: WonderComment[];
  count: number;
  fetchedAt: string | null;
}

/** A record with one of these keys is a sample of the server, and names a text instead of containing it. */
const SAMPLE_KEYS = ['authorKey', 'author_key', 'bodyKey', 'body_key'];

export function readCommentsPage(body: unknown): WonderCommentsPage | null {
  const page = readPage(body, { lists: ['comments', 'items'], read: readComment, unique: 'id' });
  return page && { comments: page.rows, count: page.rows.length, fetchedAt: page.fetchedAt };
}

function readComment(row: JsonRecord): WonderComment | null {
  if (hasAnyKey(row, SAMPLE_KEYS)) return null;
  const id = shownTextOf(row, 'id', 128);
  const author =
    shownTextOf(row, 'author', 64) ?? shownTextOf(recordOf(row, 'user'), ['handle', 'name'], 64);
  const time = shownTextOf(row, ['time', 'time_label', 'created_at'], 64);
  const body = shownTextOf(row, ['body', 'text', 'content'], 2000);
  const accent = ACCENTS.find((known) => known === row.accent);
  const likes = fieldOf(row, ['likes', 'like_count'], wholeNumber);
  if (!id || !author || !time || !body || !accent || likes === null) return null;
  return { id, author, time, body, accent, likes };
}
