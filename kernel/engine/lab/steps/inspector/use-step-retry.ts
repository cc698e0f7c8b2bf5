/*
 * Holds the state behind a step's retry form. A description of the step's condition fetches a
 * recommendation; accepting it fills the note, and a retry sends that note along. Both accepting
 * and retrying report back under the same description and strategy, which ties the feedback to the
 * recommendation.
 */
import { useEffect, useState } from 'react';
import {
  fetchPolicyRecommendation,
  type PolicyFeedback,
  type PolicyRecommendation,
  submitPolicyFeedback,
} from '@/kernel/bff/orch/evolution';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import type { StepStatus } from '@/kernel/engine/lab/steps/run-state';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface StepRetry {
  step: OrchStep;
  status: StepStatus;
  onRetryStep?: (stepId: string, note?: string) => Promise<void>;
  onDone: () => void;
}

/** What is suggested for a step, the user's own note to it, and another try; the service learns how it went. */
export function useStepRetry({ step, status, onRetryStep, onDone }: StepRetry) {
  const { appliedToast } = useTexts(LAB_TEXTS).trace;
  const { runCompleted, runFailed } = useTexts(LAB_TEXTS).steps;
  const [note, setNote] = useState('');
  const [policy, setPolicy] = useState<PolicyRecommendation | null>(null);
  /** The step's status when the user accepted the suggestion. For any other status the suggestion no longer counts. */
  const [appliedAt, setAppliedAt] = useState<StepStatus | null>(null);
  const [isRetrying, setRetrying] = useState(false);
  const runLatest = useLatestRun();
  // Accepted while failed, the suggestion stops counting once the step is running, with no reset
  // needed.
  const isApplied = appliedAt === status;
  const error =
    status === 'failed' ? `Step failed in ${step.kind}` : 'Transient step latency warning';

  // The description is the trigger: a step that goes from pending to running keeps the same one
  // and fetches nothing new.
  useEffect(() => {
    void runLatest(() => fetchPolicyRecommendation(error), setPolicy);
  }, [runLatest, error]);

  // Without a recommendation there is no strategy to report on, so nothing is sent.
  function tell(outcome: Omit<PolicyFeedback, 'error' | 'strategy'>) {
    if (!policy) return;
    void submitPolicyFeedback({ error, strategy: policy.recommendedStrategy, ...outcome });
  }

  function apply() {
    if (!policy) return;
    setNote(policy.rationale);
    setAppliedAt(status);
    tell({ success: true, userAccepted: true, patchDetail: policy.rationale });
    showToast(appliedToast, { type: 'success' });
  }

  async function retry() {
    if (!onRetryStep) return;
    const wanted = note.trim();
    const startedAt = Date.now();
    setRetrying(true);
    // A rejection becomes false here, so the lines below run either way and the busy state ends.
    const success = await onRetryStep(step.id, wanted || undefined).then(
      () => true,
      () => false,
    );
    setRetrying(false);
    // A blank note is sent as undefined, and a success then reports the rationale instead. After a
    // failure the form stays open with its note, as onDone is called only on success.
    const outcome = { success, latencyMs: Date.now() - startedAt, userAccepted: isApplied };
    tell(success ? { ...outcome, patchDetail: wanted || policy?.rationale } : outcome);
    if (!success) return showToast(runFailed, { type: 'warning' });
    showToast(runCompleted, { type: 'success' });
    onDone();
  }

  return { note, setNote, policy, isApplied, apply, isRetrying, retry };
}
