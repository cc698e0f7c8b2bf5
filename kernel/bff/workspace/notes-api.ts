/*
 * Loads, adds, changes and deletes the notes of the signed-in user's workspace. Loading asks for
 * overlapping pages and joins them, and tells whether the result is surely the whole list. Adding
 * answers with a full note even when the server returns just an id; changing and deleting go
 * through `askRow`, which refuses ids that only the device knows.
 */
import { askAsUser } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { fieldOf, firstOf, idOf, recordOf, withoutNone } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asText } from '@/kernel/net/values';
import { askRow } from './ask-row';
import { parseAssetRefs } from './asset-id';
import type { NoteKind } from './note-kinds';
import { mapNote, noteId, type WorkspaceNote } from './note-row';
import { titleFromText } from './title-from-text';
import type { WorkspacePage } from './workspace-page';

export const WORKSPACE_NOTES_PATH = '/v1/workspace/notes';

const PAGE_LIMIT = 50;
/**
 * Each page begins with the last row of the page before. If that row is a different one, the list has changed between
 * the two requests.
 */
const PAGE_STRIDE = PAGE_LIMIT - 1;
/**
 * They start at rows 49, 98 and 147, so the walk sees at most 50 + 3 × 49 = 197 different rows.
 */
const LATER_PAGES = [1, 2, 3];
/** As many as all pages can show. */
export const NOTES_WALK_MAX = PAGE_LIMIT + LATER_PAGES.length * PAGE_STRIDE;

interface NoteWrite {
  text: string;
  title?: string;
  kind?: NoteKind;
  source?: string;
  createdAt?: string;
  assetRefs?: readonly string[];
}

/**
 * `size` counts the rows as they came, `ids` those with an id, and `rows` those with a text as
 * well. The differences between them decide what `joinPages` may claim.
 */
interface RawNotePage {
  rows: WorkspaceNote[];
  ids: string[];
  size: number;
  head: string | null;
  tail: string | null;
}

/**
 * A first page that is not full is the whole list. Otherwise the later pages are requested
 * together and looked at in order. If the page at 49 brings 10 rows and begins with the last id of
 * the first page, the result is 59 rows and complete.
 */
export async function fetchWorkspaceNotePage(): Promise<Result<WorkspacePage<WorkspaceNote>>> {
  const first = await askPage(0);
  if (!first.ok) return first;
  if (first.value.size < PAGE_LIMIT) return { ok: true, value: joinPages([first.value], true) };
  const later = await Promise.all(LATER_PAGES.map((page) => askPage(page * PAGE_STRIDE)));
  const pages = [first.value];
  let overlaps = true;
  for (const page of later) {
    // What was loaded before the failure is still shown, but not as the whole list.
    if (!page.ok) return { ok: true, value: joinPages(pages, false) };
    const { tail } = pages.at(-1) as RawNotePage;
    // A last row without an id proves nothing, so it counts as a break. One break holds for the
    // rest of the walk.
    overlaps &&= tail !== null && page.value.head === tail;
    pages.push(page.value);
    // A short page ends the list; the pages after it were requested too, but are not used.
    if (page.value.size < PAGE_LIMIT) return { ok: true, value: joinPages(pages, overlaps) };
  }
  // All four pages were full, so more notes may follow.
  return { ok: true, value: joinPages(pages, false) };
}

/** Sent again under the same id, it gets the first answer: nothing is stored twice. */
export async function postWorkspaceNote(
  note: NoteWrite,
  requestId?: string,
): Promise<Result<WorkspaceNote>> {
  const { createdAt, source = 'today' } = note;
  const assetRefs = parseAssetRefs(note.assetRefs);
  const body = {
    source,
    ...wordsOf(note),
    ...withoutNone({ createdAt, assetRefs: assetRefs.length > 0 ? assetRefs : null }),
  };
  return askAsUser({ path: WORKSPACE_NOTES_PATH, body, requestId }, (answer) => {
    const row = answeredNote(answer);
    // Some answers name just the new id. The note is then put together from what was sent, so the
    // caller gets one either way.
    const id = noteId(row) ?? idOf(parseMobileEnvelope(answer), 'id');
    return mapNote(row) ?? (id ? { ...sent(note), id, source, assetRefs } : null);
  });
}

export function updateWorkspaceNote(id: string, note: NoteWrite): Promise<Result<true>> {
  const words = wordsOf(note);
  // The same words go out under both names, `text` and `content`.
  const body = { ...words, content: words.text };
  return askRow({ of: WORKSPACE_NOTES_PATH, id, method: 'put', body });
}

export function deleteWorkspaceNote(id: string): Promise<Result<true>> {
  return askRow({ of: WORKSPACE_NOTES_PATH, id, method: 'delete' });
}

function askPage(offset: number): Promise<Result<RawNotePage>> {
  const query = { limit: PAGE_LIMIT, offset: offset || null };
  return askAsUser({ path: WORKSPACE_NOTES_PATH, query }, (answer) => {
    const payload = parseMobileEnvelope(answer);
    const asList = (value: unknown) => (Array.isArray(value) ? value : null);
    const rows = asList(payload) ?? fieldOf(payload, ['notes', 'items'], asList);
    // Null means that the answer holds no list. An empty list is a page all the same, with size 0
    // and no head or tail.
    return (
      rows && {
        rows: rows.flatMap((row) => mapNote(row) ?? []),
        ids: rows.flatMap((row) => noteId(row) ?? []),
        size: rows.length,
        head: noteId(rows[0]),
        tail: noteId(rows.at(-1)),
      }
    );
  });
}

/**
 * The shared row of two pages arrives twice, and the first one stays. `onPage` also has the ids of
 * notes that could not be read, so they are not mistaken for deleted ones. A row without an id
 * cannot be named there, so it makes the list incomplete.
 */
function joinPages(pages: readonly RawNotePage[], complete: boolean): WorkspacePage<WorkspaceNote> {
  const rows = new Map<string, WorkspaceNote>();
  for (const row of pages.flatMap((page) => page.rows)) {
    if (!rows.has(row.id)) rows.set(row.id, row);
  }
  const onPage = new Set(pages.flatMap(({ ids }) => ids));
  const isWhole = complete && pages.every(({ ids, size }) => ids.length === size);
  return { rows: [...rows.values()], complete: isWhole, onPage };
}

function answeredNote(answer: unknown): unknown {
  const payload = parseMobileEnvelope(answer);
  return recordOf(payload, 'note') ?? firstOf({ payload }, 'payload');
}

function wordsOf({ text, title, kind }: NoteWrite) {
  return { text: text.trim(), ...withoutNone({ title: asText(title), kind }) };
}

function sent({ text, title, kind, createdAt }: NoteWrite) {
  const trimmed = text.trim();
  return {
    title: asText(title) ?? titleFromText(trimmed),
    text: trimmed,
    kind: kind ?? null,
    createdAt: createdAt ?? new Date().toISOString(),
  };
}
