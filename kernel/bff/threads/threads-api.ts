import { askAsUser, type Reader } from '@/kernel/net/ask';
import { isFailure, parseMobileEnvelope } from '@/kernel/net/envelope';
import { fieldOf, numberOf, recordOf } from '@/kernel/net/fields';
import type { Result } from '@/kernel/net/result';
import { asId } from '@/kernel/net/values';
import type { AssistantExtras } from './assistant-line';
import { threadRowMisfit, threadWriteBody, type WorkspaceThreadWrite } from './line-size';
import { groupByThread, readThreadRow, threadRowId, type WorkspaceThreadRow } from './thread-row';

export const ASSISTANT_SESSIONS_PATH = '/v1/assistant/sessions';
/** Where older backends keep the same. */
export const WORKSPACE_THREADS_PATH = '/v1/workspace/threads';

const PAGE_SIZE = 50;
/** Used after the server has failed to deliver a page of the usual size. */
const SMALL_PAGE_SIZE = 10;
const MOST_PAGES = 5;
const LAST_OFFSET = 10_000;

interface ThreadPage {
  rows: WorkspaceThreadRow[];
  /** How many there were, readable or not. */
  size: number;
  /** Whether each has said its id. */
  isNamed: boolean;
  total: number | null;
}

export interface ThreadLineFetch {
  /** 0 when no answer came. */
  status: number;
  line: WorkspaceThreadRow | null;
}

interface WorkspaceWalk {
  threads: AssistantExtras;
  /**
   * False when a later page could not be read, or a line came without its id: what is not in the threads may be in the
   * workspace all the same.
   */
  isWhole: boolean;
}

/**
 * The lines that the workspace keeps: the first ones, and of a long list the last ones. Null for a guest, and when
 * they can't be read.
 * @public
 */
export async function fetchWorkspaceThreads(): Promise<AssistantExtras | null> {
  return (await walkWorkspaceThreads())?.threads ?? null;
}

export async function walkWorkspaceThreads(): Promise<WorkspaceWalk | null> {
  let limit = PAGE_SIZE;
  let page = await fetchPage(0, limit);
  if (!page.ok && [400, 502].includes(page.failure.status)) {
    limit = SMALL_PAGE_SIZE;
    page = await fetchPage(0, limit);
  }
  if (!page.ok) return null;
  const rows = [...page.value.rows];
  let { isNamed } = page.value;
  let offset = secondOffset(page.value.total, limit);
  for (let read = 1; read < MOST_PAGES && offset <= LAST_OFFSET; read += 1) {
    if (!page.ok || page.value.size < limit) break;
    page = await fetchPage(offset, limit);
    if (page.ok) {
      rows.push(...page.value.rows);
      isNamed &&= page.value.isNamed;
    }
    offset += limit;
  }
  return { threads: groupByThread(rows), isWhole: page.ok && isNamed };
}

/** Null for what is no id, and for a guest. */
export async function fetchWorkspaceThread(id: string): Promise<ThreadLineFetch | null> {
  const known = asId(id);
  if (!known) return null;
  const result = await askThreads(`/${encodeURIComponent(known)}`, (body, { status }) => ({
    status,
    line: readLine(body),
  }));
  if (result.ok) return result.value;
  const { status, reason } = result.failure;
  return reason === 'signed-out' && status === 0 ? null : { status, line: null };
}

/**
 * Null when the line was not stored. One that was may come back unreadable: posting it again would store it twice.
 */
export async function postWorkspaceThread(
  write: WorkspaceThreadWrite,
): Promise<{ line: WorkspaceThreadRow | null } | null> {
  const text = write.text.trim();
  if (text === '' || threadRowMisfit(write)) return null;
  const result = await askThreads(
    '',
    (body) => (isFailure(body) ? null : { line: readLine(body) }),
    threadWriteBody(write, text),
  );
  return result.ok ? result.value : null;
}

function fetchPage(offset: number, limit: number): Promise<Result<ThreadPage>> {
  const from = offset > 0 ? `&offset=${offset}` : '';
  return askThreads(`?limit=${limit}${from}`, (body) => {
    const payload = parseMobileEnvelope(body);
    const inner = recordOf(payload, 'data');
    const items =
      asList(payload) ??
      fieldOf(payload, ['items', 'structured'], asList) ??
      fieldOf(inner, 'items', asList);
    if (!items) return null;
    const count = { min: 0, whole: true };
    return {
      rows: items.flatMap((item) => readThreadRow(item) ?? []),
      size: items.length,
      isNamed: items.every((item) => threadRowId(item) !== null),
      total: numberOf(inner, 'total', count) ?? numberOf(payload, 'total', count),
    };
  });
}

/** Where reading goes on after the first page. For a long list, that is where its last four pages begin. */
function secondOffset(total: number | null, limit: number): number {
  if (total === null || total <= MOST_PAGES * limit) return limit;
  return Math.min(total - (MOST_PAGES - 1) * limit, LAST_OFFSET);
}

/**
 * With a body this writes, without one it reads. Older backends have the threads at another path, which is tried if the
 * first is unknown.
 */
async function askThreads<T>(suffix: string, read: Reader<T>, body?: object): Promise<Result<T>> {
  const result = await askAsUser({ path: ASSISTANT_SESSIONS_PATH + suffix, body }, read);
  const isUnknown = !result.ok && result.failure.status === 404;
  return isUnknown ? askAsUser({ path: WORKSPACE_THREADS_PATH + suffix, body }, read) : result;
}

function readLine(body: unknown): WorkspaceThreadRow | null {
  return readThreadRow(parseMobileEnvelope(body) ?? body);
}

function asList(value: unknown): unknown[] | null {
  return Array.isArray(value) ? value : null;
}
