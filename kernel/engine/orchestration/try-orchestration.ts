import { runOrchLive } from '@/kernel/bff/orch/orch-runs';
import { followsPlan, goalOf } from '@/kernel/engine/lab/applied-plan';
import { labKindToOrch, type OrchPending } from '@/kernel/engine/lab/lab-kinds';
import { type ExecuteOptions, executeOrchActions, type OrchOutcome } from './execute-actions';
import { shouldTryOrchFromEngine } from './orch-gate';

interface TryOptions extends ExecuteOptions {
  /** The plan that was made in the lab. It is ignored if the user has changed the request since. */
  plan?: OrchPending | null;
}

/** Has the platform plan a request and carries the plan out. Null when it came to nothing. */
export async function trySubmitOrch(
  prompt: string,
  { plan = null, ...options }: TryOptions = {},
): Promise<OrchOutcome | null> {
  const { signal } = options;
  if (signal?.aborted) return null;
  const wish = followsPlan(plan, prompt) ? plan : null;
  if (!wish && !shouldTryOrchFromEngine(prompt)) return null;
  const goal = goalOf(wish, prompt);
  const run = await runOrchLive(goal, {
    kind: labKindToOrch(wish?.kindId) ?? undefined,
    stepIds: wish?.stepIds,
    signal,
  });
  if (!run || signal?.aborted) return null;
  const outcome = await executeOrchActions(run, goal, options);
  return outcome.started || outcome.refusal ? outcome : null;
}
