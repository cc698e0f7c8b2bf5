import { readableSoFar } from '@/kernel/assistant/im/growing-reply';
import {
  type BlockReader,
  lineWithBlocks,
  nextLineTime,
} from '@/kernel/assistant/lines/line-makers';
import type { ChatMessage, ChatPort, ChatSuccess } from '@/kernel/bff/chat/chat-result';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { inOneTab } from '@/kernel/platform/one-tab';
import { createCell, type Source } from '@/kernel/signals/cell';
import { subscribeForegroundLeave } from '@/kernel/signals/foreground';
import { askTurn } from './ask-turn';
import {
  type RunningTurn,
  type TurnFailure,
  type TurnsState,
  turnName,
  withReply,
} from './turn-state';

/** Makes the lines of a thread out of the newest ones. */
export type LinesChange = (lines: AssistantLine[]) => AssistantLine[];

/** Where the lines of conversations stand: the app's threads, a host's, the chat of a note. */
export interface LinesHolder<Thread extends string = AssistantThreadId> {
  linesOf(thread: Thread): readonly AssistantLine[];
  /** Shows the change at once. A holder that other tabs share gives a promise of when they can read it. */
  changeThread(thread: Thread, change: LinesChange): unknown;
}

/** What the user says, or the question that is asked again. */
export type TurnStart = { text: string } | { againFor: string };

interface TurnPlan<Thread extends string = AssistantThreadId> {
  thread: Thread;
  start: TurnStart;
  port: ChatPort;
  /** What the port is asked with, made of the lines up to the question. */
  messagesOf: (lines: readonly AssistantLine[]) => readonly ChatMessage[];
  /** The time that a new line shows. */
  stamp: string;
  replyStamp?: string;
  readBlocks?: BlockReader;
  /** The view that asks: the turn ends when it leaves. */
  view?: string;
}

export interface AnsweredTurn {
  question: AssistantLine;
  reply: AssistantLine;
  result: ChatSuccess;
}

/** The turns in the lines of one holder, one at a time, for all views of them. */
export interface Turns<Thread extends string = AssistantThreadId>
  extends Source<TurnsState<Thread>> {
  /** Resolves to the turn when it was answered; one that was stopped, failed or could not begin is none. */
  ask(plan: TurnPlan<Thread>): Promise<AnsweredTurn | null>;
  /** Stops the running turn, and returns whether there was one. The note is shown beside the offer to ask again. */
  stop(note: string): boolean;
  /**
   * Ends the running turn without a message. With `view`, only if that view has asked. The text received so far is
   * kept.
   */
  end(view?: string): void;
  /** Ends the running turn and keeps none of its text, because another account has signed in. */
  drop(): void;
}

export function createTurns<Thread extends string = AssistantThreadId>({
  linesOf,
  changeThread,
}: LinesHolder<Thread>): Turns<Thread> {
  const state = createCell<TurnsState<Thread>>({ running: null, failure: null });
  /** Stops waiting for the running turn's answer. */
  let release = () => {};

  function place(turn: RunningTurn<Thread>, reply: AssistantLine | null): unknown {
    return reply && changeThread(turn.thread, (lines) => withReply(lines, turn, reply));
  }

  function settle(reply: AssistantLine | null, failure: TurnFailure | null): unknown {
    const { running, failure: before } = state.get();
    if (!running) return;
    const stored = place(running, reply);
    state.set({ running: null, failure: failure ?? before });
    release();
    return stored;
  }

  function breakOff(failure: Omit<TurnFailure, 'questionId'> | null): boolean {
    const { running } = state.get();
    if (!running) return false;
    settle(cutReply(running), failure && { ...failure, questionId: running.questionId });
    return true;
  }

  return {
    get: state.get,
    subscribe: state.subscribe,

    async ask({ thread, start, port, messagesOf, stamp, replyStamp = stamp, readBlocks, view }) {
      const { running, failure } = state.get();
      const lines = linesOf(thread);
      const asked =
        'text' in start ? [...lines, newLine('user', start.text, stamp)] : upTo(lines, start);
      const question = asked.at(-1);
      if (running || !question) return null;
      if ('text' in start) changeThread(thread, (newest) => [...newest, question]);

      const before = lines[asked.length];
      const made = newLine('assistant', '', replyStamp);
      // If an incomplete reply stands below the question, the new one takes over its id, and so replaces it.
      const blank: AssistantLine = {
        ...made,
        tone: 'mint',
        ...(before?.ending && { id: before.id }),
      };
      const replyOf = (text: string) => lineWithBlocks({ ...blank, text }, readBlocks);
      const turn = { thread, questionId: question.id, replyId: blank.id, reply: null, view };
      const stopper = new AbortController();
      // Save the reply so far when the app goes to the background: the system may end the app there without notice.
      const unfollow = subscribeForegroundLeave(() => {
        const { running: now } = state.get();
        if (now) place(now, cutReply(now));
      });
      const stopped = new Promise<null>((resolve) => {
        release = () => {
          unfollow();
          stopper.abort();
          resolve(null);
        };
      });
      state.set({
        running: turn,
        failure: failure?.questionId === question.id ? null : failure,
      });

      // Other tabs show the question too. Asked again there, it would be paid for twice.
      return inOneTab(turnName(question.id), async () => {
        if (stopper.signal.aborted) return null;
        if ('againFor' in start && lineBelow(linesOf(thread), question)?.text !== before?.text) {
          settle(null, null);
          return null;
        }
        const answer = askTurn(port, messagesOf(asked.filter(isOfChat)), {
          signal: stopper.signal,
          onText(text) {
            const said = readableSoFar(text);
            if (said.trim() === '') return;
            state.set({ ...state.get(), running: { ...turn, reply: replyOf(said) } });
          },
        });
        // Some ports don't react to the stop signal, so don't wait for their answer after a stop.
        const result = await Promise.race([answer, stopped]);
        if (!result || stopper.signal.aborted) return null;
        if (!result.ok) {
          breakOff({ error: result.error, status: result.status });
          return null;
        }
        const { text, onDevice } = result;
        const reply = { ...replyOf(text), ...(onDevice && { ending: onDevice }) };
        // A tab that waits for its turn has to find the answer, or it would ask, and pay, once more.
        await settle(reply, null);
        return { question, reply, result };
      });
    },

    stop: (error) => breakOff({ error }),
    end(view) {
      if (view === undefined || view === state.get().running?.view) breakOff(null);
    },
    drop() {
      state.reset();
      release();
    },
  };
}

function upTo(lines: readonly AssistantLine[], { againFor }: { againFor: string }) {
  return lines.slice(0, lines.findIndex(({ id }) => id === againFor) + 1);
}

function lineBelow(lines: readonly AssistantLine[], question: AssistantLine) {
  return lines[lines.findIndex(({ id }) => id === question.id) + 1];
}

/** Lines of a chat stay on the device, whose sync knows them by the form of their id. */
function newLine(role: AssistantLine['role'], text: string, stamp: string): AssistantLine {
  const at = nextLineTime();
  return { id: `c-${at.toString(36)}-1`, role, kind: 'text', text, stamp, at };
}

function cutReply({ reply }: RunningTurn): AssistantLine | null {
  return reply && { ...reply, ending: 'cut' };
}

/**
 * Whether the line may be sent to the model as part of the chat. Replies made by the device are left out: the model
 * never wrote them.
 */
function isOfChat({ ending }: AssistantLine): boolean {
  return ending === undefined || ending === 'cut';
}
