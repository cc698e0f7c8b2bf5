import type { LineStamp } from '@/kernel/assistant/lines/use-line-stamps';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import type { ArchivedSession } from './chat-archive';
import type { AssistantHistoryRow } from './history-records';

/** What the history lists: a turn of a thread, or an old chat with all its lines. */
export interface HistoryEntry {
  key: string;
  row: AssistantHistoryRow;
  /** Only an old chat has lines of its own. */
  lines?: readonly AssistantLine[];
}

/** The old chats first. */
export function historyEntries(
  archive: readonly ArchivedSession[],
  rows: readonly AssistantHistoryRow[],
  stampOf: (line: LineStamp) => string,
): HistoryEntry[] {
  return [
    ...archive.flatMap((session) => {
      const row = archivedRow(session, stampOf);
      return row ? [{ key: session.id, row, lines: session.lines }] : [];
    }),
    ...rows.map((row) => ({
      key: `${row.thread}-${row.line.id}`,
      row: { ...row, stamp: stampOf({ at: row.line.at, stamp: row.stamp }) },
    })),
  ];
}

function archivedRow(
  { thread, lines, title, snippet, updatedAt }: ArchivedSession,
  stampOf: (line: LineStamp) => string,
): AssistantHistoryRow | null {
  const line = lines.find(({ role }) => role === 'user') ?? lines[0];
  if (!line) return null;
  const reply = lines.find(({ role }) => role === 'assistant');
  return {
    thread,
    line,
    ...(reply && { reply }),
    title,
    snippet,
    stamp: stampOf({ at: updatedAt, stamp: '' }),
  };
}
