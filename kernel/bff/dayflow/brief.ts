/*
 * Fetches the day's brief and tasks and reduces loosely shaped answers to small, bounded rows.
 * `askRows` does the work for both: `listIn` finds the array within the envelope, then a reader
 * builds each row out of whichever field names the server used. Anything that looks like a payment
 * is refused on two levels, the whole payload or the single row. The brief has a second source,
 * asked only after the first has yielded nothing.
 */
import { ask } from '@/kernel/net/ask';
import { isFailure, parseMobileEnvelope } from '@/kernel/net/envelope';
import { fieldOf, idOf, listOf, withoutNone } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';

export const DAYFLOW_BRIEF_PATH = '/api/v1/dayflow/brief';
const DAYFLOW_TASKS_PATH = '/api/v1/dayflow/tasks';
/** The service’s own address for notes. @public */
export const DAYFLOW_NOTES_PATH = '/api/v1/dayflow/notes';
const SUMMARY_PATH = '/v1/today/summary';

/** Something worth knowing today. */
export interface DayflowBriefItem {
  id: string;
  title: string;
  body: string;
  tag?: string;
}

interface DayflowTask {
  id: string;
  title: string;
  body: string;
  done: boolean;
}

const MOST_ITEMS = 50;
const LONGEST_TITLE = 256;
const LONGEST_BODY = 4096;
const LONGEST_TAG = 64;
/** What carries one of these belongs to a payment and is refused. */
const PAYMENT_WORDS = /wallet|payment|checkout|ledger|iap|sku|credits|billing/i;

/** Null for none, whatever the reason. */
export async function fetchDayflowBrief(): Promise<DayflowBriefItem[] | null> {
  const brief = await askRows(DAYFLOW_BRIEF_PATH, ['brief', 'items'], readBriefItem);
  if (brief.ok) return brief.value;
  // Runs one after the other on purpose: the summary is a substitute, not an addition. An empty
  // brief also leads here, because `askRows` treats no rows as a failure.
  const summary = await askRows(SUMMARY_PATH, ['brief', 'items', 'summary'], readBriefItem);
  return valueOr(null)(summary);
}

/** For hosts that show the day’s plan. @public */
export async function fetchDayflowTasks(): Promise<DayflowTask[] | null> {
  return valueOr(null)(await askRows(DAYFLOW_TASKS_PATH, ['tasks', 'items'], readTask));
}

/** Always null: notes are read from the workspace, and the day's plan has none. @public */
export async function fetchDayflowNotes(): Promise<null> {
  return null;
}

function askRows<Row extends { id: string }>(
  path: string,
  keys: readonly string[],
  read: (row: JsonRecord) => Row | null,
): Promise<Result<Row[]>> {
  return ask(path, (answer) => {
    const readRow = (row: unknown) => (isRecord(row) && !isOfPayment(row) ? read(row) : null);
    // The empty key list means that the array itself is the list, as `listIn` has already found
    // it. `unique` compares the read rows by `id`, which is why `Row` must have one.
    const rows = listOf(listIn(answer, keys), [], readRow, { max: MOST_ITEMS, unique: 'id' });
    return rows?.length ? rows : null;
  });
}

function listIn(answer: unknown, keys: readonly string[]): unknown[] | null {
  const payload = parseMobileEnvelope(answer);
  if (Array.isArray(payload)) return payload;
  if (!isRecord(payload) || isFailure(payload) || isOfPayment(payload)) return null;
  const list = fieldOf(payload, keys, (value) => (Array.isArray(value) ? value : null));
  // Goes one `result` deeper only if no key holds an array here: `{ result: { items: […] } }`
  // takes two rounds. Each round repeats the checks for failure and payment, so a refused outer
  // record hides whatever is inside.
  return list ?? (isRecord(payload.result) ? listIn(payload.result, keys) : null);
}

function readBriefItem(row: JsonRecord): DayflowBriefItem | null {
  const words = wordsOf(
    row,
    ['title', 'name', 'headline'],
    ['body', 'content', 'summary', 'detail', 'text'],
  );
  return words && { ...words, ...withoutNone({ tag: writtenIn(row, ['tag'], LONGEST_TAG) }) };
}

function readTask(row: JsonRecord): DayflowTask | null {
  const words = wordsOf(row, ['title', 'name'], ['content', 'body', 'detail']);
  // Accepts true or the number 1 in either field; the texts `"true"` and `"1"` do not count as
  // done.
  const isDone = [row.completed, row.done].some((value) => value === true || value === 1);
  return words && { ...words, done: isDone };
}

function wordsOf(row: JsonRecord, titles: readonly string[], bodies: readonly string[]) {
  const id = idOf(row, 'id', { fromNumber: true });
  const title = writtenIn(row, titles, LONGEST_TITLE);
  // Id and title are required, the body is not: `{ id: 'a', name: 'Call' }` gives `Call` for both
  // title and body.
  return id && title ? { id, title, body: writtenIn(row, bodies, LONGEST_BODY) ?? title } : null;
}

/** Numbers count as they are written. */
function writtenIn(row: JsonRecord, keys: readonly string[], max: number): string | null {
  // The limit is checked inside the callback, so a text that is too long counts as missing and the
  // next key gets its turn: a body of 5000 characters gives way to a short `summary`.
  return fieldOf(row, keys, (value) =>
    asText(Number.isFinite(value) ? String(value) : value, { max }),
  );
}

function isOfPayment(record: JsonRecord): boolean {
  // Looks at the names of the record's own fields, not at values or nested records. A word
  // anywhere in a name is enough, in any case, as in `userCREDITSleft`.
  return Object.keys(record).some((key) => PAYMENT_WORDS.test(key));
}
