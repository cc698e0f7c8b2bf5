import { runOrchLive } from '@/kernel/bff/orch/orch-runs';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { executeOrchActions, type OrchOutcome } from './execute-actions';
import { shouldTryOrchFromEngine } from './orch-gate';

interface TryOptions {
  locale?: LocaleCode;
  signal?: AbortSignal;
}

/** Has the platform plan a request and carries the plan out. Null when it came to nothing. */
export async function trySubmitOrch(
  prompt: string,
  options: TryOptions = {},
): Promise<OrchOutcome | null> {
  const { signal } = options;
  if (signal?.aborted || !shouldTryOrchFromEngine(prompt)) return null;
  const run = await runOrchLive(prompt, { signal });
  if (!run || signal?.aborted) return null;
  const outcome = await executeOrchActions(run, prompt, options);
  return outcome.started || outcome.refusal ? outcome : null;
}
