/*
 * Turns the stored lines of each thread into history rows, one per question. Lines are first rid
 * of showcase and ephemeral ones, then paired into turns, then given a title and a snippet, and at
 * last ordered and limited across all threads together. Examples come in only for a guest for whom
 * that whole path yields nothing, so real and made-up rows are never mixed here.
 */
import { ASSISTANT_HISTORY_MAX, orderHistoryRows } from '@/kernel/assistant/kit/data/history-order';
import { type BlockReader, extrasWithoutShowcase } from '@/kernel/assistant/lines/line-makers';
import type {
  AssistantExtras,
  AssistantLine,
  AssistantThreadId,
} from '@/kernel/bff/threads/assistant-line';
import { EPHEMERAL_IDS } from '@/kernel/bff/threads/kept-line';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import type { AssistantHistoryRow } from './history-records';
import { type PreviewCopy, previewBodyForLine } from './message-preview';
import { showcaseHistoryRows } from './showcase-rows';
import { snippetFromText } from './snippet';

interface HistoryCopy extends PreviewCopy {
  assistant: PreviewCopy['assistant'] &
    Record<'chipChat' | 'chipImprove' | 'chipNotifs' | 'chipSwarm', string>;
}

interface HistoryReader {
  isGuest: boolean;
  anchorLineId?: string;
  locale?: string;
}

/** The turns of these threads, the newest first. A guest who has none sees examples. */
export function buildAssistantHistoryRows(
  copy: Pick<TextsOf<typeof ASSISTANT_TEXTS>, 'assistant'>,
  extras: AssistantExtras,
  threads: readonly AssistantThreadId[],
  { isGuest, anchorLineId, locale }: HistoryReader,
): AssistantHistoryRow[] {
  const rows = historyRowsOf(copy, extras, threads);
  if (rows.length > 0 || !isGuest) return rows;
  return showcaseHistoryRows(copy, threads, anchorLineId, locale);
}

/** Like `buildAssistantHistoryRows`, but without the built-in examples. */
export function historyRowsOf(
  copy: HistoryCopy,
  extras: AssistantExtras,
  threads: readonly AssistantThreadId[],
  readBlocks?: BlockReader,
): AssistantHistoryRow[] {
  const rows = threads.flatMap((thread) => {
    // Filtering comes before pairing: an ephemeral line left in would take the place of the real
    // reply, or become the `last` line of a thread.
    const lines = extrasWithoutShowcase(extras[thread]).filter(({ id }) => !EPHEMERAL_IDS.has(id));
    const said = (line: AssistantLine) =>
      snippetFromText(previewBodyForLine(copy, line, readBlocks));
    const name = threadName(copy, thread);
    const last = lines.at(-1);
    if (!last) return [];
    const turns = turnsOf(lines);
    // A thread without a question still gets one row, made from its last line, so that notices on
    // their own show up in the history.
    if (turns.length === 0) {
      return [{ thread, line: last, title: said(last) || name, snippet: '', stamp: last.stamp }];
    }
    return turns.map(({ line, reply }): AssistantHistoryRow => {
      // A question may have no text of its own. Then its blocks give the title, and after them the
      // name of the thread, so that a row is not left without one.
      const title = snippetFromText(line.text) || said(line) || name;
      const snippet = reply ? said(reply) || snippetFromText(reply.text) : '';
      return {
        thread,
        line,
        ...(reply && { reply }),
        title,
        snippet: snippet === title ? '' : snippet,
        stamp: line.stamp || reply?.stamp || '',
      };
    });
  });
  return orderHistoryRows(rows, ASSISTANT_HISTORY_MAX);
}

/** Each question with the last answer before the next one. */
function turnsOf(lines: readonly AssistantLine[]): Pick<AssistantHistoryRow, 'line' | 'reply'>[] {
  // The objects in this list are changed after they were pushed: `open` is the last of them, and
  // its reply is filled in later.
  const turns: Pick<AssistantHistoryRow, 'line' | 'reply'>[] = [];
  for (const line of lines) {
    const open = turns.at(-1);
    // Lines before the first question have no open turn and are dropped. Each further answer
    // overwrites the one before: question, a1, a2 gives a single turn with a2.
    if (line.role === 'user') turns.push({ line });
    else if (open) open.reply = line;
  }
  return turns;
}

function threadName({ assistant }: HistoryCopy, thread: AssistantThreadId): string {
  switch (thread) {
    case 'improve':
      return assistant.chipImprove;
    case 'notifs':
      return assistant.chipNotifs;
    case 'swarm':
      return assistant.chipSwarm;
    default:
      return assistant.chipChat;
  }
}
