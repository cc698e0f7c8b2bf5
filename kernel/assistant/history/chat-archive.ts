import { keepThread } from '@/kernel/assistant/lines/keep-extras';
import {
  type AssistantLine,
  type AssistantThreadId,
  THREAD_IDS,
} from '@/kernel/bff/threads/assistant-line';
import { EPHEMERAL_IDS } from '@/kernel/bff/threads/kept-line';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { textsNow } from '@/kernel/i18n/texts';
import { listOf, numberOf, oneOf, textOf } from '@/kernel/net/fields';
import { isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { mergeById } from '@/kernel/workspace/merge-by-id';
import { snippetFromText } from './snippet';

/** A chat that made room for a new one. */
export interface ArchivedSession {
  id: string;
  thread: AssistantThreadId;
  title: string;
  snippet: string;
  lines: AssistantLine[];
  /** In milliseconds, both. */
  createdAt: number;
  updatedAt: number;
  /** How often the user wrote. */
  turnCount: number;
}

const MOST_SESSIONS = 50;
const TITLE_MAX = 28;
const SNIPPET_MAX = 48;
const NONE: readonly ArchivedSession[] = [];

/**
 * The newest first, on this device alone. Null while they have not been read. They are never sorted by their dates: with
 * a clock that was wrong once, the chat that has just made room would be the one to fall off.
 */
export const archivedSessions = createKeptRecord<readonly ArchivedSession[]>({
  prefix: 'orvanta.assistant.archived_sessions',
  empty: NONE,
  parse: (stored) => listOf(stored, [], readSession),
  merge: (account, guest) => mergeById(guest, account).slice(0, MOST_SESSIONS),
});

/** Null when there was nothing to keep, it is kept already, or the device had no room for it. */
export async function archiveCurrentChat(
  thread: AssistantThreadId,
  lines: readonly AssistantLine[],
): Promise<ArchivedSession | null> {
  const session = toSession(
    thread,
    lines.filter(({ id }) => !EPHEMERAL_IDS.has(id)),
  );
  if (!session) return null;
  let before = NONE;
  let isKept = false;
  const onLanded = (landed: boolean) => {
    isKept = landed;
  };
  const changed = await archivedSessions.change(
    (sessions) => {
      before = sessions;
      if (sessions.some(({ lines: known }) => sameChat(known, session.lines))) return null;
      const others = sessions.filter((known) => !isPartOf(known.lines, session.lines));
      return [session, ...others].slice(0, MOST_SESSIONS);
    },
    { onLanded },
  );
  if (changed && isKept) return session;
  // The device has not stored the archive. Take the chat out again, since it would be lost when the app closes.
  if (changed) await archivedSessions.change(() => before, { tellUser: false });
  return null;
}

/**
 * Whether a thread, or another archived chat, already contains these lines. That happens when an archived chat is
 * continued.
 */
export function isPartOf(
  lines: readonly AssistantLine[],
  longer: readonly AssistantLine[],
): boolean {
  const ids = new Set(longer.map(({ id }) => id));
  return lines.every(({ id }) => ids.has(id));
}

export function isArchived(lines: readonly AssistantLine[]): boolean {
  return getArchivedSessionsSnapshot().some((session) => sameChat(session.lines, lines));
}

export function loadArchivedSessions(): Promise<readonly ArchivedSession[]> {
  return archivedSessions.load();
}

/** For followers outside of views. @public */
export function subscribeArchivedSessions(listener: () => void): () => void {
  return archivedSessions.subscribe(() => listener());
}

/** The same list until it changes. */
export function getArchivedSessionsSnapshot(): readonly ArchivedSession[] {
  return archivedSessions.get() ?? NONE;
}

export async function clearAllArchivedSessions(): Promise<void> {
  await archivedSessions.clearIn();
}

function toSession(thread: AssistantThreadId, lines: AssistantLine[]): ArchivedSession | null {
  const asked = lines.filter(({ role }) => role === 'user');
  const [first] = asked;
  if (!first) return null;
  const { defaultTitle, archivedSnippet } = textsNow(ASSISTANT_TEXTS).archive;
  const answer = lines.findLast(({ role }) => role === 'assistant');
  const now = Date.now();
  const random = Math.random().toString(36).slice(2, 6).padEnd(4, '0');
  return {
    id: `ses_${now}_${random}`,
    thread,
    title: snippetFromText(first.text, TITLE_MAX) || defaultTitle,
    snippet: answer ? snippetFromText(answer.text, SNIPPET_MAX) : archivedSnippet,
    lines,
    createdAt: first.at ?? now,
    updatedAt: now,
    turnCount: asked.length,
  };
}

/** By the words too: a reply that was asked for again keeps its id. */
function sameChat(a: readonly AssistantLine[], b: readonly AssistantLine[]): boolean {
  return (
    a.length === b.length && a.every(({ id, text }, at) => id === b[at]?.id && text === b[at].text)
  );
}

function readSession(stored: unknown): ArchivedSession | null {
  const id = textOf(stored, 'id');
  const thread = oneOf(stored, 'thread', THREAD_IDS);
  const lines = isRecord(stored) ? keepThread(stored.lines) : [];
  const updatedAt = numberOf(stored, 'updatedAt', { min: 0 });
  if (!id || !thread || lines.length === 0 || updatedAt === null) return null;
  return {
    id,
    thread,
    title: textOf(stored, 'title') ?? '',
    snippet: textOf(stored, 'snippet') ?? '',
    lines,
    createdAt: numberOf(stored, 'createdAt', { min: 0 }) ?? updatedAt,
    updatedAt,
    turnCount: lines.filter(({ role }) => role === 'user').length,
  };
}
