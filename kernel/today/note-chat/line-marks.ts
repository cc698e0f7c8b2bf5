/*
 * Keeps the ids of liked, starred and saved replies in a record each, and the words of starred
 * replies in a fourth. Ids are added at the end and starred items at the front, so their caps cut
 * from opposite ends. Starring changes the ids first, and the outcome decides what happens to the
 * words.
 */
import { textOf, withoutNone } from '@/kernel/net/fields';
import { createKeptRecord, type KeptRecord } from '@/kernel/workspace/kept-record';
import { mergeById } from '@/kernel/workspace/merge-by-id';
import type { RecordPrefix } from '@/kernel/workspace/stored-records';

/** A reply that the user has starred, with its words: it can be listed without its chat. */
interface NoteChatFavItem {
  id: string;
  text: string;
  /** What the chat was about. */
  contextTitle?: string;
  /** When it was starred. */
  createdAt: string;
}

const MOST_MARKS = 200;
const MOST_ITEMS = 100;

/** Ids of replies, the latest last. */
type LineMarks = KeptRecord<readonly string[]>;

export const likedLines = createLineMarks('orvanta.note_chat.likes');
export const favoriteLines = createLineMarks('orvanta.note_chat.favorites');
/** Those that were saved as a note. */
export const savedLines = createLineMarks('orvanta.note_chat.saved');

/** The latest first. */
const favoriteItems = createKeptRecord<readonly NoteChatFavItem[]>({
  prefix: 'orvanta.note_chat.fav_items',
  empty: [],
  // An unreadable entry is left out by itself; the rest of the list survives.
  parse: (stored) =>
    Array.isArray(stored) ? stored.flatMap((item) => readItem(item) ?? []) : null,
  merge: (account, guest) => mergeById(guest, account).slice(0, MOST_ITEMS),
  kind: 'mark',
});

export async function markNoteLineSaved(lineId: string): Promise<void> {
  // An id already present yields null instead of a list, so it is neither doubled nor moved to the
  // end.
  await savedLines.change((ids) => (ids.includes(lineId) ? null : withMark(ids, lineId)));
}

/** Whether the reply is liked now. */
export function toggleNoteChatLike(lineId: string): Promise<boolean> {
  return toggle(likedLines, lineId);
}

/** Whether the reply is starred now. */
export async function toggleNoteChatFavorite(
  id: string,
  text: string,
  contextTitle?: string,
): Promise<boolean> {
  const isStarred = await toggle(favoriteLines, id);
  await favoriteItems.change((items) => {
    // The old entry goes in both cases: unstarring ends here, and starring can't list a reply
    // twice.
    const others = items.filter((item) => item.id !== id);
    if (!isStarred) return others;
    const item = withoutNone({ id, text, contextTitle, createdAt: new Date().toISOString() });
    return [item, ...others].slice(0, MOST_ITEMS);
  });
  return isStarred;
}

async function toggle(marks: LineMarks, id: string): Promise<boolean> {
  const changed = await marks.change((ids) =>
    ids.includes(id) ? ids.filter((other) => other !== id) : withMark(ids, id),
  );
  // If the change gives back no list, the stored one is loaded to answer with the state that
  // really holds.
  return (changed ?? (await marks.load())).includes(id);
}

function withMark(ids: readonly string[], id: string): readonly string[] {
  // With 200 ids stored, one more pushes out the first, the oldest.
  return [...ids, id].slice(-MOST_MARKS);
}

function createLineMarks(prefix: RecordPrefix): LineMarks {
  return createKeptRecord<readonly string[]>({
    prefix,
    empty: [],
    parse: (stored) =>
      Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : null,
    // The Set keeps the first of two equal ids, so a shared one holds the account's place; beyond
    // 200, the cut starts with the account's oldest.
    merge: (account, guest) => [...new Set([...account, ...guest])].slice(-MOST_MARKS),
    kind: 'mark',
  });
}

function readItem(stored: unknown): NoteChatFavItem | null {
  const [id, text, createdAt] = [
    textOf(stored, 'id'),
    textOf(stored, 'text'),
    textOf(stored, 'createdAt'),
  ];
  // An item without id or words is useless in a list; a missing date is merely replaced by the
  // time of reading.
  if (!id || !text) return null;
  return withoutNone({
    id,
    text,
    contextTitle: textOf(stored, 'contextTitle'),
    createdAt: createdAt ?? new Date().toISOString(),
  });
}
