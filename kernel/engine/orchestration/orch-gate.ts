import { followsPlan } from '@/kernel/engine/lab/applied-plan';
import type { OrchPending } from '@/kernel/engine/lab/lab-kinds';
import { isQuestion } from '@/kernel/today/notebook/kinds/is-question';
import { analyzeOrch } from './plan/analyze-goal';

const ENGINE_ORCH_MIN_CONFIDENCE = 0.8;

/** What a send would do: nothing, run the lab's plan, have a plan made, or find out what is wanted. */
export type OrchSendHint = 'idle' | 'aligned' | 'engine' | 'intent';

/** Whether a request is clear enough to be planned as a whole. A plan may cost, and a question only wants an answer. */
export function shouldTryOrchFromEngine(prompt: string): boolean {
  const goal = prompt.trim();
  return (
    goal !== '' && !isQuestion(goal) && analyzeOrch(goal).confidence >= ENGINE_ORCH_MIN_CONFIDENCE
  );
}

export function orchSendHint(plan: OrchPending | null, prompt: string): OrchSendHint {
  if (!prompt.trim()) return 'idle';
  if (followsPlan(plan, prompt)) return 'aligned';
  return shouldTryOrchFromEngine(prompt) ? 'engine' : 'intent';
}
