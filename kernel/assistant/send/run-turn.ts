/*
 * Runs a turn of an assistant thread through the shared runner, then has its price settled. Before
 * it waits for the reply, `run` notes the workspace bucket, the prompt and the app in front;
 * afterwards these decide whether the turn is paid, and for what. The other members are passed on
 * from the shared runner unchanged.
 */
import { getActiveRunApp } from '@/kernel/apps/active-run-context';
import { createAppChatPort } from '@/kernel/assistant/chat/app-chat-port';
import {
  createTurnRunner as createRunner,
  type TurnRunner,
} from '@/kernel/assistant/chat/turn-runner';
import type { TurnStart } from '@/kernel/assistant/chat/turn-session';
import { chatSystemPrompt } from '@/kernel/assistant/texts/system-prompt';
import { beginTurn, changeThread, threadsStore } from '@/kernel/assistant/threads/threads-store';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { settleTurn } from './settle-turn';

export interface TurnRequest {
  thread: AssistantThreadId;
  start: TurnStart;
  model: string;
  locale: LocaleCode;
}

/** Asks the platform's models, and pays for what they have answered. */
export interface PaidTurnRunner extends Omit<TurnRunner, 'run'> {
  run(request: TurnRequest): Promise<void>;
}

export function createTurnRunner(): PaidTurnRunner {
  const linesOf = (thread: AssistantThreadId) => threadsStore.get().threads[thread];
  const turns = createRunner({ linesOf, changeThread, beginTurn });
  return {
    ...turns,
    async run({ thread, start, model, locale }) {
      // Taken before the wait, as are the prompt and the app: all three may have changed by the
      // time the reply is complete.
      const bucket = workspaceCacheBucket();
      const { common, assistant } = textsIn(locale);
      const prompt = promptOf(start, linesOf(thread));
      const app = getActiveRunApp();
      const answered = await turns.run({
        thread,
        start,
        port: createAppChatPort(model, {
          scene: 'assistant',
          locale,
          answersOffline: !hasHalfAnswer(start, linesOf(thread)),
        }),
        systemPrompt: chatSystemPrompt(locale, thread),
        stamp: common.nowLabel,
        stoppedNote: assistant.stoppedNote,
      });
      const reply = answered?.session.getState().lines.at(-1);
      // No payment follows if no answer came, if it was made offline, or if the bucket shows that
      // somebody else is at work now.
      if (!answered || answered.result.offline || !reply || !stillSameHand(bucket)) return;
      await settleTurn({ thread, replyId: reply.id, prompt, app });
    },
  };
}

/** Which a made one must not replace. */
function hasHalfAnswer(start: TurnStart, lines: readonly AssistantLine[]): boolean {
  if ('text' in start) return false;
  // The reply is looked for right below its question: with the question at index 0, a line at
  // index 1 that ends in 'cut' makes this true, and an offline answer is then ruled out.
  return lines[lines.findIndex(({ id }) => id === start.againFor) + 1]?.ending === 'cut';
}

function promptOf(start: TurnStart, lines: readonly AssistantLine[]): string {
  if ('text' in start) return start.text;
  return lines.find(({ id }) => id === start.againFor)?.text ?? '';
}
