import { type ActiveRunApp, getActiveRunApp } from '@/kernel/apps/active-run-context';
import { isDeepThinking } from '@/kernel/assistant/billing/deep-thinking';
import { settleTurnCompute } from '@/kernel/assistant/billing/turn-billing';
import { type AppChatPortOptions, createAppChatPort } from '@/kernel/assistant/chat/app-chat-port';
import type { AnsweredTurn, LinesHolder, TurnStart, Turns } from '@/kernel/assistant/chat/turns';
import { kitChatMessages } from '@/kernel/assistant/kit/data/assistant-chat';
import { chatSystemPrompt } from '@/kernel/assistant/texts/system-prompt';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** The lines of conversations, and the turns in them. */
export interface ChatDesk<Thread extends string> extends LinesHolder<Thread> {
  turns: Turns<Thread>;
}

interface PlatformQuestion<Thread extends string> extends Pick<AppChatPortOptions, 'scene'> {
  thread: Thread;
  /** Which of the assistant's threads tells how to answer, and what that costs. */
  manner: AssistantThreadId;
  start: TurnStart;
  model: string;
  locale: LocaleCode;
  /** The view that asks. */
  view: string;
  /** What the model is told, made of the lines up to the question. */
  tell?: (lines: readonly AssistantLine[]) => readonly AssistantLine[];
}

/** Asks the platform's models, and pays for what they have answered. Null when they have not. */
export async function askPlatform<Thread extends string>(
  desk: ChatDesk<Thread>,
  question: PlatformQuestion<Thread>,
): Promise<AnsweredTurn | null> {
  const { thread, manner, start, model, locale, view, scene, tell = (lines) => lines } = question;
  const bucket = workspaceCacheBucket();
  const app = getActiveRunApp();
  const systemPrompt = chatSystemPrompt(locale, manner);
  const answersOffline = !hasAnswer(desk.linesOf(thread), start);
  const answered = await desk.turns.ask({
    thread,
    start,
    view,
    port: createAppChatPort(model, { scene, locale, answersOffline }),
    messagesOf: (lines) => kitChatMessages(tell(lines), systemPrompt),
    stamp: textsIn(locale).common.nowLabel,
  });
  if (!answered || answered.result.onDevice || !stillSameHand(bucket)) return null;
  const points = await pay(answered, manner, app);
  if (points > 0) {
    desk.changeThread(thread, (lines) =>
      lines.map((line) => (line.id === answered.reply.id ? { ...line, points } : line)),
    );
  }
  return answered;
}

/**
 * Whether the question has a partial reply, or one made by the device. Then the device must not add another one of its
 * own.
 */
function hasAnswer(lines: readonly AssistantLine[], start: TurnStart): boolean {
  if ('text' in start) return false;
  return lines[lines.findIndex(({ id }) => id === start.againFor) + 1]?.ending !== undefined;
}

/** What was paid for the turn. The app is the one that was in front when it began. */
async function pay(
  { question }: AnsweredTurn,
  taskKind: AssistantThreadId,
  app: ActiveRunApp | null,
): Promise<number> {
  const prompt = question.text;
  const { paid } = await settleTurnCompute({
    prompt,
    taskKind,
    isDeepThinking: isDeepThinking(prompt),
    appId: app?.appId,
    appTitle: app?.title,
  });
  return paid;
}
