/** What is done for an app, in this order. */
export const DEV_PHASES = [
  { id: 'arch', title: 'step1' },
  { id: 'code', title: 'step2' },
  { id: 'test', title: 'step3' },
  { id: 'deploy', title: 'step4' },
] as const;

export function phaseIndexAt(percent: number): 0 | 1 | 2 | 3 {
  if (percent < 45) return 0;
  if (percent < 75) return 1;
  return percent < 92 ? 2 : 3;
}

/** Seconds still to wait, at the pace so far. @public */
export function computeEstimatedRemaining(percent: number, elapsedSeconds: number): number {
  if (percent >= 100) return 0;
  if (percent <= 5) return 90;
  const remaining = Math.round((elapsedSeconds / percent) * 100) - elapsedSeconds;
  return Math.min(180, Math.max(5, remaining));
}
