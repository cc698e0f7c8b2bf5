import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';

/** A question whose reply is being written. */
export interface RunningTurn<Thread extends string = string> {
  thread: Thread;
  questionId: string;
  replyId: string;
  /** As far as it has come; null before its first words. */
  reply: AssistantLine | null;
  /** The view that has asked. */
  view?: string;
}

/** Why the last question that failed has no whole reply, as far as that is known. */
export interface TurnFailure {
  questionId: string;
  error?: string;
  /** The HTTP status with which the request was refused. */
  status?: number;
}

export interface TurnsState<Thread extends string = AssistantThreadId> {
  running: RunningTurn<Thread> | null;
  failure: TurnFailure | null;
}

/** "waiting" until the first words of the reply. */
export type TurnPhase = 'idle' | 'waiting' | 'streaming';

/** The last question of a thread, when it has no whole reply of a model. */
export interface UnansweredTurn<Thread extends string = AssistantThreadId>
  extends Omit<TurnFailure, 'questionId'> {
  thread: Thread;
  questionId: string;
  /** How the text that stands in place of the reply came about. */
  ending?: AssistantLine['ending'];
}

export function turnPhase<Thread extends string>(
  { running }: TurnsState<Thread>,
  thread: Thread,
): TurnPhase {
  if (running?.thread !== thread) return 'idle';
  return running.reply ? 'streaming' : 'waiting';
}

/** The name of a turn that all tabs share, so that only one of them has it answered. */
export function turnName(questionId: string): string {
  return `turn.${questionId}`;
}

/** The lines with the reply below its question. An earlier version of the reply is replaced. */
export function withReply(
  lines: readonly AssistantLine[],
  { questionId, replyId }: RunningTurn,
  reply: AssistantLine | null,
): AssistantLine[] {
  return lines.flatMap((line) => {
    if (line.id === replyId) return [];
    return line.id === questionId && reply ? [line, reply] : [line];
  });
}

/** A thread as it is shown: with the reply that grows in it. */
export function linesInTurn<Thread extends string>(
  lines: readonly AssistantLine[],
  { running }: TurnsState<Thread>,
  thread: Thread,
): readonly AssistantLine[] {
  return running?.thread === thread ? withReply(lines, running, running.reply) : lines;
}

/** What can be asked again: also after a restart, since the lines themselves tell. */
export function unansweredTurn<Thread extends string>(
  lines: readonly AssistantLine[],
  { running, failure }: TurnsState<Thread>,
  thread: Thread,
): UnansweredTurn<Thread> | null {
  const last = lines.at(-1);
  // Only lines with this prefix belong to a chat with the model.
  if (running?.thread === thread || !last?.id.startsWith('c-')) return null;
  const question = lines.findLast(({ role }) => role === 'user');
  const { ending } = last;
  if (!question || (last !== question && !ending)) return null;
  const { error, status } = failure?.questionId === question.id ? failure : {};
  return { thread, questionId: question.id, ending, error, status };
}
