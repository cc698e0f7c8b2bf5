import { isRecord } from '@/kernel/net/values';
import { isLocalWorkspaceDraftId } from '@/kernel/workspace/bucket';
import { contentKey } from './content-key';
import type { ListName, ListRow, ServerListRow } from './list-parts';
import { createUnsentPart } from './unsent-record';

/** A draft as it went out. */
interface Posted<Row> {
  draft: Row;
  /** When, in milliseconds. */
  at: number;
  /** What the workspace calls it; missing while no answer has come. */
  id?: string;
  /** The user has deleted it since. */
  isGone?: boolean;
}

export interface FoundDrafts<Row, ServerRow> {
  /** Drafts on the device that are in the workspace too, by their draft ids. `told` is the draft as it was sent. */
  landed: ReadonlyMap<string, { row: ServerRow; told: Row }>;
  /** Rows of drafts that have been deleted, or that the workspace has twice. */
  surplus: ReadonlySet<string>;
}

const MOST = 50;
/** A request may still reach the workspace this long after it was sent. */
const LATEST_MS = 60_000;
/** The clocks of a phone and of a server differ. */
const CLOCK_MS = 600_000;

/**
 * Remembers what was posted until a read has shown what became of it: an answer may get lost after the workspace has
 * acted, and a browser sends a request again by itself. By then the draft may say something else, or be gone.
 */
export function createPostedDrafts<Row extends ListRow>(
  list: ListName,
  parse: (stored: unknown) => Row | null,
) {
  const part = createUnsentPart(list, 'posted');

  function parsePosted(stored: unknown): readonly Posted<Row>[] {
    const draft = isRecord(stored) ? parse(stored.draft) : null;
    if (!draft || !isRecord(stored) || typeof stored.at !== 'number') return [];
    const { at, id, isGone } = stored;
    return [
      { draft, at, ...(typeof id === 'string' && { id }), ...(isGone === true && { isGone }) },
    ];
  }

  const change = (update: (posted: readonly Posted<Row>[]) => readonly Posted<Row>[]) =>
    part.change((stored) => update(stored.flatMap(parsePosted)));

  return {
    load: async () => (await part.load()).flatMap(parsePosted),

    /** Before it goes out: the app may end before the answer comes. */
    note: (draft: Row) => change((posted) => [{ draft, at: Date.now() }, ...posted].slice(0, MOST)),

    noteLanded: (draftId: string, id: string) =>
      change((posted) => {
        const last = posted.find(({ draft }) => draft.id === draftId);
        return posted.map((one) => (one === last ? { ...one, id } : one));
      }),

    noteGone: (gone: readonly string[]) =>
      part.change((stored) => {
        const isOne = ({ draft, id = '' }: Posted<Row>) =>
          gone.includes(draft.id) || gone.includes(id);
        const all = stored.flatMap(parsePosted);
        return all.some(isOne)
          ? all.map((one) => (isOne(one) ? { ...one, isGone: true } : one))
          : stored;
      }),

    /** How the workspace calls the draft, also when another tab has posted it. */
    landingOf: async (draftId: string) =>
      (await part.readNow())
        .flatMap(parsePosted)
        .find(({ draft, id }) => draft.id === draftId && id !== undefined)?.id,

    /** Whether the user has deleted the draft, also in another tab. */
    isGone: async (draftId: string) =>
      (await part.readNow())
        .flatMap(parsePosted)
        .some(({ draft, isGone }) => draft.id === draftId && isGone === true),

    /** Forgets drafts that were sent long before this read began: the read has shown whether they arrived. */
    forget: (readAt: number) =>
      part.change((stored) => {
        const left = stored.flatMap(parsePosted).filter(({ at }) => readAt - at < LATEST_MS);
        // Every tab does this after a read. Writing without a change could overwrite what another tab has just added.
        return left.length === stored.length ? stored : left;
      }),
  };
}

export type PostedDrafts<Row extends ListRow> = ReturnType<typeof createPostedDrafts<Row>>;

/** Finds what was posted among the rows that the device doesn't know yet. */
export function findPosted<Row extends ListRow, ServerRow extends ServerListRow>(
  posted: readonly Posted<Row>[],
  rows: readonly ServerRow[],
  device: readonly Row[],
): FoundDrafts<Row, ServerRow> {
  const held = new Set(device.map(({ id }) => id));
  const unknown = new Set(rows.filter(({ id }) => !held.has(id)));
  const landed = new Map<string, { row: ServerRow; told: Row }>();
  const surplus = new Set<string>();
  const isWaiting = ({ draft, id }: Posted<Row>) => id === undefined && held.has(draft.id);
  // Drafts that still wait for a row come first. Their words may have changed since, so no other draft may take that
  // row.
  const inTurn = [...posted.filter(isWaiting), ...posted.filter((one) => !isWaiting(one))];
  for (const { draft, at, id = draft.id, isGone } of inTurn) {
    let isThere = held.has(id);
    for (const row of unknown) {
      if (!isFrom(row, draft, at)) continue;
      const heir = device.find(
        (one) =>
          isLocalWorkspaceDraftId(one.id) &&
          !landed.has(one.id) &&
          (one.id === draft.id || contentKey(one) === contentKey(draft)),
      );
      // The device may have lost this note, so the workspace's copy must stay. Only duplicates and deleted notes are
      // removed.
      if (!heir && !isGone && !isThere) continue;
      unknown.delete(row);
      isThere = true;
      if (heir) landed.set(heir.id, { row, told: draft });
      else surplus.add(row.id);
    }
  }
  return { landed, surplus };
}

/** The same words may have been written elsewhere too, long before or since. */
function isFrom(row: ServerListRow, draft: ListRow, postedAt: number): boolean {
  const madeAt = Date.parse(row.createdAt ?? '');
  return (
    contentKey({ title: row.title, body: row.text }) === contentKey(draft) &&
    String(row.assetRefs ?? '') === String(draft.assetRefs ?? '') &&
    madeAt > Date.parse(draft.createdAt ?? '') - CLOCK_MS &&
    madeAt < postedAt + LATEST_MS + CLOCK_MS
  );
}
