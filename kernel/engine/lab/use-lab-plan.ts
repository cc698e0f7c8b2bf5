/*
 * Keeps the goal, the kind and a step order as state, and works out the rest from them on each
 * render. The preview supplies the steps for the kind and goal, the order rearranges them, and the
 * composed text with the resulting step ids becomes the pending plan. Presets, past goals and kind
 * changes go through one helper that also drops the order, while a fork or a snapshot sets just
 * the parts it carries.
 */
import { useState } from 'react';
import type { ForkSnapshot } from '@/kernel/bff/orch/trace-runs';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { composeLabInput, labKindRow, type OrchPending, previewLab } from './lab-kinds';
import type { OfficialPreset } from './lab-presets';
import { inOrder, moved } from './step-order';
import { titledSteps } from './step-titles';
import type { WorkflowSnapshot } from './steps/run-snapshot';

/** The plan as it is being shaped in the lab. */
export function useLabPlan(initialGoal: string) {
  const home = useTexts(HOME_TEXTS);
  const titles = useTexts(LAB_TEXTS).plan;
  const stepTexts = useTexts(LAB_TEXTS).steps;
  const { loadedToast } = useTexts(LAB_TEXTS).trace;
  const [goal, setGoal] = useState(initialGoal);
  const [kindId, setKindId] = useState<string | null>(null);
  /** Step ids; empty for the template's own order. */
  const [order, setOrder] = useState<readonly string[]>([]);

  const row = labKindRow(kindId);
  const { analyze, plan, fingerprint, playbookId } = previewLab(kindId, goal);
  const steps = inOrder(titledSteps(titles, analyze.kind, plan.steps), order);
  const stepIds = steps.map(({ id }) => id);
  const text = composeLabInput(home, kindId, goal);
  // The goal is trimmed for the handover only, so the state keeps the spaces that are still being
  // typed.
  const pending: OrchPending | null = text ? { text, goal: goal.trim(), kindId, stepIds } : null;

  /** Another template has other steps. */
  function begin(kind: string | null, withGoal = goal) {
    setKindId(kind);
    setGoal(withGoal);
    setOrder([]);
  }

  return {
    goal,
    setGoal,
    kindId,
    kindLabel: home[row?.labelKey ?? 'labKindGeneral'],
    hint: row ? home[row.hintKey] : '',
    fingerprint,
    playbookId,
    steps,
    /** What to hand over; null while there is nothing. */
    pending,
    // Choosing the current kind again clears it. The goal stays, because begin falls back to the
    // one in state.
    toggleKind: (id: string) => begin(id === kindId ? null : id),
    takePreset(preset: OfficialPreset) {
      begin(preset.kindId, stepTexts[preset.goalKey]);
      showToast(stepTexts.appliedToast, { type: 'success' });
    },
    takeGoal(past: string, pastKind: string | null) {
      // A past goal that has no kind keeps the one chosen now.
      begin(pastKind ?? kindId, past);
      showToast(loadedToast, { type: 'success' });
    },
    takeFork(snapshot: ForkSnapshot) {
      const forked = Object.keys(snapshot.steps);
      if (forked.length > 0) setOrder(forked);
    },
    resume(snapshot: WorkflowSnapshot) {
      // Each part is taken only when it is filled, so a snapshot without step ids leaves the
      // present order standing.
      if (snapshot.goal) setGoal(snapshot.goal);
      if (snapshot.kindId) setKindId(snapshot.kindId);
      if (snapshot.stepIds.length > 0) setOrder(snapshot.stepIds);
      showToast(stepTexts.snapshotRestored, { type: 'success' });
    },
    move(from: number, to: number) {
      // Moves within the ids as shown, since the stored order may still be empty.
      const next = moved(stepIds, from, to);
      if (next) setOrder(next);
    },
  };
}
