import type { WorkspacePage } from '@/kernel/bff/workspace/workspace-page';
import { isLocalWorkspaceDraftId } from '@/kernel/workspace/bucket';
import { landRow } from './land-row';
import { type SyncedRow, waysToSend } from './synced-row';

/** So much the clocks of a device and the workspace may differ. */
const CLOCKS_MS = 600_000;
/** No workspace cuts a title that is shorter. */
const LEAST_CUT = 40;

export interface JoinRules<Row extends SyncedRow, ServerRow extends { id: string }> {
  /** The row as the workspace has it, with what only the device's own knows. That one itself if nothing is new. */
  rowOf(there: ServerRow, own?: Row): Row;
  /** Whether two rows are one, because they say the same. */
  isOne(one: Row, other: Row): boolean;
  /** Gives rows from elsewhere their places among those of the device. */
  place(
    held: readonly Row[],
    added: readonly Row[],
    page: WorkspacePage<ServerRow>,
  ): readonly Row[];
  /** What the workspace doesn't list any more stays on the device. */
  keepsUnlisted?: boolean;
  /** A row without a text of its own has its title as text. */
  repeatsTitle?: boolean;
}

/** An answer of the workspace, and what the device had as it was asked. */
export interface Reading<Row, ServerRow> {
  before: readonly Row[];
  page: WorkspacePage<ServerRow>;
}

/**
 * The device's rows after a read. A row of which something waited or was sent since the read began stays as it is: the
 * answer may be older.
 */
export function joinRead<Row extends SyncedRow, ServerRow extends { id: string }>(
  now: readonly Row[],
  { before, page }: Reading<Row, ServerRow>,
  rules: JoinRules<Row, ServerRow>,
): readonly Row[] {
  const [was, held, listed] = [byId(before), byId(now), byId(page.rows)];
  const isUnlisted = ({ id }: Row) => page.complete && !page.onPage.has(id) && !rules.keepsUnlisted;
  let rows: readonly Row[] = now.flatMap((row) => {
    if (row.gone === 'everywhere') return was.get(row.id)?.gone === 'everywhere' ? [] : row;
    if (!isQuiet(row, was.get(row.id))) return row;
    const there = listed.get(row.id);
    return there ? rules.rowOf(there, row) : isUnlisted(row) ? [] : row;
  });
  // What isn't here any more has been deleted since the read began.
  const news = page.rows.filter(({ id }) => !held.has(id) && !was.has(id));
  const added = new Set(news.map((there) => rules.rowOf(there)));
  const land = (draft: Row, found: Taken<Row> | null) => {
    if (!found) return;
    added.delete(found.made);
    rows = landRow(rows, { ...rules, draft, ...found });
  };
  for (const draft of now.filter(isDraft)) land(draft, findTaken(draft, added, rows, rules.isOne));
  for (const draft of rows.filter(isDraft)) land(draft, findChanged(draft, added));
  const joined = rules.place(rows, [...added], page);
  return joined.length === now.length && joined.every((row, at) => row === now[at]) ? now : joined;
}

/** Whether nothing of the row was to be sent, then and now, and nothing has been since. */
function isQuiet<Row extends SyncedRow>(row: Row, was: Row | undefined): boolean {
  if (!was || isDraft(row) || waysToSend(row).length > 0 || waysToSend(was).length > 0)
    return false;
  return row === was || (row.heard === was.heard && waysToSend({ ...row, told: was }).length === 0);
}

/** A row of the workspace that a draft has become, and the words that it has taken. */
interface Taken<Row> {
  taken: Row;
  made: Row;
}

/**
 * The row of the workspace that a draft has become, with the words that it has taken: an answer got lost, or the same was
 * written elsewhere.
 */
function findTaken<Row extends SyncedRow>(
  draft: Row,
  added: ReadonlySet<Row>,
  held: readonly Row[],
  isOne: JoinRules<Row, { id: string }>['isOne'],
): Taken<Row> | null {
  const { sent } = draft;
  if (!sent) {
    const known = held.filter((row) => !isDraft(row) && !row.gone);
    const made = [...added, ...known].find((row) => isOne(draft, row));
    return made ? { taken: draft, made } : null;
  }
  for (const words of sent) {
    const taken = { ...draft, ...words };
    const same = [...added].filter((row) => {
      // The workspace cuts a long title, and it may have been ticked elsewhere since.
      const isCut = row.title.length >= LEAST_CUT && taken.title.startsWith(row.title);
      return isOne({ ...taken, ...(isCut && { title: row.title }), done: row.done }, row);
    });
    // Deleted is only what can't be an earlier row that says the same.
    const made = draft.gone ? same.find((row) => isFrom(draft, row)) : same[0];
    if (made) return { taken, made };
  }
  return null;
}

/**
 * One that says something else by now: another device has gone on with it. Only the time tells, where it was sent along:
 * the same text under another title may be somebody else's.
 */
function findChanged<Row extends SyncedRow>(
  draft: Row,
  added: ReadonlySet<Row>,
): Taken<Row> | null {
  const [words] = draft.sent ?? [];
  const time = Date.parse(draft.createdAt ?? '');
  if (!words || draft.gone) return null;
  const made = [...added].find(({ createdAt }) => Date.parse(createdAt ?? '') === time);
  return made ? { taken: { ...draft, ...words }, made } : null;
}

/** Whether a row was made as the draft went out. The workspace may have given it a time of its own. */
function isFrom({ createdAt = '', sentAt = 0 }: SyncedRow, { createdAt: made = '' }: SyncedRow) {
  return [Date.parse(createdAt), sentAt].some(
    (time) => Math.abs(Date.parse(made) - time) < CLOCKS_MS,
  );
}

function isDraft({ id }: SyncedRow): boolean {
  return isLocalWorkspaceDraftId(id);
}

function byId<Row extends { id: string }>(rows: readonly Row[]): ReadonlyMap<string, Row> {
  return new Map(rows.map((row) => [row.id, row]));
}
