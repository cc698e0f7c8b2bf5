/** In the order in which they are offered. */
export const THREAD_IDS = ['chat', 'improve', 'notifs', 'swarm'] as const;
export const LINE_KINDS = ['text', 'welcome', 'principles', 'notice'] as const;
export const LINE_TONES = ['mint', 'accent'] as const;
export const LINE_ENDINGS = ['offline', 'unreached', 'cut'] as const;

export type AssistantThreadId = (typeof THREAD_IDS)[number];
type AssistantLineKind = (typeof LINE_KINDS)[number];
export type AssistantLineTone = (typeof LINE_TONES)[number];

/** One line of a conversation as it is shown. */
export interface AssistantLine {
  /** Unique within its thread. */
  id: string;
  role: 'user' | 'assistant';
  /** Only a "text" takes part in the chat. */
  kind: AssistantLineKind;
  /** May be the JSON of blocks. */
  text: string;
  /** The short time under the bubble. */
  stamp: string;
  tone?: AssistantLineTone;
  /** Unread: whoever draws them checks them. */
  blocks?: readonly unknown[];
  /** In milliseconds. */
  at?: number;
  /** What the reply has cost, in credits. */
  points?: number;
  /** Of a reply that the device has made, without a connection or without an answer, or of one that broke off. */
  ending?: (typeof LINE_ENDINGS)[number];
}

/** The conversations of one account, the oldest line first. */
export type AssistantExtras = Record<AssistantThreadId, AssistantLine[]>;
