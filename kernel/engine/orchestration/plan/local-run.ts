/*
 * Turns a goal into a run with its steps and actions. The goal's kind and text lead to a
 * remembered playbook, which is replayed if it suits the wanted order; otherwise a template is
 * planned and compiled, and replaces what the memory held for that goal. The mode tells which:
 * replay, match for a known goal planned again, or plan for a new one.
 */
import type { OrchRun, Playbook } from '@/kernel/bff/orch/orch-model';
import { analyzeOrch } from './analyze-goal';
import { compilePlaybook, matchPlaybook, replayPlaybook } from './playbook';
import type { PlaybookMemory } from './playbook-memory';
import type { OrchRequest } from './preview';
import { actionsFromSteps } from './step-actions';
import { planOrch } from './step-templates';

/** Plans a goal on this device: as a playbook has it, or anew. */
export function runOrch(request: OrchRequest, memory?: PlaybookMemory | null): OrchRun {
  const { goal, stepIds = [] } = request;
  const { kind } = analyzeOrch(goal, request.kind);
  const known = matchPlaybook(memory, kind, goal);
  // With s1, s2, s3 remembered, asking for s3, s1, s2 or for s1 alone plans anew.
  if (known && (stepIds.length === 0 || isInOrder(known, stepIds))) {
    return runOf(replayPlaybook(known), goal, 'replay');
  }
  const { steps } = planOrch(kind, stepIds);
  return runOf(compilePlaybook(kind, goal, steps, memory), goal, known ? 'match' : 'plan');
}

function isInOrder({ steps }: Playbook, stepIds: readonly string[]): boolean {
  return steps.length === stepIds.length && steps.every(({ id }, at) => id === stepIds[at]);
}

function runOf(playbook: Playbook, goal: string, mode: string): OrchRun {
  const { id: playbookId, kind, fingerprint, steps } = playbook;
  const actions = actionsFromSteps(kind, goal, steps);
  return { runId: newRunId(), mode, kind, playbookId, fingerprint, steps, actions, compiled: true };
}

function newRunId(): string {
  // The slice skips the leading "0." and takes up to six digits. A short fraction needs the
  // padding: 0.5 is "0.i" and gives i00000.
  const random = Math.random().toString(36).slice(2, 8).padEnd(6, '0');
  return `run_${Date.now().toString(36)}_${random}`;
}
