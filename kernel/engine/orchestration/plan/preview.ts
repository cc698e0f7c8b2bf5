import { analyzeOrch, type OrchAnalysis } from './analyze-goal';
import { type OrchPlan, planOrch } from './step-templates';

export interface OrchRequest {
  goal: string;
  kind?: string | null;
  /** In the order that the user chose. */
  stepIds?: readonly string[];
}

/** What a goal is taken for and how it would be carried out. Nothing runs. */
export function previewOrch({ goal, kind, stepIds }: OrchRequest): {
  analyze: OrchAnalysis;
  plan: OrchPlan;
} {
  const analyze = analyzeOrch(goal, kind);
  return { analyze, plan: planOrch(analyze.kind, stepIds) };
}
