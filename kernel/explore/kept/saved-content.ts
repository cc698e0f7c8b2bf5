import { numberOf, textOf, withoutNone } from '@/kernel/net/fields';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { mergeById } from '@/kernel/workspace/merge-by-id';

/** A piece that the user has starred, as far as their list shows it. */
export interface SavedContent {
  id: string;
  title: string;
  meta?: string;
  hot?: string;
  /** In milliseconds. */
  savedAt: number;
}

type ContentToSave = Omit<SavedContent, 'savedAt'>;

/** What has left the list, and from where: enough to put it back. */
export interface SavedRemoval {
  row: SavedContent;
  at: number;
}

const SAVED_MAX = 120;

export const savedContent = createKeptRecord<readonly SavedContent[]>({
  prefix: 'orvanta.explore.saved',
  empty: [],
  parse: (stored) =>
    Array.isArray(stored) ? stored.map(readRow).filter((row) => row !== null) : null,
  merge: (account, guest) => mergeById(guest, account).slice(0, SAVED_MAX),
  kind: 'mark',
});

/** For followers outside of views. @public */
export const subscribeSavedContent = savedContent.subscribe;

/** For readers outside of views: the newest first. @public */
export async function listSavedContent(): Promise<SavedContent[]> {
  return [...(await savedContent.load())].sort((a, b) => b.savedAt - a.savedAt);
}

export async function isContentSaved(id: string): Promise<boolean> {
  const wanted = id.trim();
  return (await savedContent.load()).some((row) => row.id === wanted);
}

/** Whether the piece has been added: false when it was taken out, or nothing was written. */
export async function toggleSavedContent(piece: ContentToSave): Promise<boolean> {
  const row = readRow({ ...piece, savedAt: Date.now() });
  if (!row) return false;
  const rows = await savedContent.change((saved) => {
    const others = saved.filter(({ id }) => id !== row.id);
    return others.length < saved.length ? others : [row, ...others].slice(0, SAVED_MAX);
  });
  return rows?.includes(row) ?? false;
}

/** `saved` says whether it is still in the list. */
export async function dropSavedContent(
  id: string,
): Promise<{ saved: boolean; gone: SavedRemoval | null }> {
  const wanted = id.trim();
  if (!wanted) return { saved: true, gone: null };
  let found: SavedRemoval | 'none' | null = null;
  const changed = await savedContent.change((saved) => {
    const at = saved.findIndex((row) => row.id === wanted);
    const row = saved[at];
    found = row ? { row, at } : 'none';
    return row ? saved.toSpliced(at, 1) : null;
  });
  // Set while the list was looked at, which the compiler can't follow.
  const removal = found as SavedRemoval | 'none' | null;
  if (removal === 'none') return { saved: false, gone: null };
  return changed ? { saved: false, gone: removal } : { saved: true, gone: null };
}

/** Puts it back where it stood. Whether it is in the list afterwards. */
export async function restoreSavedContent({ row, at }: SavedRemoval): Promise<boolean> {
  const kept = readRow(row);
  if (!kept) return false;
  let isThere = false;
  const rows = await savedContent.change((saved) => {
    isThere = saved.some(({ id }) => id === kept.id);
    return isThere ? null : saved.toSpliced(Math.max(at, 0), 0, kept).slice(0, SAVED_MAX);
  });
  return isThere || (rows?.includes(kept) ?? false);
}

function readRow(value: unknown): SavedContent | null {
  const id = textOf(value, 'id');
  const title = textOf(value, 'title', { max: 240, cut: true });
  if (!id || !title) return null;
  return withoutNone({
    id,
    title,
    meta: textOf(value, 'meta', { max: 480, cut: true }),
    hot: textOf(value, 'hot', { max: 64, cut: true }),
    savedAt: numberOf(value, 'savedAt') ?? 0,
  });
}
