import { createTurns, type TurnStart } from '@/kernel/assistant/chat/turns';
import { plainTextOf } from '@/kernel/assistant/history/snippet';
import { changeThread, threadsStore } from '@/kernel/assistant/threads/threads-store';
import type { AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createOnce } from '@/kernel/signals/single-flight';
import { bookmarkSuccessfulTurn } from '@/kernel/today/notebook/notes/bookmark-turn';
import { askPlatform, type ChatDesk } from './ask-platform';

interface AssistantQuestion {
  thread: AssistantThreadId;
  start: TurnStart;
  model: string;
  locale: LocaleCode;
  /** The view that asks. */
  view: string;
}

const linesOf = (thread: AssistantThreadId) => threadsStore.get().threads[thread];

/** The turns of the assistant, whichever of its views asks. */
export const assistantTurns = createTurns({ linesOf, changeThread });

const desk: ChatDesk<AssistantThreadId> = { linesOf, changeThread, turns: assistantTurns };

const follow = createOnce(() =>
  subscribeAccountChange((_session, before) => {
    // A guest who signs in keeps the reply received so far. If an account signs out, its reply is dropped.
    if (before.kind !== 'guest') assistantTurns.drop();
  }),
);

/** Asks the platform's models. What they have answered is noted down. */
export async function askAssistant(question: AssistantQuestion): Promise<void> {
  follow();
  const { thread } = question;
  const answered = await askPlatform(desk, { ...question, manner: thread });
  if (!answered) return;
  const { question: asked, reply } = answered;
  void bookmarkSuccessfulTurn(thread, asked, { ...reply, text: plainTextOf(reply.text) });
}
