import { withoutNone } from '@/kernel/net/fields';
import { joinRow } from './join-row';
import { asTold, idsOf, type SyncedRow, type Words, waysToSend, wordsOf } from './synced-row';

interface Landing<Row> {
  draft: Row;
  /** The same row as the workspace has it. */
  made: Row;
  /** The words of the draft that the workspace has taken. */
  taken: Words & { request?: string };
  /** Others may have changed it since. */
  isUnsure?: boolean;
  repeatsTitle?: boolean;
}

/** The rows once a draft has its id from the workspace. What was written on here since is still to be sent. */
export function landRow<Row extends SyncedRow>(
  rows: readonly Row[],
  { draft, made, taken, isUnsure, repeatsTitle }: Landing<Row>,
): readonly Row[] {
  // A read may have brought it meanwhile, with words from elsewhere.
  const there = rows.find(({ id }) => id === made.id) ?? made;
  const theirs: Row = {
    ...there,
    // What only the device knows.
    ...withoutNone(draft),
    ...wordsOf(there),
    ...{ id: there.id, createdAt: there.createdAt, isCut: there.isCut },
    formerIds: [...idsOf(draft), ...(there.formerIds ?? [])],
  };
  const ours: Row = { ...draft, told: taken, sent: isUnsure ? [taken] : undefined };
  const [joined = theirs, ...apart] = joinRow(ours, theirs, { repeatsTitle, newId: draft.id });
  const told = asTold(joined, there.told ?? there, taken.request);
  const isOpen = isUnsure && waysToSend(told).includes('reword');
  const gone = draft.gone ?? there.gone;
  const one = { ...told, sent: there.sent ?? (isOpen ? [taken] : undefined), gone };
  const both = gone ? [one] : [one, ...apart];
  return rows.flatMap((row) => (row === draft ? both : row === there ? [] : row));
}
