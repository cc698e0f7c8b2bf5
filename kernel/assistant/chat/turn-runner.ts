import type { ChatSessionState } from '@/kernel/assistant/kit/core/chat-session';
import type { ChatPort, ChatSuccess } from '@/kernel/bff/chat/chat-result';
import type { AssistantLine, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { createCell, type Source } from '@/kernel/signals/cell';
import { type ProjectionOptions, projectChatLines } from './project-lines';
import { createTurnSession, type TurnSession, type TurnStart } from './turn-session';
import { nextInflightThread, nextUnanswered, type UnansweredTurn } from './turn-state';

/** Makes the lines of a thread out of the newest ones. */
export type LinesChange = (lines: AssistantLine[]) => AssistantLine[];

/** A turn whose reply still grows. What has come of it is shown, and stored when it has ended. */
export interface RunningTurn {
  show(change: LinesChange): void;
  end(change: LinesChange): void;
}

/** Where the threads stand. */
export interface ThreadsBook {
  linesOf(thread: AssistantThreadId): readonly AssistantLine[];
  changeThread(thread: AssistantThreadId, change: LinesChange): void;
  beginTurn(thread: AssistantThreadId): RunningTurn;
}

export interface TurnsState {
  /** The thread whose reply is being written. */
  inflight: AssistantThreadId | null;
  unanswered: UnansweredTurn | null;
}

export interface TurnPlan extends ProjectionOptions {
  thread: AssistantThreadId;
  start: TurnStart;
  port: ChatPort;
  systemPrompt: string;
  /** The time that a new line shows. */
  stamp: string;
  /** Told in place of an error after the user's own stop. */
  stoppedNote: string;
}

export interface AnsweredTurn {
  session: TurnSession;
  result: ChatSuccess;
}

/** The turns of one view: one at a time over all its threads. */
export interface TurnRunner extends Source<TurnsState> {
  /** Resolves to the turn when it was answered; one that was stopped, failed or given up is none. */
  run(plan: TurnPlan): Promise<AnsweredTurn | null>;
  /** For the user, who is offered to ask again. Whether there was a turn to stop. */
  stop(): boolean;
  /** Ends whatever runs without a word. What has come of its reply stays. */
  reset(): void;
}

interface Running {
  isStopped: boolean;
  session: TurnSession;
  /** Hears no more of the turn, and keeps what has come of its reply. */
  end(): void;
}

const AT_REST: TurnsState = { inflight: null, unanswered: null };

export function createTurnRunner({ linesOf, changeThread, beginTurn }: ThreadsBook): TurnRunner {
  const turns = createCell(AT_REST);
  let running: Running | null = null;

  function reset(): void {
    running?.end();
    running = null;
    turns.reset();
  }

  async function run(plan: TurnPlan): Promise<AnsweredTurn | null> {
    const { thread, start, port, systemPrompt, stamp, stoppedNote, ...look } = plan;
    const { unanswered: before } = turns.get();
    reset();
    const session = createTurnSession(start, { port, systemPrompt, lines: linesOf(thread) });
    const turn = beginTurn(thread);
    const changeTo =
      (state: ChatSessionState): LinesChange =>
      (current) =>
        projectChatLines(state.lines, current, stamp, look);
    const isAgain = 'againFor' in start;
    /** Asked for again without a new word, a reply stays as far as it had come. */
    const endOf = (state: ChatSessionState): LinesChange =>
      isAgain && !state.lines.at(-1)?.text.trim() ? (current) => current : changeTo(state);
    let isKept = isAgain;

    const unsubscribe = session.subscribe((state) => {
      // The question is stored at once, its reply when it has ended.
      if (!isKept) changeThread(thread, changeTo(state));
      isKept = true;
      if (state.inflight) turn.show(changeTo(state));
      else turn.end(endOf(state));
      const { inflight, unanswered } = turns.get();
      turns.set({
        inflight: nextInflightThread(inflight, thread, state, own.isStopped ? thread : null),
        unanswered: nextUnanswered({
          prev: unanswered,
          thread,
          state,
          lines: linesOf(thread),
          stopped: own.isStopped,
          stoppedNote,
        }),
      });
    });
    const own: Running = {
      isStopped: false,
      session,
      end() {
        // Before the abort, which would be told as a failure.
        unsubscribe();
        session.abort();
        turn.end(endOf(session.getState()));
      },
    };
    running = own;
    turns.set({ inflight: thread, unanswered: before?.thread === thread ? null : before });

    const result = await session.start();
    // Another turn has taken its place, or the view is gone.
    if (running !== own) return null;
    own.end();
    running = null;
    // Of a turn that could not begin nothing was told.
    const { inflight, unanswered } = turns.get();
    if (inflight) turns.set({ inflight: null, unanswered });
    return result.ok && !own.isStopped ? { session, result } : null;
  }

  return {
    get: turns.get,
    subscribe: turns.subscribe,
    run,
    stop() {
      if (!running || running.isStopped) return false;
      running.isStopped = true;
      running.session.abort();
      return true;
    },
    reset,
  };
}
