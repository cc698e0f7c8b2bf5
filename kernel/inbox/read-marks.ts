/*
 * Keeps the ids of messages read on this device in one record and offers the calls that add,
 * remove, list, count and clear them. Adding and removing work out the new list from the present
 * marks and answer null when nothing would differ.
 */
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

const MOST_MARKS = 400;

/** The messages that were read on this device, the latest first. The server keeps flags of its own. */
export const inboxReadMarks = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.inbox.read',
  empty: [],
  // Unusable entries are dropped one by one; only a value that is no array gives null.
  parse: (stored) => (Array.isArray(stored) ? stored.filter(isId) : null),
  kind: 'mark',
});

export async function markInboxRead(ids: readonly string[]): Promise<void> {
  await inboxReadMarks.change((marks) => {
    // An id that is already marked keeps its place and doesn't move to the front.
    const added = ids.filter((id) => isId(id) && !marks.includes(id));
    // With 400 marks and 3 new ones the list is 403 long, and the last three, the oldest, fall
    // off. The Set drops ids given twice.
    return added.length > 0 ? [...new Set([...added, ...marks])].slice(0, MOST_MARKS) : null;
  });
}

export async function unmarkInboxRead(ids: readonly string[]): Promise<void> {
  await inboxReadMarks.change((marks) => {
    const left = marks.filter((id) => !ids.includes(id));
    return left.length < marks.length ? left : null;
  });
}

export async function listReadInboxIds(): Promise<ReadonlySet<string>> {
  return new Set(await inboxReadMarks.load());
}

export async function countInboxReadMarks(): Promise<number> {
  return (await listReadInboxIds()).size;
}

export async function clearInboxReadMarks(bucket?: WorkspaceBucket) {
  const { landing, own } = await inboxReadMarks.clearIn(bucket);
  return { landing, marks: own.length };
}

export function subscribeInboxRead(listener: (ids: ReadonlySet<string>) => void): () => void {
  return inboxReadMarks.subscribe((marks) => listener(new Set(marks)));
}

function isId(value: unknown): value is string {
  return typeof value === 'string' && value.trim() !== '';
}
