import { useLayoutEffect, useState } from 'react';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { inOneTab } from '@/kernel/platform/one-tab';
import { type TurnsState, turnName, type UnansweredTurn, unansweredTurn } from './turn-state';

/** What can be asked again. Nothing as long as another tab is still having it answered. */
export function useUnansweredTurn<Thread extends string>(
  lines: readonly AssistantLine[],
  turns: TurnsState<Thread>,
  thread: Thread,
): UnansweredTurn<Thread> | null {
  const turn = unansweredTurn(lines, turns, thread);
  const questionId = turn?.questionId;
  const [endedId, setEndedId] = useState<string>();

  // Before the first frame where there is no other tab.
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

  // Of a turn of its own the tab knows how it ended.
  const hasEnded = questionId === endedId || questionId === turns.failure?.questionId;
  return hasEnded ? turn : null;
}
