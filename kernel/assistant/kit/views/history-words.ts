/*
 * Gathers the texts of the history views from the copy tree and composes the lines of a row from
 * them. assistantHistoryWords flattens the copy into one object; the historyRow functions take
 * that object and a row and return plain strings. The spoken line is made of the shown title and
 * snippet, so a change to either carries over.
 */
import type { AssistantHistoryRow } from '@/kernel/assistant/history/history-records';
import type { AssistantCopyTree } from '@/kernel/assistant/kit/texts/en';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';

export interface AssistantHistoryWords {
  title: string;
  subtitle: string;
  close: string;
  backAll: string;
  detailA11y: string;
  /** Before what the user asked. */
  ask: string;
  /** Before what came back. */
  reply: string;
  blankBody: string;
  blankStep: string;
  thread: (thread: AssistantThreadId) => string;
}

/**
 * What the row functions need, so a caller can pass a small object instead of all the words.
 */
type RowWords = Pick<AssistantHistoryWords, 'ask' | 'reply' | 'thread'>;

export function assistantTurnLabels({ today }: Pick<AssistantCopyTree, 'today'>) {
  return { ask: today.previewNeed, reply: today.previewReply };
}

export function assistantHistoryWords(copy: AssistantCopyTree): AssistantHistoryWords {
  const { assistant, common } = copy;
  // A new thread id fails the type check until it has a label here.
  const threads: Record<AssistantThreadId, string> = {
    chat: assistant.chipChat,
    improve: assistant.chipImprove,
    notifs: assistant.chipNotifs,
    swarm: assistant.chipSwarm,
  };
  // backAll and detailA11y fall back to the history title if the copy has them blank: '  ' trims
  // to '', which is falsy.
  return {
    ...assistantTurnLabels(copy),
    title: assistant.historyTitle,
    subtitle: assistant.historySubtitle,
    close: common.cancel,
    backAll: assistant.historyBackAll.trim() || assistant.historyTitle,
    detailA11y: assistant.historyDetailA11y.trim() || assistant.historyTitle,
    blankBody: assistant.historyEmptyBody,
    blankStep: assistant.pluginFillHint,
    // Bound to the labels of this copy tree; after a change of language the words must be built
    // again.
    thread: (thread) => threads[thread],
  };
}

/**
 * With the label 'You' and the title 'Plan' a user's row reads 'You · Plan'. In any other role the
 * title stands alone.
 */
export function historyRowTitle(words: RowWords, { line, title }: AssistantHistoryRow): string {
  return line.role === 'user' ? joined(words.ask, title) : title;
}

export function historyRowSnippet(words: RowWords, row: AssistantHistoryRow): string {
  const { line, title, snippet } = row;
  // A snippet that only repeats the title would say the same thing twice on the card and in the
  // spoken line.
  if (snippet === '' || snippet === title) return '';
  return line.role === 'user' ? joined(words.reply, snippet) : snippet;
}

/** What a screen reader says for the whole card. */
export function historyRowSpoken(words: RowWords, row: AssistantHistoryRow): string {
  return joined(
    words.thread(row.thread),
    historyRowTitle(words, row),
    historyRowSnippet(words, row),
    row.stamp,
  );
}

/**
 * Drops blank parts before joining, so no separator is left dangling: 'Chat', 'Plan', '' and ''
 * give 'Chat · Plan'.
 */
function joined(...parts: string[]): string {
  return parts.filter((part) => part.trim() !== '').join(' · ');
}
