import { asNewRow, asTold, type SyncedRow, type Words } from './synced-row';

export interface JoinOptions {
  /** A row without a text of its own has its title as text. */
  repeatsTitle?: boolean;
  /** For a row of its own, where the texts of both sides have to stay. */
  newId: string;
}

/**
 * Joins a row with the same row of the workspace, `theirs`. Title, text and kind each count for themselves. Where both
 * sides have written, the text there stays, and that of this device becomes another row beside it. A title or kind that
 * never went out takes the place of what is there.
 */
export function joinRow<Row extends SyncedRow>(
  row: Row,
  theirs: Row,
  { repeatsTitle, newId }: JoinOptions,
): readonly Row[] {
  const { told = row, sent = [] } = row;
  const join = <T>(read: (words: Words) => T, isWithin?: (ours: T, there: T) => boolean) =>
    joinField([told, ...sent].map(read), read(row), read(theirs), isWithin);
  const textOf = ({ title, body }: Words) => (repeatsTitle && body === title ? '' : body);
  // The beginning of a long text stands in many others.
  const isWithin = (ours: string, there: string) => !row.isCut && there.includes(ours);

  const joinShort = <T>(read: (words: Words) => T) =>
    join(read) ?? read(sent.some((words) => read(words) === read(row)) ? theirs : row);

  const title = joinShort((words) => words.title);
  const kind = joinShort((words) => words.kind);
  const text = join(textOf, isWithin);
  const body = text === null ? theirs.body : text || title;
  const isCut = body === theirs.body ? theirs.isCut : undefined;
  const done = row.done === told.done ? theirs.done : row.done;
  const { isRefused } = row;
  const joined = asTold({ ...theirs, title, body, kind, done, isCut, isRefused }, theirs);
  return text === null ? [joined, asNewRow({ ...row, title, kind }, newId)] : [joined];
}

/** The workspace may have put the blanks otherwise. */
function isSame(one: unknown, other: unknown): boolean {
  const plain = (text: unknown) =>
    typeof text === 'string' ? text.trim().replace(/\s+/g, ' ') : text;
  return plain(one) === plain(other);
}

/** What a field says now; null where both sides have written. `past` are the words told, and those sent since then. */
function joinField<T>(
  past: readonly T[],
  ours: T,
  theirs: T,
  isWithin: (ours: T, there: T) => boolean = () => false,
): T | null {
  if (ours === theirs || past.every((one) => one === ours)) return theirs;
  // Words from here mean that the latest have not arrived.
  if (past.some((one) => isSame(one, theirs))) return ours;
  return ours === past.at(-1) && isWithin(ours, theirs) ? theirs : null;
}
