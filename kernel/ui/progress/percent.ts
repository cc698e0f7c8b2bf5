/** Bars and rings follow `exact`; texts and screen readers say `rounded`. */
export function readPercent(percent: number | null | undefined) {
  const exact = Number.isFinite(percent) ? Math.min(100, Math.max(0, percent as number)) : 0;
  const rounded = Math.round(exact);
  return { exact, rounded, text: `${rounded}%` };
}
