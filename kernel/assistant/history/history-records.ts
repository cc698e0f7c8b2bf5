import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';

/** One turn of a conversation. */
export interface AssistantHistoryRow {
  thread: AssistantThreadId;
  /** The user's line, or the last one of a thread in which the user never wrote. */
  line: AssistantLine;
  reply?: AssistantLine;
  title: string;
  /** Empty when it would only repeat the title. */
  snippet: string;
  stamp: string;
  /** A made-up conversation that shows a guest what the history looks like. */
  isExample?: true;
}

export interface MessagePreview {
  /** The id of the line that is shown. */
  id: string;
  title: string;
  stamp: string;
  body: string;
  reply?: string;
  /** What a note is filed under. */
  tag?: string;
  tagColor?: string;
}
