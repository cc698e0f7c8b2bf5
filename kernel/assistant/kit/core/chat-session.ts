import { askTurn } from '@/kernel/assistant/chat/ask-turn';
import {
  CHAT_BUSY,
  type ChatPort,
  type ChatResult,
  NOTHING_TO_SEND,
} from '@/kernel/bff/chat/chat-result';
import { createBroadcast } from '@/kernel/signals/broadcast';
import { type ChatLine, sanitizeChatLines, toChatMessages } from './chat-lines';

export interface ChatSessionOptions {
  port: ChatPort;
  systemPrompt?: string;
  initialLines?: unknown;
  /** The most messages that go out with a turn. */
  maxTurns?: number;
  /** Makes the id of a new line. */
  id?: () => string;
  now?: () => number;
}

export interface ChatSessionState {
  /** The oldest first. Never changed in place, and a line that stays the same stays the same object. */
  lines: readonly ChatLine[];
  inflight: boolean;
  lastError?: string;
}

/** One conversation: a turn at a time, whose reply grows piece by piece. Nothing here rejects. */
export interface ChatSession {
  getState(): ChatSessionState;
  subscribe(listener: (state: ChatSessionState) => void): () => void;
  send(text: string): Promise<ChatResult>;
  /** Asks once more for the latest reply that failed, in its place. */
  retry(): Promise<ChatResult>;
  /** Stops the turn; what came of its reply stays. */
  abort(): void;
  /** Stops the turn and empties the conversation. */
  reset(): void;
}

interface Turn {
  replyId: string;
  controller: AbortController;
}

export function createChatSession(options: ChatSessionOptions): ChatSession {
  const { port, systemPrompt, maxTurns } = options;
  const makeId = options.id ?? createIdMaker(options.now);
  const news = createBroadcast<ChatSessionState>();
  let lines: readonly ChatLine[] = sanitizeChatLines(options.initialLines);
  /** A turn that is no longer this one may change nothing any more. */
  let running: Turn | null = null;
  let lastError: string | undefined;

  function getState(): ChatSessionState {
    return { lines, inflight: running !== null, ...(lastError && { lastError }) };
  }

  /** Searches from the end, because pieces of a reply come often, and nearly always belong to the last line. */
  const placeOf = (id: string) => lines.findLastIndex((line) => line.id === id);

  function changeLine(id: string, change: (line: ChatLine) => ChatLine): void {
    const at = placeOf(id);
    const line = lines[at];
    if (!line) return;
    const changed = [...lines];
    changed[at] = change(line);
    lines = changed;
  }

  async function run(replyId: string): Promise<ChatResult> {
    const turn: Turn = { replyId, controller: new AbortController() };
    // If an earlier reply is asked for again, there are later lines below it. The model only gets those above it.
    const before = lines.slice(0, placeOf(replyId));
    const messages = toChatMessages(before, systemPrompt, maxTurns);
    running = turn;
    lastError = undefined;
    news.emit(getState());
    const result = await askTurn(port, messages, {
      signal: turn.controller.signal,
      onText(text) {
        // A port may go on after it has answered, and the line may be asked for again by then.
        if (running !== turn) return;
        changeLine(replyId, (line) => ({ ...line, text }));
        news.emit(getState());
      },
    });
    if (running !== turn) return result;
    running = null;
    lastError = result.ok ? undefined : result.error;
    changeLine(replyId, (line) => settledLine(line, result));
    news.emit(getState());
    return result;
  }

  return {
    getState,
    subscribe: news.subscribe,
    async send(text) {
      if (running) return CHAT_BUSY;
      const asked = text.trim();
      if (asked === '') return NOTHING_TO_SEND;
      const question: ChatLine = { id: makeId(), role: 'user', text: asked };
      const reply = pendingReply(makeId());
      lines = [...lines, question, reply];
      return run(reply.id);
    },
    async retry() {
      if (running) return CHAT_BUSY;
      const failed = lines.findLast(
        ({ role, status }) => role === 'assistant' && status === 'error',
      );
      if (!failed) return NOTHING_TO_SEND;
      changeLine(failed.id, ({ id }) => ({ ...pendingReply(id), model: null }));
      return run(failed.id);
    },
    abort() {
      if (!running) return;
      const { replyId, controller } = running;
      running = null;
      lastError = undefined;
      changeLine(replyId, failedLine);
      // This must come last, because listeners of the signal run at once.
      controller.abort();
      news.emit(getState());
    },
    reset() {
      const controller = running?.controller;
      running = null;
      lastError = undefined;
      lines = [];
      controller?.abort();
      news.emit(getState());
    },
  };
}

function createIdMaker(now: () => number = Date.now): () => string {
  let count = 0;
  return () => {
    count += 1;
    return `c-${now().toString(36)}-${count.toString(36)}`;
  };
}

function pendingReply(id: string): ChatLine {
  return { id, role: 'assistant', text: '', status: 'pending' };
}

function settledLine(line: ChatLine, result: ChatResult): ChatLine {
  if (!result.ok) return failedLine(line);
  const { text, model } = result;
  return { id: line.id, role: 'assistant', text, status: 'ok', model };
}

function failedLine(line: ChatLine): ChatLine {
  return { ...line, status: 'error', model: line.model ?? null };
}
