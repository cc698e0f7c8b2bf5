import { isTitleFromText } from '@/kernel/today/notebook/title-to-read';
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
  const join = <T>(read: (words: Words) => T) =>
    joinField([told, ...sent].map(read), read(row), read(theirs));
  const isSent = <T>(read: (words: Words) => T) => sent.some((words) => read(words) === read(row));
  const joinShort = <T>(read: (words: Words) => T, isGiven = true) =>
    join(read) ?? read(isGiven && !isSent(read) ? row : theirs);
  const isTitle = ({ title, body }: Words) => repeatsTitle === true && body === title;
  // Where neither has a text of its own, the title is all that somebody has written.
  const isTitleAll = isTitle(row) && isTitle(theirs);
  const textOf = (words: Words) => (isTitle(words) && !isTitleAll ? '' : words.body);

  // It may have arrived, and somebody has gone on with it there. The beginning of a long text can't tell.
  const isGoneOn =
    isSent(textOf) && !row.isCut && hasSeen(textOf(theirs), textOf(row), textOf(told));
  const text = join(textOf) ?? (isGoneOn ? textOf(theirs) : null);
  const done = row.done === told.done ? theirs.done : row.done;
  // Each text keeps its title, which may be but its beginning.
  if (text === null) return [asTold({ ...theirs, done }, theirs), asNewRow(row, newId)];

  // One that was only made from the text gives way to one that somebody gave.
  const title = joinShort((words) => words.title, isTitle(row) || !isTitleFromText(row));
  const kind = joinShort((words) => words.kind);
  const body = text || title;
  const isCut = body === theirs.body ? theirs.isCut : undefined;
  const { isRefused } = row;
  return [asTold({ ...theirs, title, body, kind, done, isCut, isRefused }, theirs)];
}

/** The workspace may have put the blanks otherwise. */
function isSame(one: unknown, other: unknown): boolean {
  const plain = (text: unknown) =>
    typeof text === 'string' ? text.trim().replace(/\s+/g, ' ') : text;
  return plain(one) === plain(other);
}

/** What a field says now; null where both sides have written. `past` are the words told, and those sent since then. */
function joinField<T>(past: readonly T[], ours: T, theirs: T): T | null {
  if (ours === theirs || past.every((one) => one === ours)) return theirs;
  // Words from here mean that the latest have not arrived.
  return past.some((one) => isSame(one, theirs)) ? ours : null;
}

/**
 * Whether `theirs` was written by somebody who had `ours` before them, and not only the text of `before`: the new words
 * are all there, and none that went.
 */
function hasSeen(theirs: string, ours: string, before: string): boolean {
  if (theirs.includes(ours)) return true;
  const [there, here, past] = [wordsIn(theirs), wordsIn(ours), wordsIn(before)];
  const isNew = (word: string) => !past.includes(word);
  const hasGone = (word: string) => !here.includes(word);
  return (
    here.filter(isNew).every((word) => there.includes(word)) &&
    !past.filter(hasGone).some((word) => there.includes(word))
  );
}

function wordsIn(text: string): string[] {
  return text.split(/[\s.,;:!?，。、；：！？]+/).filter(Boolean);
}
