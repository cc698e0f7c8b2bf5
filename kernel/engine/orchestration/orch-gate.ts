import { analyzeOrch } from './plan/analyze-goal';

export const ENGINE_ORCH_MIN_CONFIDENCE = 0.8;

/** Whether a request is clear enough to be planned as a whole. */
export function shouldTryOrchFromEngine(prompt: string): boolean {
  const goal = prompt.trim();
  return goal !== '' && analyzeOrch(goal).confidence >= ENGINE_ORCH_MIN_CONFIDENCE;
}
