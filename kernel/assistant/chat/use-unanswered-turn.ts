import { useLayoutEffect, useState } from 'react';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { inOneTab } from '@/kernel/platform/one-tab';
import { type TurnsState, turnName, type UnansweredTurn, unansweredTurn } from './turn-state';

/** The question that can be asked again. Null while another tab is still waiting for its answer. */
export function useUnansweredTurn<Thread extends string>(
  lines: readonly AssistantLine[],
  turns: TurnsState<Thread>,
  thread: Thread,
): UnansweredTurn<Thread> | null {
  const turn = unansweredTurn(lines, turns, thread);
  const questionId = turn?.questionId;
  const [endedId, setEndedId] = useState<string>();

  // A layout effect, so that without another tab the offer is there in the first frame.
  useLayoutEffect(() => {
    if (!questionId) return;
    let isCurrent = true;
    void inOneTab(turnName(questionId), async () => {
      if (isCurrent) setEndedId(questionId);
    });
    return () => {
      isCurrent = false;
    };
  }, [questionId]);

  // If this tab has asked the question itself, it knows that the turn is over.
  const hasEnded = questionId === endedId || questionId === turns.failure?.questionId;
  return hasEnded ? turn : null;
}
